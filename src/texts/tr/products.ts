/*
 * Turkish texts for a customer's subscriptions screen and for the wizard that adds a product to
 * them. Small shared objects come first, then one constant per page, then constants that gather
 * the pages, until the single export holds everything as one nested object. Pages build on each
 * other by spreading, where a later key replaces an earlier one of the same name. The constants
 * are evaluated from top to bottom, so a page must stand below those it spreads or names;
 * otherwise loading the module throws a ReferenceError.
 */
import type { Absent } from '@/texts/absent';
import {
  deviceTypes,
  failure,
  packageItem,
  packageRights,
  pickableDeviceTypes,
  priceNotes,
} from '@/texts/tr/common';

/**
 * The package card and the package's bottom sheet in the export below hold this same object, so
 * one edit changes both. A status code without a key here yields undefined when looked up, not a
 * fallback text.
 */
const paymentStatuses = {
  ACTIVE: 'Tamamlandı',
  PENDING: 'Bekleniyor',
  CANCEL: 'İptal Edildi',
  PASSIVE: 'Pasif',
};

/**
 * Base of each product's summary page. The pages spread it first, so they can replace any of these
 * texts by naming the key again. Inside it, a key of failure would win over title, description and
 * back, but not over confirm.
 */
const summary = {
  title: 'Özet',
  description: 'Seçtiğiniz bilgileri kontrol ediniz.',
  back: 'GERİ',
  ...failure,
  confirm: 'ONAYLA',
};

/**
 * The pages that spread this directly do so after their own title and description, so a key with
 * either name added here would overwrite the page's text.
 */
const backOrContinue = { back: 'GERİ', ...failure, continue: 'DEVAM' };

const ScreenCustomerSubscriptionsKorvaneProductsWizardStart = {
  title: 'Korvane Ürünleri',
  description: 'Adımları tamamlayarak Korvane ürünlerini kolayca tanımlayabilirsiniz.',
  start: 'BAŞLA',
  cancel: 'VAZGEÇ',
};

/**
 * The keys start and cancel repeat those of the wizard's first page, but here they label the way
 * to the customer's details and the closing of the page. The \n in the title puts the
 * congratulation on a line of its own.
 */
const ScreenCustomerSubscriptionsKorvaneProductsWizardFinish = {
  title: 'Tebrikler,\nYeni Korvane Ürünü Eklendi.',
  description:
    'Korvane ürünü başarılı bir şekilde eklendi ve müşterinize abonelik paketlerini onaylaması için bilgilendirme yapıldı.',
  start: 'MÜŞTERİ DETAYI',
  cancel: 'KAPAT',
};

/**
 * Also the template for the package pages of SMS, scenario, cloud and working time, which spread
 * it and replace only the title. A new description here therefore shows on five pages. The DMC
 * page repeats the description itself and does not follow.
 */
const ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages = {
  title: 'IVR Abonelik Paketleri',
  description: 'Abonelik paketi seçiniz.',
  ...backOrContinue,
  packageItem,
};

/**
 * The SMS and DMC summaries spread this bottom sheet and replace its two long descriptions,
 * because these name the package. The title, the headings and okay reach them unchanged, so their
 * wording must suit all three products.
 */
const ScreenCustomerSubscriptionsKorvaneProductsIVRSummary = {
  ...summary,
  ivrPackage: 'IVR Paketi',
  packageItem,
  informationBottomSheet: {
    title: 'Aranacak olay tipleri ve kişilerin tanımlanması için lütfen müşterinizi bilgilendiriniz.',
    personsToCall: 'Aranacak Kişiler',
    personsToCallDescription:
      'Seçilen IVR paketi için aranacak kişiler seçilmelidir. Müşteriniz, paket tanımı tamamlandıktan sonra aranacak kişileri kendi uygulaması üzerinden belirlemelidir.',
    eventTypesToCall: 'Aranacak Olay Tipleri',
    eventTypesToCallDescription:
      'Seçilen IVR paketi limiti dahilinde müşterinizin sahip olduğu cihazlarla ilişkili istenilen olay tipleri seçilebilir. Müşteriniz bu tanımlamaları kendi uygulaması üzerinden yapmalıdır.',
    okay: 'TAMAM',
  },
};

