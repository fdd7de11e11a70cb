import type { Absent } from '@/texts/absent';
import {
  addressType,
  areYouSureSaveChanges,
  dateTimePicker,
  failure,
  lawEnforcementAgency,
  pleaseTryAgainLater,
} from '@/texts/tr/common';
import { ScreenPremiseDevices } from '@/texts/tr/devices/devices';

const ScreenPremiseSignals = {
  customer: 'Müşteri',
  place: 'Mekan',
  device: 'Cihaz',
  filter: 'Filtre',
  clean: 'Temizle',
  startDate: 'Başlangıç Tarihi',
  finishDate: 'Bitiş Tarihi',
  signalType: 'Sinyal Tipi',
  ...failure,
  signalTypeFilter: {
    title: 'Sinyal Tipi',
    description: 'Filtrelemek istediğiniz sinyal tiplerini seçiniz',
    acceptButtonText: 'TAMAM',
  },
  deviceTypeFilter: {
    title: 'Cihaz Tipi',
    description: 'Filtrelemek istediğiniz cihaz tiplerini seçiniz',
    acceptButtonText: 'TAMAM',
  },
  signalCategories: { HARDWARE: 'Donanım' },
  signalTypeSelected: 'tip seçili',
  deviceTypeSelected: 'tip seçili',
  deviceType: 'Cihaz Tipi',
  dateTimePicker,
  Error: { title: 'Sinyallere Ulaşılamadı.', description: 'Tekrar denemek için aşağı sürükleyin.' },
};

const ScreenPremiseDocumentAdd = {
  descriptionText0: 'En fazla 10MB boyutunda',
  descriptionText1: 'JPG, PNG, BMP, PDF, DOC(X), XLS(X)',
  descriptionText2: 'dosya türlerini yükleyebilirsiniz.',
  takePhoto: 'FOTOĞRAF ÇEK',
  selectFile: 'DOSYA SEÇ',
  chooseDocumentType: 'Belge Tipini Seçiniz',
  documentName: 'Belge Adı',
  description: 'Açıklama',
  upload: 'YÜKLE',
  cancel: 'İPTAL',
  fileSizeErrorTitle: 'Dosya Boyutu Hatası',
  fileSizeErrorDescription: 'Dosya boyutu çok büyük',
  okay: 'TAMAM',
  fileSelectErrorTitle: 'Dosya Seçilemedi',
  fileSelectErrorDescription: 'Dosya seçerken sorun oluştu, daha sonra tekrar deneyiniz',
  fileNameErrorTitle: 'Belge Adı Giriniz',
  fileNameErrorDescription: 'Belge adı boş bırakılamaz',
  newFileAddedTitle: 'Yeni Dosya Eklendi',
  newFileAddedDescription: 'Yeni dosya ekleme işlemi başarılı',
  fileAddErrorTitle: 'Dosya Eklenemedi',
  fileAddErrorDescription: 'Dosya eklenirken sorun oluştu, daha sonra tekrar deneyiniz',
};

const ScreenPremiseDocumentDetails = {
  downloadButtonText: 'İNDİR',
  deleteButtonText: 'SİL',
  downloadedTitle: 'İndirildi',
  downloadedDescription: 'Dosya indirildi',
  openTheFileButtonText: 'DOSYAYI AÇ',
  closeButtonText: 'KAPAT',
  cancelButtonText: 'VAZGEÇ',
  deleteDescription: 'Belgeyi silmek istediğinize emin misiniz?',
  documentDeletedDescription: 'Belge silindi',
  okayButtonText: 'TAMAM',
  downloadIconButtonText: 'İndir',
  deleteIconButtonText: 'Sil',
  detailCard: {
    documentName: 'Dosya Adı',
    adding: 'Ekleyen',
    type: 'Format',
    size: 'Boyut',
    createdAt: 'Ekleme Zamanı',
  },
};

