import { fillAllFields, packageItem, packageWords } from '@/texts/tr/common';
import {
  addFailure,
  confirmOrBack,
  deviceCaptions,
  deviceRows,
  deviceUnreachable,
  moduleRows,
  noBrandOrModel,
  packageMissing,
  packageStep,
  summary,
} from '@/texts/tr/devices/common';

const descriptionBottom =
  'Sonraki adımda Meridex hesabınıza bağlı olan cihazlar listelenecektir. Lütfen Meridex hesabınıza ait email adresinizi doğru girdiğinize emin olunuz.';

const stepWords = { cancel: 'GERİ', choose: 'Seçiniz', continue: 'DEVAM' };

const fieldsMissing = { close: 'KAPAT', description: fillAllFields };

const failedWarning = { close: 'KAPAT', description: 'Bir hata meydana geldi.' };

const ScreenDeviceMobileTrackingDetails = {
  ...deviceRows,
  ...moduleRows,
  driver: 'Araç Sürücü Bilgisi',
  moduleDefaultText: 'Dahili Modül',
  deviceTypes: { MOBILE_TRACKING: 'Araç Takip' },
  Error: deviceUnreachable,
};

export const ScreenDeviceMobileTracking = { ScreenDeviceMobileTrackingDetails };

const ScreenDeviceMobileTrackingGeneralInfo = {
  ...stepWords,
  title: 'Cihaz Bilgileri',
  description: 'Cihaz marka ve modelini seçiniz.',
  deviceBrand: 'Cihaz Markası',
  deviceModel: 'Cihaz Modeli',
  dropDownPicker: noBrandOrModel,
  fillAllFieldsWarning: fieldsMissing,
  search: 'Ara',
};

const ScreenDeviceMobileTrackingSelectAccount = {
  ...stepWords,
  title: 'Hesap Bilgileri',
  description: 'Cihaz listesine erişim için hesap bağlantı adımı.',
  mailAdress: 'Mail Adresi',
  mailAdressPlaceholder: 'Meridex hesabı email adresi',
  descriptionBottom,
  fillAllFieldsWarning: fieldsMissing,
  failedWarning,
  search: 'Ara',
};

const ScreenDeviceMobileTrackingSelectVehicle = {
  ...stepWords,
  title: 'Cihaz Seçimi',
  description: 'Hesabınıza bağlı cihazlardan birini seçiniz.',
  descriptionBottom,
  mailAdress: 'Mail Adresi',
  mailAdressPlaceholder: 'Meridex hesabı email adresi',
  fillAllFieldsWarning: fieldsMissing,
  failedWarning,
  tryAgain: 'TEKRAR DENE',
  tryAgainDescription: 'Hesap ile ilişkili herhangi bir cihaz bulunamadı, lütfen tekrar deneyiniz.',
  search: 'Ara',
};

const ScreenDeviceMobileTrackingValidateInfo = {
  ...stepWords,
  title: 'Cihaz Bilgileri',
  description: 'Cihaz listesine erişim için hesap bağlantı adımı.',
  deviceName: 'Cihaz Adı',
  deviceUser: 'Cihaz Kullanıcısı',
  idNumber: 'ID Numarası',
  deleteDevice: 'CİHAZI SİL',
  fillAllFieldsWarning: fieldsMissing,
  failedWarning,
  search: 'Ara',
};

const ScreenDeviceMobileTrackingSubscriptionPackages = {
  ...packageStep,
  ...packageWords,
  modal: packageMissing,
  packageItem,
};

const ScreenDeviceMobileTrackingSummary = {
  ...summary,
  packageItem,
  generalInformationsArray: [...deviceCaptions, 'Cihaz Kullanıcısı', 'IMEI Numarası'],
  deviceType: 'Araç Takip',
  ...confirmOrBack,
  ...addFailure,
};

export const ScreenDeviceMobileTrackingForm = {
  ScreenDeviceMobileTrackingGeneralInfo,
  ScreenDeviceMobileTrackingSelectAccount,
  ScreenDeviceMobileTrackingSelectVehicle,
  ScreenDeviceMobileTrackingValidateInfo,
  ScreenDeviceMobileTrackingSubscriptionPackages,
  ScreenDeviceMobileTrackingSummary,
};
