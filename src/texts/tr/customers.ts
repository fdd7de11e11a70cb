/*
 * Builds the Turkish texts of the customer screens from the bottom up: small constants for single
 * forms and wizard steps are put together into the two wizards, and these into the one exported
 * tree. Premises and subscriptions come from their own modules and are hung in under the customer
 * details. Objects are made while the module loads, so a constant has to stand above the ones that
 * use it. The position of a spread matters twice: it sets the order of the keys, and keys written
 * after it replace its own.
 */
import {
  areYouSureSaveChanges,
  chooseOrEnter,
  continueOrBack,
  deviceTypes,
  failure,
  fillAllFields,
  packageItem,
  packageRights,
  pleaseTryAgainLater,
  priceNotes,
} from '@/texts/tr/common';
import { ScreenCustomerPremises } from '@/texts/tr/premises';
import { ScreenCustomerSubscriptions } from '@/texts/tr/products';

/**
 * Labels that the edit and the add form have in common. Both spread them first, so a key added
 * here appears in both, ahead of their own, and needs an English text in each.
 */
const customerFields = {
  firstName: 'Adı',
  lastName: 'Soyadı',
  accountName: 'Hesap Adı',
  phoneCode: 'Ülke Kodu',
  phoneNumber: 'Telefon Numarası',
  mailAddress: 'E-posta Adresi',
  mailAddressAgain: 'E-posta Adresi Tekrar',
  taxAdministration: 'Vergi Dairesi',
  taxNumber: 'Vergi Numarası',
  addressName: 'Adres Adı',
  address: 'Adres',
  postCode: 'Posta Kodu',
  language: 'Dil',
  currency: 'Para Birimi',
  timeZone: 'Zaman Dilimi',
};

/**
 * `failure` brings `operationNotPerformed` and `okay`. The question before saving is the shared
 * `areYouSureSaveChanges`, but its key here ends in "Changed", and a caller has to use that
 * spelling.
 */
const ScreenCustomerEdit = {
  ...customerFields,
  save: 'Kaydet',
  city: 'İl',
  district: 'İlçe',
  ...failure,
  userInformationSaved: 'Müşteri bilgileri kaydedildi',
  fillAllFields,
  userEdit: 'Müşteri Düzenle',
  areYouSureSaveChanged: areYouSureSaveChanges,
  yes: 'EVET',
  emailNotChange: 'E-posta adresi değiştirilemez',
};

/**
 * `email` is a separate key beside the `mailAddress` that comes from `customerFields`, with a
 * shorter text, so neither replaces the other.
 */
const ScreenCustomerAdd = {
  ...customerFields,
  create: 'OLUŞTUR',
  city: 'İl',
  district: 'İlçe',
  enter: 'Giriniz',
  ...failure,
  fillAllFields,
  email: 'E-posta',
  emailsMustBeSame: 'E-posta adresleri aynı olmalıdır',
  newCustomerCreated: 'Yeni Müşteri Oluşturuldu',
  sentMailForPassword: 'Müşteri mail adresine şifre oluşturması için mail gönderilmiştir.',
  usingMailAddress: 'Mail Adresi Kullanılıyor',
  usingMailAddressDescription:
    'Bu mail adresine ait kayıt bulunmaktadır. Lütfen farklı bir mail adresi giriniz.',
};

/**
 * The time zone's label is called `timePeriod` here and `timeZone` in the forms. The two nested
 * screens must keep these names and this level, because the selectors in the sections module reach
 * premises and subscription products through them.
 */
const ScreenCustomerDetails = {
  accountName: 'Hesap Adı',
  userFullname: 'Kullanıcı Adı Soyadı',
  telephone: 'Telefon',
  eMail: 'E-Posta',
  addressName: 'Adres Adı',
  address: 'Adres',
  taxAdministration: 'Vergi Dairesi',
  taxNumber: 'Vergi Numarası',
  language: 'Dil',
  currency: 'Para Birimi',
  timePeriod: 'Zaman Dilimi',
  ScreenCustomerPremises,
  ScreenCustomerSubscriptions,
};

/**
 * `cancel` gives up the wizard here, whereas in the package steps the same key reads "GERİ" and
 * leads back.
 */
const ScreenCustomerAddWizardStart = {
  title: 'Yeni Müşteri Oluşturma',
  description: 'Adımları tamamlayarak kolayca yeni müşteri oluşturabilirsiniz.',
  start: 'BAŞLA',
  cancel: 'VAZGEÇ',
};

/**
 * Several keys differ from `customerFields` for the same label, such as `taxOffice` for
 * `taxAdministration`, so the two can't be swapped. `warningModal` has one entry for each reason
 * to stop, with its own button text. `accountTypes` is keyed by the account's value: INDIVIDUAL
 * gives "Bireysel", while a value without a key, such as STATE, gives undefined through `textFor`.
 */
