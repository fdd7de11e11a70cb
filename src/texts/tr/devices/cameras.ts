/*
 * Holds the Turkish wording for IP cameras: the details view and the steps of the camera form. A
 * camera can be added through its own firmware, a bridge or server software, so there are
 * connection texts for Wi-Fi and ethernet as well as texts for picking a camera and entering its
 * data. Several objects read earlier ones while the module loads, so declaration order matters:
 * moving a base below the object that uses it throws a ReferenceError.
 */
import {
  chooseOrEnter,
  continueOrBack,
  fillAllFieldsWarning,
  packageItem,
  packageWords,
} from '@/texts/tr/common';
import {
  addFailure,
  chooseParameters,
  confirmOrBack,
  connectToCloud,
  deviceCaptions,
  deviceRows,
  deviceUnreachable,
  earlierDevice,
  firmwareWarning,
  moduleRows,
  packageMissing,
  packageStep,
  saved,
  summary,
} from '@/texts/tr/devices/common';

/**
 * The cancel here reads 'VAZGEÇ', while confirmOrBack holds 'GERİ' under the same key. Swapping
 * one fragment for the other changes the button's wording without any type error.
 */
const continueOrCancel = { continue: 'DEVAM', cancel: 'VAZGEÇ' };

/**
 * Base for both camera selection screens. It leaves out emptyListDescription because the two
 * differ there: one speaks of the chosen communication device, the other does not.
 */
const cameraList = {
  title: 'Kamera Seçimi',
  description: 'Cihazınıza bağlı kameralardan birini seçiniz.',
  choose: 'Seçiniz',
  ...continueOrCancel,
  goBack: 'GERİ',
  tryAgain: 'TEKRAR DENE',
  camerasFinding: 'Kameralar bulunuyor...',
  pleaseWait: 'Lütfen bekleyiniz',
};

/**
 * Shared by both camera detail screens, so an edit here shows in each. The captions for IP
 * address, port and login are added by ScreenDeviceIPCCameraDetails alone.
 */
const cameraDetails = {
  title: 'Kamera Bilgileri',
  description: 'Seçilen kamera için bilgileri giriniz / kontrol ediniz.',
  ...chooseOrEnter,
  ...continueOrCancel,
  okay: 'TAMAM',
  cameraVendorsDropDown: { title: 'Kamera Markası' },
  cameraModelsDropDown: { title: 'Kamera Modeli' },
};

const ScreenDeviceIPCDetails = {
  ...deviceRows,
  ...moduleRows,
  bridgeName: 'Tanımlanmış Bridge Bilgisi',
  moduleDefaultText: 'Firmware',
  loading: 'yükleniyor...',
  deviceTypes: { IPC: 'IP Kamera' },
  moduleNames: { BRIDGE: 'Korvane Bridge', SERVER: 'Korvane Server' },
  Error: deviceUnreachable,
};

export const ScreenDeviceIPC = { ScreenDeviceIPCDetails };

/**
 * Spells out the captions of deviceInfo instead of spreading it, so a change to those captions has
 * to be repeated here. The outer okay and the one inside warning are separate entries.
 */
const ScreenDeviceIPCInfoPartTwo = {
  title: 'Cihaz Bilgileri',
  description: chooseParameters,
  connectionMethod: 'Bağlantı Yöntemi',
  deviceBrand: 'Cihaz Markası',
  deviceModel: 'Cihaz Modeli',
  deviceMacAddress: 'Cihaz MAC Adresi',
  area: 'Alan',
  warning: firmwareWarning,
  earlierDevice,
  enter: 'Giriniz',
  choose: 'Seçiniz',
  ...continueOrBack,
  fillAllFieldsWarning,
  search: 'Ara',
  dropDownPicker: { deviceBrand: { NOTHING_TO_SHOW: 'Gösterilecek marka yok' } },
  okay: 'TAMAM',
};

