/*
 * Holds Turkish wordings that several sections share, so that a correction here reaches the
 * sections built from them. Other modules use them in two ways: they spread an object into a
 * section, which copies its keys at that position, or they place the whole object under a key.
 * With a spread, a later key of the same name wins. Key names and their order are therefore part
 * of what this module provides, as much as the words.
 */
import type { Absent } from '@/texts/absent';

/**
 * Has to stand above `fillAllFieldsWarning`, which reads it while the module loads.
 */
export const fillAllFields = 'Girdiğiniz bilgileri kontrol edin, tüm alanları doldurun.';

export const areYouSureSaveChanges = 'Değişiklikleri kaydetmek istediğinize emin misiniz?';

export const pleaseTryAgainLater = 'Lütfen Daha Sonra Tekrar Deneyiniz.';

/**
 * `cancel` reads "back" here. Wizard steps that should say something else, such as "VAZGEÇ", write
 * out both keys instead of spreading this.
 */
export const continueOrBack = { continue: 'DEVAM', cancel: 'GERİ' };

export const chooseOrEnter = { choose: 'Seçiniz', enter: 'Giriniz' };

/**
 * Has no text that asks to try again later. The controls module exports a fuller object of the
 * same name that adds it, so check which of the two a section imports.
 */
export const failure = { operationNotPerformed: 'İşlem Yapılamadı', okay: 'TAMAM' };

export const fillAllFieldsWarning = { description: fillAllFields, close: 'KAPAT' };

export const dateTimePicker = { cancel: 'Vazgeç', confirm: 'Onayla' };

/**
 * The last spread adds no key at run time, since its object is empty; the cast affects the type
 * alone. `packageItem` is the variant that really has a `priceExtraInfoText`.
 */
export const packageWords = {
  packageName: 'Paket Adı',
  packagePrice: 'Paket Ücreti',
  month: 'Ay',
  year: 'Yıl',
  ...({} as Absent<'priceExtraInfoText'>),
};

export const packageItem = { ...packageWords, free: 'Ücretsiz', priceExtraInfoText: 'KDV Hariç' };

export const packageRights = {
  packageFeatures: 'Paket Özellikleri',
  userLimit: 'Kullanıcı Limiti',
  premiseLimit: 'Mekan Limiti',
  deviceLimit: 'Cihaz Limiti',
  deviceManagement: 'Cihaz Yönetimi',
  incidentReport: 'Olay Raporu',
  informationLimit: 'Bilgilendirme Limiti',
  addonPackageSupport: 'Eklenti Paketi Desteği',
  serviceManagement: 'Servis Yönetimi',
  userAuthorization: 'Kullanıcı Yetkilendirme',
  sso: 'SSO - Single Sign On',
  apiSupport: 'API Support',
};

/**
 * `taxExcluded` has the same words as `priceExtraInfoText` in `packageItem`, but they are separate
 * strings: a new wording has to be entered in both.
 */
export const priceNotes = {
  free: 'Ücretsiz',
  taxExcluded: 'KDV Hariç',
  description: 'Açıklama',
  unlimited: 'Limitsiz',
};

/**
 * The keys are the values that get looked up, so they must keep their exact spelling. Both package
 * sheets of the customer wizards refer to this same object.
 */
export const deviceTypes = {
  ACCESS_CONTROL: 'Geçiş Kontrol Sistemi',
  FIRE: 'Yangın Alarm Sistemi',
  IPC: 'IP Kamera',
  NVR: 'Kayıt Cihazı',
  INTRUSION: 'Hırsız Alarm Paneli',
  DRIO: 'Dravel IO Modülü',
  GATEWAY: 'Gateway',
  SMART_PANEL: 'Akıllı Hırsız Alarm Paneli',
  NETWORK_SWITCH: 'Network Switch',
  IOT: 'IOT',
  MOBILE_TRACKING: 'Araç Takip Sistemi',
  KORVANE_BRIDGE: 'Korvane Bridge',
};

/**
 * A narrower list than `deviceTypes`: DRIO, MOBILE_TRACKING and KORVANE_BRIDGE are left out, and
 * SMART_PANEL comes before GATEWAY. Since choices can be built from the keys, replacing it with
 * `deviceTypes` would add choices and move others.
 */
export const pickableDeviceTypes = {
  ACCESS_CONTROL: 'ACCESS_CONTROL',
  FIRE: 'Yangın Alarm Sistemi',
  IPC: 'IP Kamera',
  NVR: 'Kayıt Cihazı',
  INTRUSION: 'Hırsız Alarm Paneli',
  SMART_PANEL: 'Akıllı Hırsız Alarm Paneli',
  GATEWAY: 'Gateway',
  IOT: 'IOT',
  NETWORK_SWITCH: 'Network Switch',
};

/**
 * The keys double as the order of the rows, from customer down to time.
 */
export const signalCardRows = {
  customer: 'Müşteri',
  premise: 'Mekan',
  device: 'Cihaz',
  date: 'Sinyal Zamanı',
};

/**
 * Signals name some types differently from `deviceTypes`: "Araç Takip Sistemi" stands under
 * VEHICLE_TRACKING here and under MOBILE_TRACKING there, and the bridge has another key too. IOT
 * and NETWORK_SWITCH are absent. Looking up a signal's type in the other table through `textFor`
 * can therefore give undefined instead of a name.
 */
export const signalDeviceTypes = {
  ACCESS_CONTROL: 'Geçiş Kontrol Sistemi',
  FIRE: 'Yangın Alarm Sistemi',
  IPC: 'IP Kamera',
  NVR: 'Kayıt Cihazı',
  INTRUSION: 'Hırsız Alarm Paneli',
  DRIO: 'Dravel IO Modülü',
  NEXLANE: 'Korvane Gateway',
  SMART_PANEL: 'Akıllı Hırsız Alarm Paneli',
  VEHICLE_TRACKING: 'Araç Takip Sistemi',
  IVIDEON_BRIDGE: 'Korvane Bridge',
  GATEWAY: 'Gateway',
};

export const addressType = { title: 'Adres Tipi', options: { HOME: 'Ev', OFFICE: 'Ofis' } };

/**
 * Same shape as `addressType`: a title for the field, and options whose keys are the values and
 * whose texts are what is read.
 */
export const lawEnforcementAgency = {
  title: 'Kolluk Kuvveti',
  options: { SPECIAL_TASK_FORCE: 'Özel Güvenlik', POLICE: 'Polis', GENDARME: 'Jandarma' },
};