const ScreenCustomerAddGeneralInfo = {
  title: 'Genel Bilgiler',
  description: 'Müşteri genel bilgilerini giriniz.',
  ...chooseOrEnter,
  firstName: 'Adı',
  lastName: 'Soyadı',
  accountName: 'Hesap Adı',
  countryCode: 'Ülke Kodu',
  phoneNumber: 'Telefon Numarası',
  email: 'E-Posta Adresi',
  emailAgain: 'E-Posta Adresi - Tekrar',
  taxOffice: 'Vergi Dairesi',
  taxNumber: 'Vergi Numarası',
  identificationNumber: 'Kimlik No',
  addressName: 'Adres Adı',
  country: 'Ülke',
  city: 'İl',
  district: 'İlçe',
  fullAddress: 'Açık Adres',
  zipCode: 'Posta Kodu',
  language: 'Dil',
  currency: 'Para Birimi',
  timeZone: 'Zaman Dilimi',
  continue: 'DEVAM',
  cancel: 'VAZGEÇ',
  warningModal: {
    fillAllFields: { description: 'Devam etmek için lütfen zorunlu alanları doldurunuz.', okay: 'TAMAM' },
    emailCheck: { description: 'Lütfen e-posta adresi alanlarını kontrol ediniz.', okay: 'TAMAM' },
    phoneLength: { description: 'Lütfen telefon numarasını 10 hane olarak giriniz.', okay: 'TAMAM' },
    phoneFormat: { description: 'Lütfen telefon numarası alanını kontrol ediniz.', okay: 'TAMAM' },
  },
  accountType: 'Hesap Tipi',
  accountTypes: { INDIVIDUAL: 'Bireysel', CORPORATE: 'Kurumsal' },
};

/**
 * This step has a `warningModal` because its text demands a base package. The two package steps
 * after it call themselves optional and have none.
 */
const ScreenCustomerAddSubscriptionPackages = {
  title: 'Korvane Abonelik Paketi',
  description: 'Müşteri için uygun abonelik paketini seçiniz.',
  packageName: 'Paket Adı',
  packageFee: 'Paket Ücreti',
  detail: 'DETAY',
  monthly: 'Aylık',
  ...continueOrBack,
  warningModal: { description: 'Devam etmek için lütfen bir temel abonelik paketi seçiniz.', okay: 'TAMAM' },
  free: 'Ücretsiz',
};

/**
 * Add-ons are split into three groups, each with its own heading; the digital products step below
 * has no such groups.
 */
const ScreenCustomerAddExtensionPackages = {
  title: 'Eklenti Paketleri',
  description: 'Bilgilendirme hizmetleri seçiniz. (Opsiyonel)',
  ...continueOrBack,
  dmcPackages: 'DMC Paketleri',
  smsPackages: 'SMS Paketleri',
  ivrPackages: 'IVR Paketleri',
  month: 'Ay',
  year: 'Yıl',
};

const ScreenCustomerAddDigitalPackages = {
  title: 'Dijital Ürünler',
  description: 'Dijital Ürünler seçiniz. (Opsiyonel)',
  ...continueOrBack,
  month: 'Ay',
  year: 'Yıl',
};

/**
 * Writes out `continue` and `cancel` instead of spreading `continueOrBack`, because the last step
 * confirms rather than moves on. The edit wizard's summary starts from this object, so a key added
 * here turns up there too.
 */
const ScreenCustomerAddSummary = {
  title: 'Özet',
  description: 'Seçtiğiniz bilgileri kontrol ediniz.',
  continue: 'ONAYLA',
  cancel: 'GERİ',
  month: 'Ay',
  year: 'Yıl',
  totalSubscriptionFee: 'Toplam Abonelik Ücreti',
  taxIncluded: '* Abonelik ücretine KDV (%18) dahildir.',
  change: 'Değiştir',
  okay: 'TAMAM',
  pleaseTryAgainLater,
  networkingProcessTitles: { addCustomer: 'Müşteri Ekleme' },
};

const ScreenCustomerAddWizardFinish = {
  title: 'Tebrikler! Yeni Müşteri Oluşturuldu.',
  description:
    'Müşteriniz başarılı bir şekilde oluşturuldu. Parola belirlemesi ve seçtiğiniz abonelik paketlerinin aktif edilmesi için müşterinize bilgilendirme yapıldı.',
  customerDetail: 'MÜŞTERİ DETAYI',
  customerList: 'MÜŞTERİ LİSTESİ',
};

/**
 * The step constants are placed by their own names, so renaming one renames its key in the tree.
 * `categories` is a list, and the table test compares lists by index: an item added or removed
 * here needs the same change at the same place in the English list. The line break in
 * `totalSubscriptionFee` splits that label in two.
 */
