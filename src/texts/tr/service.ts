/*
 * Turkish texts for the technical service section: the list of service requests, the form for a
 * new one and the pages about a single request. Many texts are looked up by a request's status,
 * and the tables differ in which statuses they cover, so a lookup can give undefined. Labels for
 * statuses and kinds of request are defined once at the top and reused by reference, or spread
 * where a page words some of them differently. The export at the end nests the pages beside the
 * list's own texts.
 */
import {
  addressType,
  chooseOrEnter,
  dateTimePicker,
  failure,
  fillAllFields,
  lawEnforcementAgency,
  pickableDeviceTypes,
  pleaseTryAgainLater,
  signalCardRows,
  signalDeviceTypes,
} from '@/texts/tr/common';

/**
 * The full set of six statuses, against which the partial tables below can be checked. The keys
 * are not translations of the labels: APPROVED reads as in progress and RESOLVED as completed. The
 * list's filter texts, the cards and the planning page all draw on this object.
 */
const ticketStatuses = {
  APPROVED: 'Devam Ediyor',
  NEW: 'Yeni Talep',
  PLANNED: 'Planlandı',
  CANCELLED: 'İptal Edildi',
  CLOSED: 'Kapatıldı',
  RESOLVED: 'Tamamlandı',
};

const demandTypes = { SERVICE: 'Teknik Servis', INSTALLATION: 'Cihaz Kurulumu', EXPLORATION: 'Keşif Talebi' };

/**
 * The spreads come after the field labels, so a key of the same name in chooseOrEnter or failure
 * would replace a label, but not the texts from fillAllFields on. The 24 hours in the information
 * text are only words: changing them changes no deadline, and ScreenTechnicServiceDetails states
 * the same limit.
 */
const ScreenTechnicServiceAdd = {
  serviceType: 'Servis Tipi',
  customer: 'Müşteri',
  premise: 'Mekan',
  device: 'Cihaz',
  deviceType: 'Cihaz Tipi',
  desription: 'Açıklama',
  information:
    'Servis planlaması müşteri onayından sonra yapılabilir. 24 saat içinde onaylanmayan talep otomatik olarak iptal edilir.',
  create: 'OLUŞTUR',
  ...chooseOrEnter,
  ...failure,
  fillAllFields,
  close: 'KAPAT',
  deviceTypes: pickableDeviceTypes,
  successBottomSheet: {
    title: 'Servis Talebi Oluşturuldu',
    description: 'Müşteri onayından sonra servis planlaması yapılabilir.',
    blueButtonText: 'MÜŞTERİ SAYFASINI AÇ',
    greyButtonText: 'TEKNİK SERVİS LİSTESİNE DÖN',
  },
  serviceLimitBottomSheet: {
    title: 'Teknik Servis Desteği',
    description: 'Müşterinizin sahip olduğu temel abonelik paketinin teknik servis desteği bulunmamaktadır.',
    closeButtonText: 'TAMAM',
  },
  search: 'Ara',
  dropDownPicker: {
    customer: { NOTHING_TO_SHOW: 'Gösterilecek müşteri yok' },
    premise: { NOTHING_TO_SHOW: 'Gösterilecek mekan yok' },
    device: { NOTHING_TO_SHOW: 'Gösterilecek cihaz yok' },
  },
  technicServiceTypes: demandTypes,
};

/**
 * The two status tables cover different statuses. CLOSED has a customerInfoBox text but no
 * generalInformation, NEW has it the other way round, and CANCELLED has neither, so a reader must
 * cope with undefined. The 8 hours given for RESOLVED are repeated in the planning page's
 * informations; keep both in step.
 */
const ScreenTechnicServiceDetails = {
  serviceDetailItems: {
    description: 'Açıklama',
    demandType: 'Talep Tipi',
    creator: 'Oluşturan',
    creationTime: 'Oluşturulma Zamanı',
    customer: 'Müşteri',
    employee: 'Personel',
    serviceTime: 'Servis Zamanı',
  },
  demandTypes,
  customerInfoBox: {
    APPROVED: 'MÜŞTERİ, SERVİS PLANINI ONAYLADI',
    PLANNED: 'MÜŞTERİDEN SERVİS PLANI ONAYI BEKLENİYOR',
    CLOSED: 'MÜŞTERİ, TAMAMLANAN SERVİSİ ONAYLADI',
    RESOLVED: 'MÜŞTERİDEN SERVİS TAMAMLANMA ONAYI BEKLENİYOR',
  },
  generalInformation: {
    APPROVED:
      'Servisin bitiş tarihinden itibaren 8 saat içinde tamamlanmayan servis otomatik olarak iptal edilir.',
    PLANNED: '24 saat içinde onaylanmayan talep otomatik olarak iptal edilir.',
    NEW: '24 saat içinde planlanmayan talep otomatik olarak iptal edilir.',
    RESOLVED: '8 saat içinde onaylanmayan servis hizmeti otomatik olarak kapatılır.',
  },
};