const ScreenCustomerSubscriptionsKorvaneProductsIVR = {
  ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsIVRSummary,
};

/**
 * The title must follow the spread. Placed before it, the page would be headed 'IVR Abonelik
 * Paketleri'.
 */
const ScreenCustomerSubscriptionsKorvaneProductsSMSSubscriptionPackages = {
  ...ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages,
  title: 'SMS Abonelik Paketleri',
};

/**
 * Only the bottom sheet is taken from the IVR summary; spreading the whole summary would also
 * bring in its ivrPackage label.
 */
const ScreenCustomerSubscriptionsKorvaneProductsSMSSummary = {
  ...summary,
  smsPackage: 'SMS Paketi',
  packageItem,
  informationBottomSheet: {
    ...ScreenCustomerSubscriptionsKorvaneProductsIVRSummary.informationBottomSheet,
    personsToCallDescription:
      'Seçilen SMS paketi için aranacak kişiler seçilmelidir. Müşteriniz, paket tanımı tamamlandıktan sonra aranacak kişileri kendi uygulaması üzerinden belirlemelidir.',
    eventTypesToCallDescription:
      'Seçilen SMS paketi limiti dahilinde müşterinizin sahip olduğu cihazlarla ilişkili istenilen olay tipleri seçilebilir. Müşteriniz bu tanımlamaları kendi uygulaması üzerinden yapmalıdır.',
  },
};

const ScreenCustomerSubscriptionsKorvaneProductsSMS = {
  ScreenCustomerSubscriptionsKorvaneProductsSMSSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsSMSSummary,
};

const ScreenCustomerSubscriptionsKorvaneProductsScenarioSubscriptionPackages = {
  ...ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages,
  title: 'Senaryo Abonelik Paketleri',
};

/**
 * Has no informationBottomSheet of its own, and neither does the cloud summary, while the other
 * four summaries define one. Code that treats the summaries alike must allow for that.
 */
const ScreenCustomerSubscriptionsKorvaneProductsScenarioSummary = {
  ...summary,
  scenarioPackage: 'Senaryo Paketi',
  packageItem,
};

const ScreenCustomerSubscriptionsKorvaneProductsScenario = {
  ScreenCustomerSubscriptionsKorvaneProductsScenarioSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsScenarioSummary,
};

const ScreenCustomerSubscriptionsKorvaneProductsCloudSubscriptionPackages = {
  ...ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages,
  title: 'Bulut Kayıt Abonelik Paketleri',
};

const ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify = {
  title: 'Cihaz Tanımlama',
  description: 'IP Kameranızı seçiniz.',
  ...backOrContinue,
  premise: 'Mekan',
  device: 'Cihaz',
  choose: 'Seçiniz',
};

const ScreenCustomerSubscriptionsKorvaneProductsCloudSummary = {
  ...summary,
  digitalProductPackage: 'Dijital Ürün Paketi',
  relatedDevice: 'İlişkili Cihaz',
  packageItem,
};

const ScreenCustomerSubscriptionsKorvaneProductsCloud = {
  ScreenCustomerSubscriptionsKorvaneProductsCloudSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsCloudDeviceIdentify,
  ScreenCustomerSubscriptionsKorvaneProductsCloudSummary,
};

const ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSubscriptionPackages = {
  ...ScreenCustomerSubscriptionsKorvaneProductsIVRSubscriptionPackages,
  title: 'Mesai Takip Abonelik Paketleri',
};

/**
 * Each picker has its own NOTHING_TO_SHOW text, so an empty list says whether premises, device
 * types or devices are lacking.
 */
const ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing = {
  title: 'Cihaz Tanımlama',
  description: 'Mesai takibi yapılacak cihazları tanımlayınız.',
  ...backOrContinue,
  packageItem,
  describeDevice: 'CİHAZ TANIMLA',
  describeBottomSheet: {
    title: 'Cihaz Tanımla',
    description:
      'Mesai takip aboneliğinin ilişkilendirileceği müşteri mekanındaki cihazlardan birini seçiniz.',
    cancel: 'VAZGEÇ',
    add: 'EKLE',
    premiseChoose: 'Mekan Seçiniz',
    deviceTypeChoose: 'Cihaz Tipi Seçiniz',
    deviceChoose: 'Cihaz Seçiniz',
    dropDownPicker: {
      premise: { NOTHING_TO_SHOW: 'Gösterilecek mekan yok' },
      deviceType: { NOTHING_TO_SHOW: 'Gösterilecek cihaz tipi yok' },
      device: { NOTHING_TO_SHOW: 'Gösterilecek cihaz yok' },
    },
  },
  deleteDeviceBottomSheet: {
    title: 'Tanımlamayı Sil',
    description: 'Cihaz tanımlamasını silmek istediğinize emin misiniz? ',
    cancel: 'VAZGEÇ',
    delete: 'SİL',
  },
};