const ScreenCustomerAddWizard = {
  components: {
    TotalInfoBox: { totalSubscriptionFee: 'Toplam\nAbonelik Ücreti', monthly: 'Aylık', yearly: 'Yıllık' },
    PackageDetailBottomSheet: {
      month: 'Ay',
      year: 'Yıl',
      day: 'Gün',
      last: 'Son',
      close: 'KAPAT',
      ...packageRights,
      supportedDeviceCategories: 'Desteklenen Cihaz Kategorileri',
      categories: [
        {
          title: 'Kategori 1',
          items: [
            '8 Bölgeye kadar desteklenen Hırsız Alarm Sistemleri',
            '8 Kanala kadar desteklenen CCTV Kayıt Cihazları',
            'IP Kameralar',
            'IoT Sensörler',
          ],
        },
        {
          title: 'Kategori 2',
          items: [
            '32 Bölgeye kadar desteklenen Hırsız Alarm Sistemleri',
            'Akıllı Hırsız Alarm Sistemleri',
            '16 Kanala kadar desteklenen CCTV Kayıt Cihazları',
            'IP Kameralar',
            '1 Loop’u destekleyen Yangın Alarm Sistemleri',
            'IoT Sensörler',
          ],
        },
        {
          title: 'Kategori 3',
          items: [
            '64 Bölgeye kadar desteklenen Hırsız Alarm Sistemleri',
            'Akıllı hırsız alarm sistemleri',
            '64 Kanala kadar desteklenen CCTV Kayıt Cihazları',
            'IP Kameralar',
            '5 Loop’a kadar desteklenen Yangın Alarm Sistemleri',
            'Geçiş Kontrol Sistemleri',
            'Mobil Takip Sistemleri',
            'IoT Sensörler',
          ],
        },
      ],
      supportedDevices: 'Desteklenen Cihazlar',
      deviceTypes,
      ...priceNotes,
    },
    PackageItem: packageItem,
  },
  ScreenCustomerAddWizardStart,
  ScreenCustomerAddGeneralInfo,
  ScreenCustomerAddSubscriptionPackages,
  ScreenCustomerAddExtensionPackages,
  ScreenCustomerAddDigitalPackages,
  ScreenCustomerAddSummary,
  ScreenCustomerAddWizardFinish,
};

/**
 * The keys after the spread replace those of the add summary but keep their old positions. A
 * spread is shallow, so `networkingProcessTitles` is replaced as a whole: it holds `editCustomer`
 * and no longer `addCustomer`.
 */
const ScreenCustomerEditSummary = {
  ...ScreenCustomerAddSummary,
  continue: 'KAYDET',
  networkingProcessTitles: { editCustomer: 'Müşteri Düzenleme' },
};

/** Why a stored customer can't be edited. */
const missing = {
  title: 'Bu müşteri düzenlenemez:',
  customer: 'Kayıt silinmiş.',
  owner: 'Kullanıcı hesabı yok.',
  billingAddress: 'Fatura adresi yok.',
  billingCountry: 'Fatura adresinde ülke yok.',
};

/**
 * Takes over the add wizard's components and then replaces the package sheet completely, since a
 * spread doesn't merge nested objects. The sheet is written out again without `categories`, and
 * the table test expects exactly that gap in Turkish; spreading the add wizard's sheet instead
 * would bring them back and fail it. The subscription step is the same object as in the add
 * wizard, so a change to it shows in both.
 */
const ScreenCustomerEditWizard = {
  components: {
    ...ScreenCustomerAddWizard.components,
    PackageDetailBottomSheet: {
      month: 'Ay',
      year: 'Yıl',
      day: 'Gün',
      last: 'Son',
      close: 'KAPAT',
      ...packageRights,
      supportedDeviceCategories: 'Desteklenen Cihaz Kategorileri',
      supportedDevices: 'Desteklenen Cihazlar',
      deviceTypes,
      ...priceNotes,
    },
  },
  ScreenCustomerEditGeneralInfo: { ...ScreenCustomerAddGeneralInfo, missing },
  ScreenCustomerEditSubscriptionPackages: ScreenCustomerAddSubscriptionPackages,
  ScreenCustomerEditSummary,
  ScreenCustomerEditWizardFinish: ScreenCustomerAddWizardFinish,
};

/**
 * `pleaseTryAgainLater` is listed on its own because the `failure` imported here doesn't contain
 * it. `networkingProcessTitles` has one key per process, `deleteCustomer` in this case, while the
 * two summaries hold those for adding and editing.
 */
export const ScreenCustomers = {
  customersText: 'Müşteriler',
  filter: 'Filtrele',
  clear: 'Temizle',
  placeHolder: 'Aramak istediğiniz ifadeyi giriniz...',
  leftSwipeButtonTextEdit: 'Düzenle',
  rightSwipeButtonTextDelete: 'Sil',
  ...failure,
  customerDeleted: 'Müşteri silindi',
  deleteTheCustomer: 'Müşteriyi Sil',
  deleteTheCustomerUpperCase: 'MÜŞTERİYİ SİL',
  deleteTheCustomerDescription:
    'Müşteriye ait mekanlar, cihazlar ve ödeme yöntemleri silinecek,emin misiniz?',
  networkingProcessTitles: { deleteCustomer: 'Müşteri Silme' },
  pleaseTryAgainLater,
  ScreenCustomerEdit,
  ScreenCustomerAdd,
  ScreenCustomerDetails,
  ScreenCustomerAddWizard,
  ScreenCustomerEditWizard,
};
