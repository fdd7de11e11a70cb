/*
 * Holds Turkish wording that several device screens share, as small constants which other modules
 * spread or nest into their own objects. A change here reaches the screens built from that
 * fragment. A later spread replaces an equal key, so fragments that share names such as title,
 * description, okay or cancel need care when combined.
 */
import { continueOrBack } from '@/texts/tr/common';

export const chooseParameters = 'Cihaz kurulumunuza göre paremetreleri seçiniz.';

export const connectToCloud =
  'Cihazınızın Korvane Cloud ile bağlantısını sağlamak için yönergeleri tamamlayınız.';

export const deviceRows = {
  deviceName: 'Cihaz Adı',
  deviceType: 'Cihaz Tipi',
  vendor: 'Marka',
  model: 'Model',
  serial: 'Cihaz Seri No',
};

export const moduleRows = { module: 'İletişim Modülü', module_serial: 'İletişim Modülü Seri No' };

export const deviceUnreachable = {
  deviceNotfound: 'Cihaza Ulaşılamadı.',
  dragDownToTryAgain: 'Tekrar denemek için aşağı sürükleyin.',
};

export const deviceInfo = {
  title: 'Cihaz Bilgileri',
  description: chooseParameters,
  deviceBrand: 'Cihaz Markası',
  deviceModel: 'Cihaz Modeli',
};

export const firmwareWarning = {
  description:
    'Devam etmeden önce cihazınızı en son Korvane Firmware versiyonu ile güncellediğinize emin olunuz.',
  linkText: 'Güncel Firmware Listesi',
  okay: 'TAMAM',
};

/**
 * {macAddress} is literal text inside ordinary quotes. The code that shows the message has to fill
 * it in, so keep the token spelled the same in both sentences.
 */
export const earlierDevice = {
  registered:
    'Daha önce kaydettiğiniz {macAddress} MAC adresli cihaz mekanda kalır. Cihaz listesinden silebilirsiniz.',
  unanswered:
    'Daha önce girdiğiniz {macAddress} MAC adresli cihaz kaydedilmiş olabilir. Cihaz listesinden silebilirsiniz.',
};

export const noBrandOrModel = {
  deviceBrand: { NOTHING_TO_SHOW: 'Gösterilecek marka yok' },
  deviceModel: { NOTHING_TO_SHOW: 'Gösterilecek model yok' },
};

export const noArea = { area: { NOTHING_TO_SHOW: 'Gösterilecek alan yok' } };

export const packageStep = {
  title: 'Cihaz Abonelik Paketi',
  description: 'Cihazı aktive etmek için bir abonelik paketi seçiniz.',
  ...continueOrBack,
};

export const packageMissing = {
  description: 'Devam etmek için lütfen cihaz abonelik paketi seçiniz.',
  okay: 'TAMAM',
};

export const summary = {
  title: 'Özet',
  description: 'Seçtiğiniz bilgileri kontrol ediniz.',
  generalInformations: 'Genel Bilgiler',
};

/**
 * Summaries copy this array and append their own captions, so adding one here shifts theirs: the
 * camera's MAC address caption would move from index 5 to 6.
 */
export const deviceCaptions = ['Cihaz Tipi', 'Cihaz Adı', 'Seri Numarası', 'Cihaz Markası', 'Cihaz Modeli'];

export const confirmOrBack = { packageNotSelected: 'Paket Seçilmedi', confirm: 'ONAYLA', cancel: 'GERİ' };

export const addFailure = { okay: 'TAMAM', errorTitle: 'Cihaz Ekleme' };

/**
 * Has the same keys as addFailure, so spreading both into one object leaves just the later
 * errorTitle.
 */
export const editFailure = { okay: 'TAMAM', errorTitle: 'Cihaz Düzenleme' };

export const saved = { successDescription: 'Cihaz bilgileri kaydedildi', close: 'KAPAT' };