/**
 * The notLinked text is for a partial success: the package is bought, but some devices could not
 * be added to it. Its {devices} is a placeholder that stays in the text here, so whoever shows it
 * must put the devices in. The bottom sheet has two descriptions and no title, unlike the IVR
 * sheet.
 */
const ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSummary = {
  ...summary,
  workingTimePackage: 'Mesai Takip Paketi',
  notLinked:
    'Paket satın alındı, ancak şu cihazlar pakete eklenemedi: {devices}. Eklemek için ONAYLA düğmesine basınız.',
  packageItem,
  informationBottomSheet: {
    firstDescription:
      'Mesai takip aboneliği için eklenen cihazlara program tanımlanmalıdır. Müşteri detay ekranında abonelikler sayfasından mesai takip programları oluşturabilirsiniz.',
    secondDescription:
      'Müşteriniz kendi uygulamasından da mesai takip programları oluşturabilir ve düzenleyebilir.',
    okay: 'TAMAM',
  },
};

const ScreenCustomerSubscriptionsKorvaneProductsWorkingTime = {
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing,
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSummary,
};

const ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter = {
  title: 'Veri Takip Merkezleri',
  description: 'Müşteriniz için bir hizmet sağlayıcı seçiniz.',
  back: 'GERİ',
  ostra365: {
    title: 'Ostra 365 Alarm ve Veri Takip Merkezi',
    description:
      'Ostra 365 Alarm ve Veri Takip Merkezi, müşterinizin alarm sinyallerini gece gündüz takip eder. Cihazlardan gelen her sinyal merkezde değerlendirilir. Bir olay olduğunda merkez, müşterinizin belirlediği kişileri arar ve ne olduğunu bildirir.',
  },
  components: { DataTrackingCenterDetailBottomSheet: { choose: 'SEÇ', close: 'KAPAT' } },
};

/**
 * The last spread adds no key at run time, because its object is empty; the cast affects only the
 * type. Of the picker's two texts, the one for a full selection is fixed, while the other holds a
 * {count} placeholder: filled in with 3, it reads '3 cihaz tipi seçili'.
 */
const ScreenCustomerSubscriptionsKorvaneProductsDMCSubscriptionPackages = {
  title: 'DMC Abonelik Paketleri',
  description: 'Abonelik paketi seçiniz.',
  ...backOrContinue,
  filterDescription: 'Desteklenen cihazlara göre filtrele',
  packageItem,
  dropDownPicker: {
    fullSelected: { SELECTED_ITEMS_COUNT_TEXT: 'Tüm Cihaz Tipleri' },
    countSelected: { SELECTED_ITEMS_COUNT_TEXT: '{count} cihaz tipi seçili' },
  },
  deviceTypes: pickableDeviceTypes,
  ...({} as Absent<'deviceBrand'>),
};

const ScreenCustomerSubscriptionsKorvaneProductsDMCSummary = {
  ...summary,
  dataTrackingCenter: 'Veri Takip Merkezi',
  dmcPackage: 'DMC Paketi',
  packageItem,
  informationBottomSheet: {
    ...ScreenCustomerSubscriptionsKorvaneProductsIVRSummary.informationBottomSheet,
    personsToCallDescription:
      'Seçilen DMC paketi için aranacak kişiler seçilmelidir. Müşteriniz, paket tanımı tamamlandıktan sonra aranacak kişileri kendi uygulaması üzerinden belirlemelidir.',
    eventTypesToCallDescription:
      'Seçilen DMC paketi limiti dahilinde müşterinizin sahip olduğu cihazlarla ilişkili istenilen olay tipleri seçilebilir. Müşteriniz bu tanımlamaları kendi uygulaması üzerinden yapmalıdır.',
  },
};

