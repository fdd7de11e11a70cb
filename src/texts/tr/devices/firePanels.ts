/*
 * Holds the Turkish wording for fire alarm panels: the details view and the steps of adding one.
 * The form texts go from device data through the needed components, the wiring diagram and the
 * connection check to loops, detectors, a package and the summary. Shared fragments supply the
 * common captions, and the loop and detector steps each nest the wording of their add, edit and
 * delete sheet under bottomSheet.
 */
import {
  areYouSureSaveChanges,
  chooseOrEnter,
  continueOrBack,
  failure,
  fillAllFieldsWarning,
} from '@/texts/tr/common';
import {
  addFailure,
  chooseParameters,
  confirmOrBack,
  connectToCloud,
  deviceCaptions,
  deviceInfo,
  deviceRows,
  deviceUnreachable,
  moduleRows,
  packageMissing,
  packageStep,
  summary,
} from '@/texts/tr/devices/common';

/**
 * One sentence serves the three entries of phaseDescriptions; wording for a single panel type
 * means replacing that entry, not this constant.
 */
const connectAsShown =
  'Yangın alarm paneli ve Korvane Gateway arasındaki bağlantıyı şekilde belirtildiği gibi yapınız.';

const ScreenDeviceFIREDetails = {
  ...deviceRows,
  ...moduleRows,
  moduleDefaultText: 'Dahili Modül',
  deviceTypes: { FIRE: 'Yangın Alarm Sistemi' },
  moduleNames: { GATEWAY: 'Korvane Gateway' },
  Error: deviceUnreachable,
};

/**
 * The details keys spell FIRE in capitals while the form keys use Fire. Lookups are
 * case-sensitive, so the two spellings cannot be mixed.
 */
export const ScreenDeviceFIRE = { ScreenDeviceFIREDetails };

const ScreenDeviceFireFormDeviceInfo = {
  ...deviceInfo,
  communicationModule: 'İletişim Modülü',
  panelNo: 'Panel No',
  ...chooseOrEnter,
  ...continueOrBack,
  ...failure,
  bottomSheetDescription:
    'Lütfen belirtilen adımları dikkatlice uygulayınız. Donanım ile ilgili destek almak için ürün distribütörünüz ile iletişime geçiniz.',
  fillAllFieldsWarning,
};

const ScreenDeviceFireFormNecessaryComponents = {
  title: 'Gerekli Bileşenler',
  description: connectToCloud,
  ...continueOrBack,
};

/**
 * phaseDescriptions is looked up by exact name. Keys with a hyphen need quotes here and bracket
 * access in the code that reads them, and a name not listed gives undefined.
 */
const ScreenDeviceFireFormConnectionDiagram = {
  title: 'Bağlantı Şekli',
  description: connectToCloud,
  ...continueOrBack,
  phaseDescriptions: {
    'Juno-Net': connectAsShown,
    Gekko: connectAsShown,
    'G-One': connectAsShown,
  },
};

const ScreenDeviceFireFormConnection = {
  title: 'Cihaz Bağlantısı',
  description: connectToCloud,
  ...continueOrBack,
  phaseDescription:
    'Korvane Gateway ve Yangın Alarm Paneli arasındaki bağlantı kontrol ediliyor. Lütfen bekleyiniz...',
};

/**
 * descriptions is keyed by the outcome as text. TypeScript does not accept a boolean as an index,
 * so convert it first: String(true) picks the success sentence, String(false) the general
 * instruction, with the reason for failure held apart in error. The outer cancel reads 'GERİ', the
 * one in the removal sheet 'VAZGEÇ'.
 */
const ScreenDeviceFireFormConnectionResult = {
  title: 'Cihaz Bağlantısı',
  descriptions: { true: 'Cihazınız başarılı bir şekilde bağlandı.', false: connectToCloud },
  continue: 'DEVAM',
  tryAgain: 'TEKRAR DENE',
  cancel: 'GERİ',
  error: {
    title: 'Cihaz bağlantısı yapılamadı.',
    description:
      'Lütfen doğru bileşenleri kullandığınıza ve kablo bağlantılarını doğru yaptığınıza emin olunuz.',
  },
  removeDeviceConnection: 'CİHAZ BAĞLANTISINI SİL',
  removeDeviceConnectionBottomSheet: {
    description: 'Yangın Alarm Paneli ile Korvane Gateway bağlantısı kaldırılacaktır.',
    confirm: 'Devam etmek istediğinize emin misiniz?',
    removeDevice: 'CİHAZI SİL',
    cancel: 'VAZGEÇ',
  },
};

