/*
 * Assembles the Turkish device wording into ScreenPremiseDevices, whose nested keys are named
 * after screens. Details sit near its top level, the steps for adding a device under
 * ScreenDeviceForm and those for editing under ScreenDeviceEdit. Neighbouring modules supply the
 * texts of particular devices, while the general, IoT and gateway details and the wizard's start,
 * general and finish steps are written here. The first Wi-Fi step of a camera, for example, is
 * reached through ScreenDeviceForm, ScreenDeviceIPCForm, ScreenDeviceIPCWifi and phases[1].
 */
import { chooseOrEnter, failure, fillAllFieldsWarning } from '@/texts/tr/common';
import { ScreenDeviceKorvaneBridge, ScreenDeviceKorvaneBridgeForm } from '@/texts/tr/devices/bridges';
import { ScreenDeviceIPC, ScreenDeviceIPCForm } from '@/texts/tr/devices/cameras';
import { deviceRows, deviceUnreachable, moduleRows } from '@/texts/tr/devices/common';
import { ScreenDeviceFIRE, ScreenDeviceFireForm } from '@/texts/tr/devices/firePanels';
import { intrusionEditSteps } from '@/texts/tr/devices/intrusionPanelEdits';
import { ScreenDeviceIntrusionForm } from '@/texts/tr/devices/intrusionPanels';
import {
  ScreenDeviceEditNetworkSwitch,
  ScreenDeviceNetworkSwitch,
  ScreenDeviceNetworkSwitchForm,
} from '@/texts/tr/devices/networkSwitches';
import {
  ScreenDeviceExits,
  ScreenDevicePartitions,
  ScreenDeviceUsers,
  ScreenDeviceZones,
} from '@/texts/tr/devices/panelParts';
import { ScreenDeviceEditNVR, ScreenDeviceNVR, ScreenDeviceNVRForm } from '@/texts/tr/devices/recorders';
import { ScreenOstra365Form, ScreenOstra365XlForm } from '@/texts/tr/devices/smartPanels';
import {
  ScreenDeviceMobileTracking,
  ScreenDeviceMobileTrackingForm,
} from '@/texts/tr/devices/vehicleTracking';

const ScreenDeviceDetails = {
  ...deviceRows,
  ...moduleRows,
  // Other types have no name here in Turkish: the details of those devices leave the type blank.
  deviceTypes: { INTRUSION: 'Hırsız Alarm Paneli' },
  Error: deviceUnreachable,
};

/**
 * Sets module_serial directly instead of spreading moduleRows, so this object has a serial caption
 * but no module caption.
 */
const ScreenDeviceIOTDetails = {
  ...deviceRows,
  module_serial: 'İletişim Modülü Seri No',
  bridgeName: 'Tanımlanmış Bridge Bilgisi',
  deviceTypes: { IOT: 'IoT' },
  Error: deviceUnreachable,
};

/**
 * The extra level gives the same path as for cameras or bridges: a device key first, then its
 * details key.
 */
const ScreenDeviceIOT = { ScreenDeviceIOTDetails };

/**
 * Has the same captions as the IoT details apart from the type name, but as a separate object, so
 * an edit to one does not reach the other.
 */
const ScreenDeviceGatewayDetails = {
  ...deviceRows,
  module_serial: 'İletişim Modülü Seri No',
  bridgeName: 'Tanımlanmış Bridge Bilgisi',
  deviceTypes: { GATEWAY: 'Korvane Gateway' },
  Error: deviceUnreachable,
};

const ScreenDeviceGateway = { ScreenDeviceGatewayDetails };

const ScreenDeviceFormWizardStart = {
  title: 'Cihaz Ekleme Sihirbazı',
  description: 'Adımları eksiksiz tamamlayarak kolayca cihaz ekleyebilirsiniz.',
  start: 'BAŞLA',
  cancel: 'VAZGEÇ',
};

/**
 * ScreenDeviceEdit reuses this very object for its general step, so rewording it for adding also
 * changes editing. deviceTypes names eight kinds and has no entry for IOT or GATEWAY; looking up
 * either gives undefined.
 */
const ScreenDeviceFormGeneralInfo = {
  title: 'Genel Bilgiler',
  description: 'Kullanıcı cihazı için genel bilgileri giriniz.',
  deviceType: 'Cihaz Tipi',
  deviceName: 'Cihaz Adı',
  serialNo: 'Seri Numarası',
  ...chooseOrEnter,
  continue: 'DEVAM',
  cancel: 'VAZGEÇ',
  fillAllFieldsWarning,
  deviceTypes: {
    INTRUSION: 'Hırsız Alarm Paneli',
    SMART_PANEL: 'Akıllı Hırsız Alarm Paneli',
    MOBILE_TRACKING: 'Araç Takip Sistemi',
    FIRE: 'Yangın Alarm Sistemi',
    IPC: 'IP Kamera',
    NVR: 'Kayıt Cihazı',
    NETWORK_SWITCH: 'Network Switch',
    KORVANE_BRIDGE: 'Korvane Bridge',
  },
};