const ScreenTechnicServicePremise = {
  premiseDetailItems: {
    addressType,
    addressName: 'Adres Adı',
    lawEnforcementAgency,
    country: 'Ülke',
    city: 'Şehir',
    district: 'İlçe',
    neighborhood: 'Mahalle',
    street: 'Cadde',
  },
  detail: 'DETAY',
  location: 'KONUM',
};

/**
 * Most entries are plain labels, but deviceType and communicationModule are objects: title is the
 * row's label and options turns the stored code into a readable value. The device types are listed
 * here and not taken from the common texts, so a new type needs an entry here too.
 */
const ScreenTechnicServiceDevice = {
  deviceDetailItems: {
    deviceName: 'Cihaz Adı',
    deviceType: {
      title: 'Cihaz Tipi',
      options: {
        IPC: 'Kamera',
        INTRUSION: 'Hırsız Alarm Paneli',
        GATEWAY: 'Korvane Gateway',
        IOT: 'IOT',
        FIRE: 'Yangın Alarm Sistemi',
        NVR: 'Kayıt Cihazı (NVR/DVR)',
        NETWORK_SWITCH: 'Network Switch',
      },
    },
    brand: 'Marka',
    model: 'Model',
    deviceSerialNo: 'Cihaz Seri No',
    communicationModule: {
      title: 'İletişim Modülü',
      options: {
        PSTN: 'Telefon Hattı',
        DRAVEL: 'Dravel-USB',
        TOLVEXSMART_SERIAL: 'Tolvex Smart-Serial',
        TOLVEXSMART_KEYBUS: 'Tolvex Smart-Keybus',
        TOLVEXSMART_DTMF: 'Tolvex Smart-DTMF',
        TOLVEX: 'Tolvex-DTMF',
        INTERNAL: 'Dahili Modül',
      },
    },
    communicationModuleSerialNo: 'İletişim Modülü Seri No',
  },
};

const ScreenTechnicServiceHistory = { ...failure, noRecordsFound: 'Kayıt Bulunamadı' };

/**
 * Inside signalCard, deviceTypes follows the spread, so it holds signalDeviceTypes even if
 * signalCardRows has a key of that name.
 */
const ScreenTechnicServiceSignal = {
  filter: 'Filtre',
  clean: 'Temizle',
  startDate: 'Başlangıç Tarihi',
  finishDate: 'Bitiş Tarihi',
  signalType: 'Sinyal Tipi',
  device: 'Cihaz',
  ...failure,
  signalTypeFilter: { title: 'Sinyal Tipi', description: 'Filtrelemek istediğiniz sinyal tiplerini seçiniz' },
  signalCategories: { HARDWARE: 'Donanım' },
  signalTypeSelected: 'tip seçili',
  signalCard: { ...signalCardRows, deviceTypes: signalDeviceTypes },
  dateTimePicker,
};

const ScreenTechnicServiceMessage = {
  messagePlaceholder: 'Mesajınızı bu alana yazınız.',
  system: 'Sistem',
  ...failure,
  messageUserTypes: { INTEGRATOR: 'Entegratör', CUSTOMER: 'Müşteri' },
};

/**
 * The tables continueButtonTexts and informations split the six statuses without overlap: NEW,
 * PLANNED and APPROVED have a button, while CANCELLED, CLOSED and RESOLVED have an explanation. A
 * new status belongs in one of them. The keys of bottomSheet mix statuses with outcomes, so a
 * status cannot simply be used as the key: the sheet for cancelling is CANCEL, not CANCELLED.
 * ERROR has no description and FILL_ALL_FIELDS no title.
 */