/**
 * In the sheet texts, BSprops carries the description and buttons, and FooterComponentTexts, where
 * present, the extra content below. They cover the customer account check for the server route:
 * the loading sheet offers cancel alone, failure offers a retry, and success explains the next
 * steps and links to the download. That order matters to the installer: the account must be linked
 * first, then cameras found and activated, or they will not appear in the cloud.
 */
const ScreenDeviceIPCAddMethod = {
  title: 'Ekleme Yöntemi',
  description: 'Kameranızı eklemek için yöntem seçiniz.',
  ...continueOrCancel,
  okay: 'TAMAM',
  addMethodTexts: {
    korvaneFirmware: { title: 'Korvane Firmware', description: 'Korvane firmware versiyonuna sahip kamera.' },
    korvaneBridge: { title: 'Korvane Bridge', description: 'İletişim cihazı ile erişim sağlanan kamera.' },
    korvaneServer: {
      title: 'Korvane Server',
      description: 'Lokal PC’ye kurulu yazılım ile erişim sağlanan kamera.',
    },
  },
  customerValidationSuccessBSContentTexts: {
    BSprops: {
      description:
        'Müşteri hesabı başarıyla doğrulandı. Lütfen Korvane Server yazılımını indirip müşterinin ortamına kurun. Daha sonra Korvane Server yazılımında müşterinin Korvane hesabı mail adresini girerek hesabı bağlamanız gerekir.',
      cancelButtonText: 'VAZGEÇ',
      acceptButtonText: 'DEVAM',
    },
    FooterComponentTexts: {
      downloadLink: 'Korvane Server İndir',
      description:
        "Hesap bağlama işlemini tamamladıktan sonra, Korvane Server yazılımı üzerinde kameraları bulmalı ve etkinleştirmelisiniz. Aksi halde ortamdaki kameraları Korvane Cloud'da bulabilmeniz mümkün olmayacaktır.",
    },
  },
  customerValidationFailBSContentTexts: {
    BSprops: {
      title: 'Bağlantı Hatası',
      description: 'Müşteri hesabı doğrulanamadı, lütfen tekrar deneyiniz.',
      cancelButtonText: 'İPTAL',
      acceptButtonText: 'TEKRAR DENE',
    },
  },
  downloadLinksBSContentTexts: {
    BSprops: {
      description: 'Korvane Server İndirme Linkleri',
      cancelButtonText: 'VAZGEÇ',
      acceptButtonText: 'TAMAM',
    },
    FooterComponentTexts: {
      win64LinkTitle: 'Windows (64)',
      win32LinkTitle: 'Windows (32)',
      macOSLinkTitle: 'MacOS',
      linuxLinkTitle: 'Linux',
    },
  },
  validationLoadingBSContent: {
    BSprops: {
      description: 'Müşteri hesabı Korvane Server yazılımı için doğrulanıyor. Lütfen bekleyiniz...',
      cancelButtonText: 'VAZGEÇ',
    },
  },
};

const ScreenDeviceIPCSelectCommunicationDevice = {
  title: 'İletişim Cihazı Seçimi',
  description: 'Daha önceden eklenen iletişim cihazını seçiniz.',
  choose: 'Seçiniz',
  continue: 'DEVAM',
  goBack: 'GERİ',
  search: 'Ara',
  okay: 'TAMAM',
  communicationDevicesDropDown: { title: 'İletişim Cihazı' },
};

const ScreenDeviceIPCSelectCamera = {
  ...cameraList,
  okay: 'TAMAM',
  emptyListDescription: 'Seçilen iletişim cihazı ile ilişkili kamera bulunamadı,lütfen tekrar deneyiniz.',
};

/**
 * areaDropDown is also read by ScreenDeviceIPCServerCameraDetails, so renaming or removing it here
 * breaks that object too.
 */
const ScreenDeviceIPCCameraDetails = {
  ...cameraDetails,
  cameraIpAddress: 'Kamera IP Adresi',
  cameraPort: 'Kamera Portu',
  cameraUserName: 'Kamera Kullanıcı Adı',
  cameraPassword: 'Kamera Parolası',
  areaDropDown: { title: 'Alan Seçiniz' },
  deleteCamera: 'KAMERAYI SİL',
};

