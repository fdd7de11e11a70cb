/*
 * Holds the Turkish wording for editing an intrusion alarm panel, from device data through
 * partitions, zones, exits and keypad users to the package and the summary. The steps are gathered
 * in intrusionEditSteps, which devices.ts spreads into its edit texts. The zone and partition
 * lists and the partition sheet are exported as well, as bases that hold no error titles or delete
 * confirmations; the edit steps add what they need on top. Failure titles come from editFailure,
 * so they speak of editing, not adding.
 */
import { chooseOrEnter, continueOrBack, fillAllFieldsWarning, packageItem } from '@/texts/tr/common';
import {
  chooseParameters,
  confirmOrBack,
  deviceCaptions,
  deviceInfo,
  editFailure,
  firmwareWarning,
  packageMissing,
  packageStep,
  saved,
  summary,
} from '@/texts/tr/devices/common';
import { zoneHardwareTypes } from '@/texts/zoneHardwareTypes';

export const zoneList = {
  title: 'Bölge Bilgileri',
  description: chooseParameters,
  addZone: 'BÖLGE EKLE',
  zone: 'Bölge',
  area: 'Alan',
  partition: 'Bölüm',
  ...continueOrBack,
};

export const partitionList = {
  title: 'Bölüm Bilgileri',
  description: chooseParameters,
  addPartition: 'BÖLÜM EKLE',
  partition: 'Bölüm',
  active: 'Aktif',
  passive: 'Pasif',
  ...continueOrBack,
};

/**
 * Has no key named partition, which leaves that name free for the delete confirmation that
 * ScreenDeviceIntrusionEditPartitions adds beside these captions.
 */
export const partitionSheet = {
  save: 'KAYDET',
  cancel: 'İPTAL',
  delete: 'SİL',
  titleAdd: 'Bölüm Ekle',
  titleEdit: 'Bölüm Düzenle',
  area: 'Tuş Takımı Alanı',
  partitionNo: 'Bölüm No',
  partitionName: 'Bölüm Adı',
  ...chooseOrEnter,
};

/**
 * Five entries of additionalFields in the summary point to this one object, so a caption changed
 * here changes for all five methods.
 */
const moduleAndPartition = { communicationModuleSerial: 'İletişim Modülü Seri No', partition: 'Bölüm' };

/**
 * These method keys are lower case and do not map to the summary's keys by upper-casing alone:
 * tolvex_smart_serial would become TOLVEX_SMART_SERIAL, but the summary has TOLVEXSMART_SERIAL.
 * This table lists twelve methods, the summary seven, so a method added to one is not thereby
 * known to the other.
 */
const ScreenDeviceIntrusionEditDeviceInfo = {
  title: 'Cihaz Bilgileri',
  description: chooseParameters,
  communicationMethod: 'İletişim Yöntemi',
  communicationMethods: {
    dravel: 'Dravel (USB)',
    tolvex: 'Tolvex',
    tolvex_smart: 'Tolvex-Smart',
    pstn: 'Telefon Hattı',
    teknim: 'Teknim(On-Board)',
    prosec: 'Prosec(On-Board)',
    tolvex_smart_serial: 'Tolvex Smart-Serial',
    tolvex_smart_keybus: 'Tolvex Smart-Keybus',
    tolvex_smart_dtmf: 'Tolvex Smart-DTMF',
    tolvex_dtmf: 'Tolvex-DTMF',
    internal: 'Dahili Modül',
    korvane_gateway_dtmf: 'Korvane Gateway DTMF',
  },
  deviceBrand: 'Cihaz Markası',
  deviceModel: 'Cihaz Modeli',
  deviceMacAddress: 'Cihaz MAC Adresi',
  area: 'Alan',
  warning: firmwareWarning,
  enter: 'Giriniz',
  choose: 'Seçiniz',
  ...continueOrBack,
  fillAllFieldsWarning,
};

/**
 * Gathers the captions of every method-specific field in one object: temperature limits,
 * subscriber number, module serial and partition. The summary splits the same fields by
 * communication method in additionalFields.
 */
const ScreenDeviceIntrusionEditTypeB = {
  ...deviceInfo,
  max_temp: 'Maksimum Sıcaklık Değeri',
  min_temp: 'Minimum Sıcaklık Değeri',
  subscriptionNo: 'Abone Numarası',
  choose: 'Seçiniz',
  communicationModuleSerial: 'İletişim Modülü Seri Numarası',
  enter: 'Giriniz',
  ...continueOrBack,
  partition: 'Yönetilen Bölüm (Partition)',
  fillAllFieldsWarning,
};

/**
 * partition means two things by level: on the outside it is the caption 'Bölüm', inside
 * bottomSheet it is an object with the confirmation and the result message. The withZone text
 * warns that deleting a partition also deletes the zones assigned to it; noZone is the wording for
 * a partition without zones.
 */
const ScreenDeviceIntrusionEditPartitions = {
  ...partitionList,
  ...editFailure,
  bottomSheet: {
    ...partitionSheet,
    partition: {
      confirm: {
        title: 'Bölümü Sil',
        descriptions: {
          noZone: 'Bölüme ait tüm tanımlamalar silinecek, emin misiniz?',
          withZone:
            'Bu bölüme tanımlı bölgeler bulunmaktadır. Bölüm silinirse bu bölgeler de silinecektir. Bölümü silmek istediğinize emin misiniz?',
        },
        acceptButtonText: 'BÖLÜMÜ SİL',
        cancel: 'İPTAL',
      },
      message: { description: 'Bölüm silindi', close: 'KAPAT' },
    },
  },
  fillAllFieldsWarning,
};

