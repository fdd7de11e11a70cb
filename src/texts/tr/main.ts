import { dateTimePicker } from '@/texts/tr/common';

export const ScreenMain = {
  hello: 'Merhaba',
  titles: {
    general_manager: 'Genel Müdür',
    manager: 'Yönetici',
    technician: 'Teknisyen',
    salesman: 'Satış Danışmanı',
  },
  topDrawerMenuOptions: {
    notifications: 'Bildirimler',
    staffManagement: 'Personel Yönetimi',
    accountInfo: 'Bilgilerim',
    settings: 'Ayarlar',
    illuminationText: 'Aydınlatma Metni',
    exit: 'Çıkış',
  },
  infoBoxes: { mycustomers: 'Müşterilerim', mypremises: 'Mekanlarım', mydevices: 'Cihazlarım' },
  financeChart: {
    myEarnings: 'Kazançlarım',
    seeAll: 'Tümünü Gör',
    platform: 'Platform',
    serve: 'Hizmet',
    service: 'Servis',
    thisMonth: 'Bu Ay',
    lastMonth: 'Geçen Ay',
  },
  technicalServiceChart: {
    technicalServiceSummary: 'Teknik Servis Özetim',
    seeAll: 'Tümünü Gör',
    closed: 'Kapatılan',
    newDemand: 'Yeni Talep',
    approval: 'Onay Bekleyen',
    continuing: 'Devam Eden',
  },
  technicalServiceList: { technicalServicesToday: 'Teknik Servislerim - Bugün', seeAll: 'Tümünü Gör' },
};

export const ScreenFinance = { financeText: 'Finans' };

export const ScreenNotifications = {
  levelTypes: { err: 'Hata', info: 'Bilgi', warn: 'Uyarı' },
  sourceTitles: { system: 'Sistem', mobile: 'Mobil', web: 'Web' },
  notificationDetailBottomSheet: {
    descriptionTitle: 'Açıklama',
    typeTitle: 'Tipi',
    sourceTitle: 'Kaynak',
    timeTitle: 'Zaman',
    closeButtonText: 'KAPAT',
  },
  filterBottomSheet: {
    title: 'Filtrele',
    description: 'Aşağıdaki bilgileri doldurarak detaylı arama yapabilirsiniz',
    typePlaceholder: 'Bildirim Tipi',
    sourcePlaceholder: 'Bildirim Kaynağı',
    searchTextPlaceholder: 'Bildirim Açıklaması',
    startDate: 'Başlangıç',
    endDate: 'Bitiş',
    filterButtonText: 'FİLTRELE',
    dateTimePicker,
    endDateSelectWarningTitle: 'Uyarı',
    endDateWarningToSelectStartDate: 'Öncelikle Başlangış Tarihi Seçmelisiniz',
    endDateWarningOkayButton: 'Tamam',
    notificationTypesTitleFromSelectionModal: 'Bildirim Tipleri',
    notificationTypesSelectDescriptionFromSelectionModal:
      'Filtrelemek istediğiniz bildirim tiplerini seçiniz.',
    notificationSourcesTitleFromSelectionModal: 'Bildirim Kaynakları',
    notificationSourcesSelectDescriptionFromSelectionModal:
      'Filtrelemek istediğiniz bildirim kaynaklarını seçiniz.',
    multipleSelectionModal: { doneButton: 'TAMAM' },
  },
};
