import {
  chooseOrEnter,
  continueOrBack,
  fillAllFieldsWarning,
  packageItem,
  packageWords,
} from '@/texts/tr/common';
import {
  confirmOrBack,
  deviceCaptions,
  deviceInfo,
  noBrandOrModel,
  packageMissing,
  packageStep,
  summary,
} from '@/texts/tr/devices/common';

const continueOrCancel = { continue: 'DEVAM', cancel: 'VAZGEÇ' };

const ScreenOstra365Scan = {
  warn: 'Lütfen Bluetooth bağlantınızın açık olduğuna emin olunuz.',
  scanning: 'Cihaz bulunuyor...',
};

const ScreenDeviceOstra365FormDeviceInfo = {
  ...deviceInfo,
  deviceMacAddress: 'Cihaz MAC Adresi',
  ...chooseOrEnter,
  ...continueOrBack,
  fillAllFieldsWarning,
  search: 'Ara',
  dropDownPicker: noBrandOrModel,
};

const ScreenOstra365DeviceList = {
  title: 'Cihazı Seçin',
  description: 'Aşağıdaki cihazlar bulundu, devam etmek için bir cihaz seçin.',
  device: { vendor: 'Ostra 365', description: 'Akıllı Hırsız Alarm Sistemi' },
  ...continueOrCancel,
};

const ScreenOstra365SetName = {
  title: 'Cihaz İsmi Belirleyin',
  description: 'Cihazınıza bir isim verin.',
  inputField: 'İsim giriniz',
  ...continueOrCancel,
};

const ScreenOstra365SetPassword = {
  titles: { 1: 'Cihaz Şifresi Belirleyin', 2: 'Şifreyi Tekrar Girin' },
  description:
    'Tuş takımı ile sistemi devreye almak ve devre dışı bırakmak için 4 haneli şifrenizi belirleyin.',
  inputTitle: 'Tuş Takımı Şifresi Giriniz',
  fourDigits: 'Şifre dört rakamdan oluşmalıdır.',
  codesDiffer: 'Girdiğiniz iki şifre aynı değil.',
  ...continueOrCancel,
};

const ScreenOstra365SetConnection = {
  title: 'Cihazı Buluta Bağlayın',
  description: 'Cihazınızın Korvane Cloud ile iletişimini sağlamak için intenet bağlantınızı yapınız.',
  options: {
    ethernet: { title: 'Ethernet Bağlantısı', description: 'Kablolu bağlantı ile devam edin.' },
    wifi: {
      description:
        'Kablosuz bağlantı ile devam etmek için aşağıda bulunan WiFi ağlarından uygun olanı seçin.',
    },
  },
  keepConnection: 'Mevcut bağlantıyla devam edin',
  ...continueOrCancel,
};

const ScreenOstra365SetEthernet = {
  title: 'Etherneti Yapılandırın',
  description: 'Ethernet bağlantısı için seçiminizi yapın.',
  modes: { automatic: 'Otomatik (DHCP)', manual: 'Manuel' },
  fields: { ip: 'IP Adresi', webmask: 'Ağ Maskesi', gateway: 'Ağ Geçidi', dns: 'DNS' },
  changeMode: 'Bağlantı yöntemini değiştirin',
  ...continueOrCancel,
};

const ScreenOstra365SetWifi = {
  title: 'WiFi Parolası',
  description: '“{network}” WiFi ağının parolasını girin.',
  passwordInput: 'Parolayı Giriniz',
  passwordInputRepeat: 'Parolayı Tekrar Giriniz',
  changeMode: 'Bağlantı yöntemini değiştirin',
  ...continueOrCancel,
};

const ScreenOstra365Result = {
  states: { progress: 'Cihaz Ekleniyor', failed: 'Cihaz Eklenemedi', succeed: 'Cihaz Eklendi' },
  connections: { internet: 'İnternet bağlantısı', cloud: 'Korvane Cloud  bağlantısı' },
  buttons: {
    tryAgain: 'TEKRAR DENE',
    cancel: 'VAZGEÇ',
    deviceDetails: 'CİHAZ DETAYI',
    customerDetails: 'MÜŞTERİ DETAYI',
  },
};

const ScreenOstra365SubscriptionPackages = { ...packageStep, modal: packageMissing, packageItem };

const ScreenOstra365Summary = {
  ...summary,
  generalInformationsArray: deviceCaptions,
  ...confirmOrBack,
  ...packageWords,
};

export const ScreenOstra365Form = {
  description:
    'Cihazı eklemek için Bluetooth bağlantısı gereklidir. Bluetooth bağlantınızın açık olduğuna emin olunuz.',
  buttonText: 'YENİ CİHAZ EKLE',
  ScreenOstra365Scan,
  ScreenDeviceOstra365FormDeviceInfo,
  ScreenOstra365DeviceList,
  ScreenOstra365SetName,
  ScreenOstra365SetPassword,
  ScreenOstra365SetConnection,
  ScreenOstra365SetEthernet,
  ScreenOstra365SetWifi,
  ScreenOstra365Result,
  ScreenOstra365SubscriptionPackages,
  ScreenOstra365Summary,
};

const ScreenOstra365XlDeviceList = {
  ...ScreenOstra365DeviceList,
  device: { vendor: 'Ostra 365Xl', description: 'Akıllı Hırsız Alarm Sistemi' },
};

export const ScreenOstra365XlForm = {
  description: ScreenOstra365Form.description,
  buttonText: ScreenOstra365Form.buttonText,
  ScreenOstra365XlScan: ScreenOstra365Scan,
  ScreenOstra365XlDeviceList,
  ScreenOstra365XlSetName: ScreenOstra365SetName,
  ScreenOstra365XlSetPassword: ScreenOstra365SetPassword,
  ScreenOstra365XlSetConnection: ScreenOstra365SetConnection,
  ScreenOstra365XlSetEthernet: ScreenOstra365SetEthernet,
  ScreenOstra365XlSetWifi: ScreenOstra365SetWifi,
  ScreenOstra365XlResult: ScreenOstra365Result,
  ScreenOstra365XlSubscriptionPackages: ScreenOstra365SubscriptionPackages,
  ScreenOstra365XlSummary: ScreenOstra365Summary,
};