/**
 * The sheet has to stay nested because addLoop exists on both levels: 'LOOP EKLE' outside and
 * 'Loop Ekle' inside. Deleting a loop removes the definitions that belong to it, and
 * confirmDeleteLoop tells the user so beforehand.
 */
const ScreenDeviceFireFormLoopInfo = {
  title: 'Loop Tanımlama',
  description: chooseParameters,
  ...continueOrBack,
  addLoop: 'LOOP EKLE',
  loop: 'Loop',
  detector: 'Dedektör',
  bottomSheet: {
    save: 'KAYDET',
    cancel: 'İPTAL',
    close: 'KAPAT',
    yes: 'EVET',
    delete: 'SİL',
    ...chooseOrEnter,
    loopNo: 'Loop No',
    loopName: 'Loop Adı',
    addLoop: 'Loop Ekle',
    editLoop: 'Loop Düzenle',
    deleteLoop: 'Loop Sil',
    deleteLoopButton: 'LOOP SİL',
    addedLoop: 'Yeni loop eklendi',
    editedLoop: 'Loop bilgileri kaydedildi',
    deletedLoop: 'Loop silindi',
    confirmEditLoop: areYouSureSaveChanges,
    confirmDeleteLoop: 'Loop’a ait tüm tanımlamalar silinecek, emin misiniz?',
  },
};

/**
 * Follows the layout of the loop step, so a change in the structure of one usually concerns the
 * other. connectedLoop captions the loop number a detector is tied to, which is why loops are
 * described in the step before.
 */
const ScreenDeviceFireFormDetectorInfo = {
  title: 'Dedektör Bilgileri',
  description: chooseParameters,
  ...continueOrBack,
  addDetector: 'DEDEKTÖR EKLE',
  detector: 'Dedektör',
  loop: 'Loop',
  bottomSheet: {
    save: 'KAYDET',
    cancel: 'İPTAL',
    close: 'KAPAT',
    yes: 'EVET',
    delete: 'SİL',
    ...chooseOrEnter,
    detector: 'Dedektör',
    connectedLoop: 'Bağlı Loop No',
    detectorAddress: 'Dedektör Adresi',
    detectorName: 'Dedektör Adı',
    detectorType: 'Dedektör Tipi',
    associatedArea: 'İlişkili Alan',
    addDetector: 'Dedektör Ekle',
    editDetector: 'Dedektör Düzenle',
    deleteDetector: 'Dedektör Sil',
    deleteDetectorButton: 'DEDEKTÖR SİL',
    addedDetector: 'Yeni Dedektör eklendi',
    editedDetector: 'Dedektör bilgileri kaydedildi',
    deletedDetector: 'Dedektör silindi',
    confirmEditDetector: areYouSureSaveChanges,
    confirmDeleteDetector: 'Dedektöre ait tüm tanımlamalar silinecek, emin misiniz?',
  },
};

const ScreenDeviceFireFormSubscriptionPackages = {
  ...packageStep,
  modal: packageMissing,
  packageName: 'Paket Adı',
  packagePrice: 'Paket Ücreti',
  month: 'Ay',
};

/**
 * Appends two captions to the five shared ones, giving seven: the panel number lands at index 5
 * and the communication module at index 6. Values matched by position must follow that order.
 */
const ScreenDeviceFireFormSummary = {
  ...summary,
  generalInformationsArray: [...deviceCaptions, 'Cihaz Panel No', 'İletişim Modülü'],
  ...confirmOrBack,
  packageName: 'Paket Adı',
  packagePrice: 'Paket Ücreti',
  month: 'Ay',
  ...addFailure,
};

/**
 * Shorthand properties make each constant's name its public key, so renaming a constant above
 * changes the path under which its texts are found.
 */
export const ScreenDeviceFireForm = {
  ScreenDeviceFireFormDeviceInfo,
  ScreenDeviceFireFormNecessaryComponents,
  ScreenDeviceFireFormConnectionDiagram,
  ScreenDeviceFireFormConnection,
  ScreenDeviceFireFormConnectionResult,
  ScreenDeviceFireFormLoopInfo,
  ScreenDeviceFireFormDetectorInfo,
  ScreenDeviceFireFormSubscriptionPackages,
  ScreenDeviceFireFormSummary,
};