const ScreenTechnicServicePlan = {
  choose: 'Seçiniz',
  startDate: 'Başlangıç Tarihi',
  startHour: 'Başlangıç Saati',
  finishDate: 'Bitiş Tarihi',
  finishHour: 'Bitiş Saati',
  employee: 'Personel',
  description: 'Açıklama',
  descriptionPlaceholder: 'Açıklama giriniz',
  continueButtonTexts: { NEW: 'KAYDET', PLANNED: 'GÜNCELLE', APPROVED: 'SERVİSİ TAMAMLA' },
  cancelDemand: 'TALEBİ İPTAL ET',
  topComponentStatuses: ticketStatuses,
  informations: {
    CANCELLED: 'İptal edilen servis detayında değişiklik yapılamaz.',
    CLOSED: 'Kapatılan servis detayında değişiklik yapılamaz.',
    RESOLVED: '8 saat içinde onaylanmayan servis hizmeti otomatik olarak kapatılır.',
  },
  bottomSheet: {
    NEW: {
      title: 'Teknik Servis Planlandı',
      description: 'Servisin aktif olması için müşterinin onayı bekleniyor.',
      continueButtonText: 'MÜŞTERİ DETAYINI AÇ',
      cancelButtonText: 'KAPAT',
    },
    APPROVED: {
      title: 'Servisi Tamamla',
      description: 'Servis raporu için yapılan iş ile ilgili açıklama giriniz',
      continueButtonText: 'SERVİSİ TAMAMLA',
      cancelButtonText: 'İPTAL',
      descriptionPlaceholder: 'Açıklama',
      finishDate: 'Bitiş Tarihi',
      finishHour: 'Bitiş Saati',
      dateTimePicker,
      choose: 'Seçiniz',
      descriptionTitle: 'Açıklama',
    },
    CANCEL: {
      title: 'Servisi Talebini İptal Et',
      description: 'Servis talebini iptal etmek istediğinize emin misiniz?',
      continueButtonText: 'SERVİS TALEBİNİ İPTAL ET',
      cancelButtonText: 'İPTAL',
      reasonPlaceholder: 'Açıklama giriniz...',
    },
    ERROR: { title: 'İşlem Yapılamadı', cancelButtonText: 'TAMAM' },
    FILL_ALL_FIELDS: { description: fillAllFields, cancelButtonText: 'KAPAT' },
    UPDATED: {
      title: 'Teknik Servis Güncellendi',
      description: 'Servisin aktif olması için müşterinin onayı bekleniyor.',
      continueButtonText: 'MÜŞTERİ DETAYINI AÇ',
      cancelButtonText: 'KAPAT',
    },
    COMPLETED: {
      title: 'Teknik Servis Tamamlandı',
      description: 'Servisin kapatılması için müşterinin onayı bekleniyor.',
      continueButtonText: 'MÜŞTERİ DETAYINI AÇ',
      cancelButtonText: 'KAPAT',
    },
  },
  dateTimePicker,
  pleaseTryAgainLater,
  networkingProcessTitles: { technicService: 'Teknik Servis' },
  okay: 'TAMAM',
};

/**
 * On the card, statuses spreads ticketStatuses first and then rewords two entries that wait for
 * the customer: PLANNED becomes 'Planlandı - Onay Bekliyor', while NEW stays 'Yeni Talep'. With
 * the spread last, the short labels would win. The card's topComponentStatuses keeps the short
 * labels.
 */
export const ScreenTechnicService = {
  technicService: 'Teknik Servis',
  technicServices: 'Teknik Servisler',
  filter: 'Filtre',
  clean: 'Temizle',
  startDate: 'Başlangıç Tarihi',
  finishDate: 'Bitiş Tarihi',
  demandType: 'Talep Tipi',
  status: 'Durum',
  ...failure,
  statusFilter: { title: 'Durum', description: 'Filtrelemek istediğiniz durumları seçiniz' },
  demandTypeFilter: { title: 'Talep Tipi', description: 'Filtrelemek istediğiniz talep tiplerini seçiniz' },
  demandTypeSelected: 'tip seçili',
  statusSelected: 'durum seçili',
  demandTypes,
  serviceStatuses: ticketStatuses,
  components: {
    ServiceCard: {
      technicService: 'Teknik Servis',
      notPlanned: 'Planlanmadı',
      serviceTime: 'Servis Zamanı',
      employee: 'Personel',
      demandTypes,
      statuses: {
        ...ticketStatuses,
        PLANNED: 'Planlandı - Onay Bekliyor',
        RESOLVED: 'Tamamlandı - Onay Bekliyor',
      },
      topComponentStatuses: ticketStatuses,
    },
  },
  dateTimePicker,
  ScreenTechnicServiceAdd,
  ScreenTechnicServiceDetails,
  ScreenTechnicServicePremise,
  ScreenTechnicServiceDevice,
  ScreenTechnicServiceHistory,
  ScreenTechnicServiceSignal,
  ScreenTechnicServiceMessage,
  ScreenTechnicServicePlan,
};