/**
 * The two scenarios differ in one point: withService also says that an installation service was
 * created. Both tell the installer that the customer was asked to approve the packages.
 */
const ScreenDeviceFormWizardFinish = {
  title: 'Tebrikler! Yeni Cihaz Eklendi.',
  customerDetail: 'MÜŞTERİ DETAYI',
  planTheService: 'SERVİSİ PLANLA',
  okay: 'TAMAM',
  scenario: {
    withService: {
      description:
        'Cihaz başarılı bir şekilde eklendi ve müşteriniz için kurulum servisi oluşturuldu. Müşterinize abonelik paketlerini onaylaması için bilgilendirme yapıldı.',
    },
    withoutService: {
      description:
        'Cihaz başarılı bir şekilde eklendi. Müşterinize abonelik paketlerini onaylaması için bilgilendirme yapıldı.',
    },
  },
};

/**
 * The step texts are nested under their own names because they share keys such as title and
 * description, which would overwrite one another if spread. failure is spread after the first
 * captions, so it wins over them on any equal key.
 */
const ScreenDeviceForm = {
  deviceName: 'Cihaz Adı',
  enter: 'Giriniz',
  deviceType: 'Cihaz Tipi',
  deviceSerialNo: 'Cihaz Seri No',
  vendor: 'Marka',
  model: 'Model',
  communicationModule: 'İletişim Modülü',
  subscriberNo: 'Abone No',
  communicationModuleSerialNo: 'İletişim Modülü Seri No',
  addNewDevice: 'YENİ CİHAZ EKLE',
  choose: 'Seçiniz',
  continue: 'DEVAM',
  ...failure,
  fillAllFields: 'Girdiğiniz bilgileri kontrol edin, tüm alanları doldurun',
  ScreenDeviceFormWizardStart,
  ScreenDeviceFormGeneralInfo,
  ScreenDeviceFormWizardFinish,
  ScreenDeviceNetworkSwitchForm,
  ScreenDeviceKorvaneBridgeForm,
  ScreenDeviceNVRForm,
  ScreenDeviceIPCForm,
  ScreenDeviceIntrusionForm,
  ScreenDeviceFireForm,
  emptyKey: 'EMPTY',
  ScreenOstra365Form,
  ScreenOstra365XlForm,
  ScreenDeviceMobileTrackingForm,
};

/**
 * intrusionEditSteps is spread, so its eight steps stand beside the general, NVR and network
 * switch entries, eleven keys on one level. A step added there must not reuse one of these names.
 */
const ScreenDeviceEdit = {
  ScreenDeviceEditGeneralInfo: ScreenDeviceFormGeneralInfo,
  ...intrusionEditSteps,
  ScreenDeviceEditNVR,
  ScreenDeviceEditNetworkSwitch,
};

/**
 * Capitalised labels are stored as text, not derived: plain toUpperCase turns 'Sil' into 'SIL',
 * while Turkish needs the dotted 'SİL'. Keep the outer delete and the one in the sheet as separate
 * entries.
 */
export const ScreenPremiseDevices = {
  addNewDevice: 'Yeni Cihaz Ekle',
  addNewDeviceErrorTexts: {
    title: 'Cihaz Limitine Ulaşıldı',
    description:
      'Maksimum cihaz limitine ulaşıldı. Daha fazla cihaz eklemek için müşterinizin abonelik paketini güncelleyiniz.',
    cancelButtonText: 'TAMAM',
  },
  edit: 'Düzenle',
  delete: 'Sil',
  ...failure,
  DeleteDeviceBottomSheet: {
    title: 'Cihazı Sil',
    description: 'Cihazı silmek istediğinize emin misiniz?',
    delete: 'SİL',
    cancel: 'VAZGEÇ',
  },
  SuccessfullyDeleteBottomSheetTexts: { description: 'Cihaz Silindi', cancelButtonText: 'KAPAT' },
  FailDeleteBottomSheetTexts: { description: 'Cihaz Silinemedi', cancelButtonText: 'KAPAT' },
  ScreenDeviceDetails,
  ScreenDeviceKorvaneBridge,
  ScreenDeviceMobileTracking,
  ScreenDeviceIPC,
  ScreenDeviceIOT,
  ScreenDeviceFIRE,
  ScreenDeviceGateway,
  ScreenDeviceNVR,
  ScreenDeviceNetworkSwitch,
  ScreenDeviceForm,
  ScreenDeviceExits,
  ScreenDevicePartitions,
  ScreenDeviceZones,
  ScreenDeviceUsers,
  ScreenDeviceEdit,
};
