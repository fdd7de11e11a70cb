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
  buttonHint: 'Tekrar denemek için yenile düğmesine basın.',
  fieldHint: 'Yüklenemedi, tekrar deneyin.',
};

/** In a list to choose from, where the screen has no words of its own for it. */
export const nothingToChoose = 'Gösterilecek bir veri yok.';

/** After something new was sent, and nobody knows whether it was made. */
export const lostReply = {
  text: 'Sunucudan onay alınamadı. İşlem yapılmış olabilir: tekrar denemeden önce listeyi kontrol ediniz.',
  toList: 'LİSTEYE GİT',
  tryAgain: 'Sunucudan onay alınamadı. ONAYLA ile tekrar deneyiniz: kayıt oluşmuşsa ikinci kez oluşturulmaz.',
};

/** In place of a page or a sheet that has failed. */
export const screenFailure = { text: 'Bu sayfa gösterilemedi.', again: 'TEKRAR DENE', back: 'GERİ' };

/** For whatever couldn't be done, where no screen has words of its own. */
export const failure = { ...notPerformed, pleaseTryAgainLater };

/** Where a build lacks a setting that the user needs. */
export const missingSetting = {
  smartPanelDevicePassword: 'Bu sürümde akıllı panellerin cihaz şifresi tanımlı değil. Panel kurulamaz.',
  close: 'KAPAT',
};