/**
 * UNUSED is written after the spread, so this Turkish name wins even if zoneHardwareTypes has an
 * entry with the same key.
 */
const ScreenDeviceIntrusionEditZones = {
  ...zoneList,
  ...editFailure,
  bottomSheet: {
    save: 'KAYDET',
    cancel: 'İPTAL',
    delete: 'SİL',
    titleAdd: 'Bölge Ekle',
    titleEdit: 'Bölge Düzenle',
    area: 'Tuş Takımı Alanı',
    zoneNo: 'Bölge No',
    zoneName: 'Bölge Adı',
    zoneType: 'Bölge Tipi',
    relatedArea: 'İlişkili Alan',
    connectedPartition: 'Bağlı Bölüm',
    ...chooseOrEnter,
  },
  zoneTypes: { ...zoneHardwareTypes, UNUSED: 'Kullanılmayan Bölge' },
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionEditExits = {
  title: 'Çıkış Bilgileri',
  description: chooseParameters,
  addExit: 'ÇIKIŞ EKLE',
  exit: 'Çıkış',
  ...continueOrBack,
  bottomSheet: {
    titleAdd: 'Çıkış Ekle',
    titleEdit: 'Çıkış Düzenle',
    save: 'KAYDET',
    delete: 'SİL',
    cancel: 'İPTAL',
    exitNo: 'Çıkış No',
    exitName: 'Çıkış Adı',
    ...chooseOrEnter,
  },
  fillAllFieldsWarning,
};

const ScreenDeviceIntrusionEditUsers = {
  title: 'Tuş Takımı Kullanıcıları',
  description: chooseParameters,
  addUser: 'KULLANICI EKLE',
  exit: 'Çıkış',
  user: 'Kullanıcı',
  ...continueOrBack,
  bottomSheet: {
    titleAdd: 'Kullanıcı Ekle',
    titleEdit: 'Kullanıcı Düzenle',
    save: 'KAYDET',
    delete: 'SİL',
    cancel: 'İPTAL',
    userNo: 'Kullanıcı Sıra No',
    userName: 'Kullanıcı Adı',
    ...chooseOrEnter,
  },
  fillAllFieldsWarning,
};

/**
 * The package captions lie directly on this object, not under packageItem as in the summary, so
 * the two steps are read through different paths.
 */
const ScreenDeviceIntrusionEditSubscriptionPackages = {
  ...packageStep,
  packageName: 'Paket Adı',
  packagePrice: 'Paket Ücreti',
  priceExtraInfoText: 'KDV Hariç',
  month: 'Ay',
  year: 'Yıl',
  ...editFailure,
  modal: packageMissing,
};

/**
 * generalInformationsArray mixes types: indexes 0 to 4 are strings, and index 5 is an object
 * offering a caption for the MAC address and one for the ID number. Code that walks the array must
 * check for the object before treating an element as text. communicationMethods and
 * additionalFields share the same seven keys, so one method key finds both the name and its extra
 * captions: PSTN gives 'Telefon Hattı' and the subscriber number. A new method needs an entry in
 * both.
 */
const ScreenDeviceIntrusionEditSummary = {
  ...summary,
  ...editFailure,
  ...saved,
  packageItem,
  generalInformationsArray: [
    ...deviceCaptions,
    { deviceMacAddress: 'Cihaz MAC Adresi', deviceIdNumber: 'Cihaz ID Numarası' },
  ],
  INTRUSION: 'Hırsız Alarm Paneli',
  informationFields: {
    deviceType: 'Cihaz Tipi',
    deviceName: 'Cihaz Adı',
    serialNo: 'Seri Numarası',
    deviceBrand: 'Cihaz Markası',
    deviceModel: 'Cihaz Modeli',
    communicationModule: 'İletişim Modülü',
  },
  communicationMethods: {
    DRAVEL: 'Dravel (USB)',
    TOLVEX_DTMF: 'Tolvex-DTMF',
    TOLVEXSMART_SERIAL: 'Tolvex Smart-Serial',
    TOLVEXSMART_KEYBUS: 'Tolvex Smart-Keybus',
    TOLVEXSMART_DTMF: 'Tolvex Smart-DTMF',
    INTERNAL: 'Dahili Modül',
    PSTN: 'Telefon Hattı',
  },
  additionalFields: {
    DRAVEL: {
      communicationModuleSerial: 'İletişim Modülü Seri No',
      min_temp: 'Minimum Sıcaklık',
      max_temp: 'Maksimum Sıcaklık',
    },
    TOLVEX_DTMF: moduleAndPartition,
    TOLVEXSMART_SERIAL: moduleAndPartition,
    TOLVEXSMART_KEYBUS: moduleAndPartition,
    TOLVEXSMART_DTMF: moduleAndPartition,
    INTERNAL: moduleAndPartition,
    PSTN: { subscriptionNo: 'Abone Numarası' },
  },
  ...confirmOrBack,
};

/**
 * A step left out here never reaches the edit texts, because devices.ts takes the steps from this
 * object alone.
 */
export const intrusionEditSteps = {
  ScreenDeviceIntrusionEditDeviceInfo,
  ScreenDeviceIntrusionEditTypeB,
  ScreenDeviceIntrusionEditPartitions,
  ScreenDeviceIntrusionEditZones,
  ScreenDeviceIntrusionEditExits,
  ScreenDeviceIntrusionEditUsers,
  ScreenDeviceIntrusionEditSubscriptionPackages,
  ScreenDeviceIntrusionEditSummary,
};