const ScreenCustomerSubscriptionsKorvaneProductsDMC = {
  ScreenCustomerSubscriptionsKorvaneProductsDMCDataTrackingCenter,
  ScreenCustomerSubscriptionsKorvaneProductsDMCSubscriptionPackages,
  ScreenCustomerSubscriptionsKorvaneProductsDMCSummary,
};

/**
 * The products' pages are nested here under shorthand keys, so renaming one of those constants
 * also renames the key by which its texts are read.
 */
const ScreenCustomerSubscriptionsKorvaneProductsTypes = {
  title: 'Korvane Ürünleri',
  description: 'Abonelik paketlerini incelemek için bir ürün seçiniz.',
  cancel: 'VAZGEÇ',
  continue: 'DEVAM',
  ...failure,
  noAddonPackageBottomSheetTexts: {
    title: 'Eklenti Paketi Desteği',
    description:
      'Müşterinizin abonelik paketinin eklenti paketleri desteği yoktur. Eklenti paketleri tanımlaması için müşterinizin abonelik paketini güncelleyin.',
    cancelButtonText: 'TAMAM',
  },
  components: {
    SubscriptionPackageDetailBottomSheet: {
      choose: 'SEÇ',
      close: 'KAPAT',
      month: 'Ay',
      year: 'Yıl',
      extensionPackageContent: 'Eklenti Paketi İçeriği',
      supportedDevices: 'Desteklenen Cihazlar',
      allDeviceTypes: 'Tüm Cihaz Tipleri',
      ...priceNotes,
    },
  },
  ScreenCustomerSubscriptionsKorvaneProductsIVR,
  ScreenCustomerSubscriptionsKorvaneProductsSMS,
  ScreenCustomerSubscriptionsKorvaneProductsScenario,
  ScreenCustomerSubscriptionsKorvaneProductsCloud,
  ScreenCustomerSubscriptionsKorvaneProductsWorkingTime,
  ScreenCustomerSubscriptionsKorvaneProductsDMC,
};

const ScreenCustomerSubscriptionsKorvaneProducts = {
  ScreenCustomerSubscriptionsKorvaneProductsWizardStart,
  ScreenCustomerSubscriptionsKorvaneProductsWizardFinish,
  ScreenCustomerSubscriptionsKorvaneProductsTypes,
};

/**
 * The order inside PackageDetailBottomSheet matters: packageRights would replace keys of the same
 * name above it, but not supportedDevices or deviceTypes, which follow it. In the same way only
 * createdAtTime is out of reach of priceNotes.
 */
export const ScreenCustomerSubscriptions = {
  components: {
    PackageItem: {
      packageName: 'Paket Adı',
      packagePrice: 'Paket Ücreti',
      creationTime: 'Oluşturulma Zamanı',
      paymentStatus: 'Ödeme Durumu',
      paymentStatuses,
      priceExtraInfoText: 'KDV Hariç',
    },
    PackageDetailBottomSheet: {
      month: 'Ay',
      year: 'Yıl',
      day: 'Gün',
      last: 'Son',
      cancel: 'VAZGEÇ',
      upgrade: 'ABONELİK PAKETİNİ YÜKSELT',
      paymentStatus: 'Ödeme Durumu',
      paymentStatuses,
      ...packageRights,
      supportedDevices: 'Desteklenen Cihazlar',
      deviceTypes,
      ...priceNotes,
      createdAtTime: 'Oluşturulma Zamanı',
    },
  },
  korvaneSubscriptionPackage: 'Korvane Abonelik Paketi',
  deviceSubscriptionPackages: 'Cihaz Abonelik Paketleri',
  extensionPackages: 'Eklenti Paketleri',
  digitalPackages: 'Dijital Ürünler',
  month: 'Ay',
  year: 'Yıl',
  detail: 'DETAY',
  upgrade: 'YÜKSELT',
  empty: 'Tanımlanmış bir aboneliğiniz bulunmamaktadır. Lütfen entegratörünüz ile iletişime geçiniz.',
  newPackageAdd: 'YENİ EKLENTİ PAKETİ / DİJİTAL ÜRÜN EKLE',
  free: 'Ücretsiz',
  ScreenCustomerSubscriptionsKorvaneProducts,
};
