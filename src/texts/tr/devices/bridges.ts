/*
 * Holds the Turkish wording for viewing a bridge device and for the steps of adding one, as plain
 * objects built once when the module loads. Fragments common to several devices are spread in or
 * nested, and wording particular to the bridge sits beside them. devices.ts places the two exports
 * at different depths: the details beside those of other devices, the form inside
 * ScreenDeviceForm.
 */
import type { Absent } from '@/texts/absent';
import { continueOrBack, fillAllFieldsWarning, packageItem, packageWords } from '@/texts/tr/common';
import {
  addFailure,
  confirmOrBack,
  connectToCloud,
  deviceCaptions,
  deviceInfo,
  deviceRows,
  deviceUnreachable,
  earlierDevice,
  moduleRows,
  packageMissing,
  packageStep,
  summary,
} from '@/texts/tr/devices/common';

const ScreenDeviceKorvaneBridgeDetails = {
  ...deviceRows,
  ...moduleRows,
  moduleDefaultText: 'Dahili Modül',
  deviceTypes: { KORVANE_BRIDGE: 'Korvane Bridge' },
  Error: deviceUnreachable,
};

export const ScreenDeviceKorvaneBridge = { ScreenDeviceKorvaneBridgeDetails };

/**
 * The empty object cast to Absent adds no key when the code runs, so dropDownPicker holds
 * deviceBrand alone; the cast matters just to the type checker.
 */
const ScreenDeviceKorvaneBridgeFormDeviceInfo = {
  ...deviceInfo,
  deviceMacAddress: 'Cihaz MAC Adresi',
  area: 'Alan',
  warning: {
    description:
      'Korvane Gateway’in ilk bağlantısı ethernet bağlantısı ile yapılır. Bağlantı için hazırsanız lütfen devam edin.',
    okay: 'TAMAM',
  },
  earlierDevice,
  enter: 'Giriniz',
  choose: 'Seçiniz',
  ...continueOrBack,
  fillAllFieldsWarning,
  search: 'Ara',
  dropDownPicker: {
    deviceBrand: { NOTHING_TO_SHOW: 'Gösterilecek marka yok' },
    ...({} as Absent<'deviceModel', { NOTHING_TO_SHOW: string }>),
  },
};

/**
 * packageMissing stays nested under modal because it has its own description, which would replace
 * the one from packageStep if both were spread.
 */
const ScreenDeviceKorvaneBridgeSubscriptionPackages = { ...packageStep, modal: packageMissing, packageItem };

const ScreenDeviceKorvaneBridgeFormSummary = {
  ...summary,
  generalInformationsArray: [...deviceCaptions, 'Cihaz MAC Adresi'],
  ...confirmOrBack,
  ...packageWords,
  error: 'HATA',
  ok: 'TAMAM',
  ...addFailure,
};

/**
 * Phase keys count from 1, so a zero-based step index needs one added: index 1 maps to phases[2],
 * the ethernet cable text.
 */
const ScreenDeviceKorvaneBridgeEthernet = {
  title: 'Cihaz Bağlantısı',
  description: connectToCloud,
  ...continueOrBack,
  phases: {
    1: { description: 'Cihazınızın enerji bağlantısını çıkarınız.' },
    2: {
      description:
        'Cihazınızın ethernet kablosunu internet bağlantısı olan yönlendiriciye bağlayınız. Yönlendirici, otomatik IP (DHCP) dağıtacak şekilde yapılandırılmalıdır.',
    },
    3: { description: 'Cihazınızın enerji bağlantısını yapınız.' },
    4: { description: 'Cihazınızın Cloud bağlantısı yapılıyor, lütfen bekleyiniz...' },
  },
};

const ScreenDeviceKorvaneBridgeEthernetResult = {
  title: 'Cihaz Bağlantısı',
  description: connectToCloud,
  scenario: {
    success: { continue: 'DEVAM', description: 'Cihazınız başarılı bir şekilde bağlandı.' },
    error: {
      subtitle: 'Cihaz bağlantısı yapılamadı.',
      description:
        'Firmware versiyonunun güncel olduğuna ve cihaz bağlantılarının doğru yapıldığına emin olunuz.',
      cancel: 'VAZGEÇ',
      tryAgain: 'TEKRAR DENE',
    },
  },
};

export const ScreenDeviceKorvaneBridgeForm = {
  ScreenDeviceKorvaneBridgeFormDeviceInfo,
  ScreenDeviceKorvaneBridgeSubscriptionPackages,
  ScreenDeviceKorvaneBridgeFormSummary,
  ScreenDeviceKorvaneBridgeEthernet,
  ScreenDeviceKorvaneBridgeEthernetResult,
};
