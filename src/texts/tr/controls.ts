/** What a screen reader says for a button that shows only a picture. */
export const iconLabels = {
  back: 'Geri',
  refresh: 'Yenile',
  add: 'Ekle',
  filter: 'Filtrele',
  search: 'Ara',
  send: 'Gönder',
  openMap: 'Haritada aç',
  showPassword: 'Parolayı göster',
  hidePassword: 'Parolayı gizle',
};

export const loadFailure = {
  text: 'İşlem Yapılamadı.',
  hint: 'Tekrar denemek için aşağı sürükleyin.',
};