/**
 * One object covers the whole upload: cameraUploading with pleaseWait while it runs, then
 * cameraAddSuccess or cameraAddFail for the outcome.
 */
const ScreenDeviceIPCUploading = {
  title: 'Kamera Bağlantısı',
  description: 'Seçtiğiniz kamera Korvane Cloud’a ekleniyor.',
  choose: 'Seçiniz',
  ...continueOrCancel,
  tryAgain: 'TEKRAR DENE',
  cameraUploading: 'Kamera ekleniyor...',
  pleaseWait: 'Lütfen bekleyiniz',
  cameraAddSuccess: 'Kamera başarıyla eklendi',
  cameraAddFail: 'Kamera eklenemedi, lütfen tekrar deneyiniz',
  okay: 'TAMAM',
};

const ScreenDeviceIPCServerSelectCamera = {
  ...cameraList,
  emptyListDescription: 'Kamera bulunamadı,lütfen tekrar deneyiniz.',
  okay: 'TAMAM',
};

/**
 * areaDropDown is the same object as in ScreenDeviceIPCCameraDetails, not a copy. In the delete
 * sheet the title states the consequence, a new scan on the communication device, and the
 * description asks the question.
 */
const ScreenDeviceIPCServerCameraDetails = {
  ...cameraDetails,
  areaDropDown: ScreenDeviceIPCCameraDetails.areaDropDown,
  deleteCameraBSContent: {
    BSprops: {
      title:
        'Seçtiğiniz kamera silinecektir. Farklı bir kamera eklemek için iletişim cihazınızda yeni bir tarama başlatılacaktır.',
      description: 'Kamerayı silmek istediğinize emin misiniz?',
      acceptButtonText: 'KAMERAYI SİL',
      cancelButtonText: 'VAZGEÇ',
    },
  },
  deleteCamera: 'KAMERAYI SİL',
};

/**
 * Phase 2 has a different shape from the others: it adds an explanation and captions for the
 * network name and password. fillAllFieldsWarning is present both at the top level and inside that
 * phase, so removing one leaves readers of the other level unaffected.
 */
const ScreenDeviceIPCWifi = {
  title: 'Cihaz Bağlantısı',
  description: connectToCloud,
  ...continueOrBack,
  fillAllFieldsWarning,
  phases: {
    1: {
      description:
        'Cihazınızın enerji bağlantısını yapınız ve cihaz üzerindeki ledin kırmızı renkte yanıp sönmesini bekleyiniz.',
    },
    2: {
      explanation: 'WIFI ağınızın bilgilerini giriniz.',
      networkName: 'Ağ Adı',
      enter: 'Giriniz',
      password: 'Parola',
      description: 'WIFI ağınızın 2.4 GHz frekans bandında olduğuna emin olunuz.',
      fillAllFieldsWarning,
    },
    3: {
      description:
        'Bu QR kodu 15-30 cm mesafeden cihazınızın merceğine gösterin. Cihaz üzerindeki led yeşil renkte yanıp söndüğünde işleme devam edin.',
    },
    4: { description: 'Cihazınızın Cloud bağlantısı yapılıyor, lütfen bekleyiniz...' },
  },
};

/**
 * Phases 1 to 3 run in physical order: unplug, connect the cable, power on again. Phase 4 is the
 * Wi-Fi waiting text itself, so rewording it there changes both screens.
 */
const ScreenDeviceIPCEthernet = {
  title: 'Cihaz Bağlantısı',
  description: connectToCloud,
  ...continueOrBack,
  phases: {
    1: { description: 'Cihazınızın enerji bağlantısını çıkarınız.' },
    2: { description: 'Cihazınızın ethernet kablosunu internet bağlantısı olan yönlendiriciye bağlayınız.' },
    3: { description: 'Cihazınızın enerji bağlantısını yapınız.' },
    4: ScreenDeviceIPCWifi.phases[4],
  },
};