const ScreenPremiseDocuments = {
  addNewDocumentButtonText: 'YENİ BELGE EKLE',
  documentCard: { dateTitle: 'Ekleme Zamanı', addingTitle: 'Ekleyen', sizeTitle: 'Boyut' },
  error: { firstText: 'Belgelere Ulaşılamadı', secondText: 'Daha Sonra Tekrar Deneyiniz' },
  ScreenPremiseDocumentAdd,
  ScreenPremiseDocumentDetails,
};

const ScreenPremiseDetails = {
  addressType,
  addressName: 'Adres Adı',
  lawEnforcementAgency,
  address: 'Adres',
  postCode: 'Posta Kodu',
  addressDetails: 'Adres Tarifi',
  location: 'KONUM',
  detail: 'DETAY',
  ScreenPremiseSignals,
  ScreenPremiseDevices,
  ScreenPremiseDocuments,
};

const ScreenPremiseMap = {
  cancel: 'VAZGEÇ',
  continue: 'DEVAM ET',
  noResult: 'Sonuç bulunamadı',
  errors: {
    noMarker: {
      title: 'Konumunuzu işaretleyiniz.',
      description: 'Devam etmek için harita üzerinden konum seçiniz.',
      cancel: 'KAPAT',
    },
  },
};

const ScreenPremiseAreas = {
  title: 'Mekan Alanları',
  description: 'Mekan fiziksel durumuna göre alanlarını belirleyiniz.',
  addPartition: 'ALAN EKLE',
  area_description:
    'Alanlar, müşteri mekanının planlanması için gereklidir. Mekanın sahip olduğu cihaz bileşenleri belirlediğiniz alanlar ile ilişkilendirilmelidir.',
  pleaseTryAgainLater,
  networkingProcessTitles: { addPremise: 'Mekan Ekleme' },
  ...({} as Absent<'okay'>),
};

const ScreenPremiseForm = {
  ScreenPremiseEdit: 'MEKANI DÜZENLE',
  operationNotPerformed: 'İşlem Yapılamadı',
  premiseInformationsAdded: 'Mekan bilgileri kaydedildi',
  okay: 'TAMAM',
  newPremiseAdded: 'Yeni Mekan Eklendi',
  fillAllFields: 'Girdiğiniz bilgileri kontrol edin, zorunlu alanları doldurun.',
  editPremise: 'Mekan Düzenle',
  areYouSureSaveChanges,
  yes: 'EVET',
  fields: {
    addressType: 'Adres Tipi',
    addressName: 'Adres Adı',
    lawEnforcementAgency: 'Kolluk Kuvveti',
    country: 'Ülke',
    city: 'Şehir',
    district: 'İlçe',
    neighborhood: 'Mahalle',
    postCode: 'Posta Kodu',
    detail: 'Adres Detayı',
  },
  securityTypes: lawEnforcementAgency.options,
  saveButton: 'KAYDET',
  ScreenPremiseMap,
  ScreenPremiseAreas,
};

export const ScreenCustomerPremises = {
  addNewPremise: 'YENI MEKAN EKLE',
  addNewPremiseErrorTexts: {
    title: 'Mekan Limitine Ulaşıldı',
    description:
      'Maksimum mekan limitine ulaşıldı. Daha fazla mekan eklemek için müşterinizin abonelik paketini güncelleyiniz.',
    cancelButtonText: 'TAMAM',
  },
  ...failure,
  deleteThePremise: 'Mekanı Sil',
  deleteThePremiseDescription:
    'Mekana ait tanımlamalar, cihazlar ve ödeme yöntemleri silinecek,emin misiniz?',
  premiseDeleted: 'Mekan silindi',
  deleteThePremiseUpperCase: 'MEKANI SİL',
  pleaseTryAgainLater,
  networkingProcessTitles: { deletePremise: 'Mekan Silme' },
  ScreenPremiseDetails,
  ScreenPremiseForm,
};
