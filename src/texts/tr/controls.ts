import { failure as notPerformed, pleaseTryAgainLater } from '@/texts/tr/common';

/** What a screen reader says for a button that shows only a picture. */
export const iconLabels = {
  back: 'Geri',
  refresh: 'Yenile',
  add: 'Ekle',
  filter: 'Filtrele',
  search: 'Ara',
  send: 'Gönder',
  dictate: 'Sesle yaz',
  openMap: 'Haritada aç',
  showPassword: 'Parolayı göster',
  hidePassword: 'Parolayı gizle',
};

export const loadFailure = {
  text: 'İşlem Yapılamadı.',
  hint: 'Tekrar denemek için aşağı sürükleyin.',
  buttonHint: 'Tekrar denemek için yenileme düğmesine basın.',
  fieldHint: 'Yüklenemedi, tekrar deneyin.',
  deleted: 'Bu kayıt silinmiş.',
};

/** Shown in an empty list of choices, unless the screen has a text of its own. */
export const nothingToChoose = 'Gösterilecek bir veri yok.';

/** Shown when a request to create a record got no reply, so that the record may exist. */
export const lostReply = {
  text: 'Sunucudan onay alınamadı. İşlem yapılmış olabilir: tekrar denemeden önce kontrol ediniz.',
  toList: 'LİSTEYE GİT',
  tryAgain: 'Sunucudan onay alınamadı. Tekrar deneyiniz: önce işlemin yapılıp yapılmadığı kontrol edilir.',
  storedBefore: 'Bu kayıt daha önce oluşturulmuş. Son girdiğiniz bilgiler kaydedilmedi.',
};

/** Shown in place of a page or a sheet that failed to render. */
export const screenFailure = { text: 'Bu sayfa gösterilemedi.', again: 'TEKRAR DENE', back: 'GERİ' };

/** Shown for a failure, unless the screen has a text of its own. */
export const failure = { ...notPerformed, pleaseTryAgainLater };

/** Shown when the build lacks a setting that the user needs. */
export const missingSetting = {
  smartPanelDevicePassword: 'Uygulamanın bu sürümüyle akıllı panel eklenemez: cihaz şifresi eksik.',
  close: 'KAPAT',
};