const ScreenDeviceIPCWifiResult = {
  title: 'Cihaz Bağlantısı',
  description: connectToCloud,
  scenario: {
    success: { continue: 'DEVAM', description: 'Cihazınız başarılı bir şekilde bağlandı.' },
    error: {
      subtitle: 'Cihaz bağlantısı yapılamadı.',
      description:
        'WIFI ağınızın internet bağlantısı olduğuna ve ağ bilgilerini doğru girdiğinize emin olunuz.',
      cancel: 'VAZGEÇ',
      tryAgain: 'TEKRAR DENE',
    },
  },
};

/**
 * Object spread copies one level deep, so scenario has to be rebuilt here. Supplying just a new
 * error description would drop success together with subtitle, cancel and tryAgain. The
 * description comes after the inner spread and therefore wins: the result keeps 'TEKRAR DENE' but
 * advises on firmware and cabling instead of the Wi-Fi network.
 */
const ScreenDeviceIPCEthernetResult = {
  ...ScreenDeviceIPCWifiResult,
  scenario: {
    success: ScreenDeviceIPCWifiResult.scenario.success,
    error: {
      ...ScreenDeviceIPCWifiResult.scenario.error,
      description:
        'Firmware versiyonunun güncel olduğuna ve cihaz bağlantılarının doğru yapıldığına emin olunuz.',
    },
  },
};

const ScreenDeviceIPCSubscriptionPackages = {
  ...packageStep,
  okay: 'TAMAM',
  modal: packageMissing,
  packageItem,
};

/**
 * The key is PackageItem with a capital P, unlike packageItem in
 * ScreenDeviceIPCSubscriptionPackages. Property names are case-sensitive, so the two objects are
 * not interchangeable for code that reads package captions.
 */
const ScreenDeviceIPCSubscriptionPackagesBridge = {
  ...packageStep,
  modal: packageMissing,
  PackageItem: {
    titleLabel: 'Paket Adı',
    priceLabel: 'Paket Ücreti',
    month: 'Ay',
    priceExtraInfoText: 'KDV Hariç',
  },
};

/**
 * Carries wording for both adding and editing: errorTitle from addFailure reads 'Cihaz Ekleme',
 * and errorTitleEdit keeps the editing title under its own key so that neither replaces the other.
 */
const ScreenDeviceIPCSummary = {
  ...summary,
  generalInformationsArray: [...deviceCaptions, 'Cihaz MAC Adresi'],
  ...confirmOrBack,
  ...packageWords,
  ...addFailure,
  errorTitleEdit: 'Cihaz Düzenleme',
  ...saved,
};

/**
 * This array replaces the inherited one rather than extending it. Both hold six captions, but the
 * sixth, at index 5, changes from the MAC address to 'İletişim'.
 */
const ScreenDeviceIPCSummaryBridge = {
  ...ScreenDeviceIPCSummary,
  generalInformationsArray: [...deviceCaptions, 'İletişim'],
};

/**
 * The two keys ending in Server point to the same objects as their Bridge counterparts. Wording
 * meant for the server route alone needs an object of its own first.
 */
export const ScreenDeviceIPCForm = {
  ScreenDeviceIPCInfoPartTwo,
  ScreenDeviceIPCAddMethod,
  ScreenDeviceIPCSelectCommunicationDevice,
  ScreenDeviceIPCSelectCamera,
  ScreenDeviceIPCCameraDetails,
  ScreenDeviceIPCUploading,
  ScreenDeviceIPCServerSelectCamera,
  ScreenDeviceIPCServerCameraDetails,
  ScreenDeviceIPCWifi,
  ScreenDeviceIPCEthernet,
  ScreenDeviceIPCWifiResult,
  ScreenDeviceIPCEthernetResult,
  ScreenDeviceIPCSubscriptionPackages,
  ScreenDeviceIPCSubscriptionPackagesBridge,
  ScreenDeviceIPCSubscriptionPackagesServer: ScreenDeviceIPCSubscriptionPackagesBridge,
  ScreenDeviceIPCSummary,
  ScreenDeviceIPCSummaryBridge,
  ScreenDeviceIPCSummaryServer: ScreenDeviceIPCSummaryBridge,
};
