import { areYouSureSaveChanges, failure, fillAllFields } from '@/texts/tr/common';

const ScreenExitsForm = {
  exitName: 'Çıkış Adı',
  exitIoKey: 'Çıkış Sırası',
  enter: 'Giriniz',
  addNewExit: 'YENİ ÇIKIŞ EKLE',
  choose: 'Seçiniz',
  editExitUpperCase: 'ÇIKIŞI DÜZENLE',
  save: 'KAYDET',
  ...failure,
  exitInformationsSaved: 'Çıkış bilgileri kaydedildi',
  addedNewExit: 'Yeni Çıkış Eklendi',
  fillAllFields,
  editExit: 'Çıkışı Düzenle',
  areYouSureSaveChanges,
  yes: 'EVET',
};

export const ScreenDeviceExits = {
  ...failure,
  exitDeleted: 'Çıkış silindi',
  deleteTheExit: 'Çıkışı Sil',
  deleteTheExitDescription: 'Çıkışı silmek istediğinize emin misiniz?',
  deleteTheExitUpperCase: 'ÇIKIŞI SİL',
  ScreenExitsForm,
};

const ScreenDevicePartitionForm = {
  partitionName: 'Bölüm Adı',
  partitionArea: 'Tuş Takımının Bağlı Olduğu Alan',
  enter: 'Giriniz',
  addNewPartition: 'YENİ BÖLÜM EKLE',
  choose: 'Seçiniz',
  editPartitionUpperCase: 'BÖLÜM DÜZENLE',
  save: 'KAYDET',
  ...failure,
  partitionInformationsSaved: 'Bölüm bilgileri kaydedildi',
  addedNewPartition: 'Yeni Bölüm Eklendi',
  fillAllFields,
  editPartition: 'Bölümü Düzenle',
  areYouSureSaveChanges,
  yes: 'EVET',
};

export const ScreenDevicePartitions = {
  ...failure,
  partitionDeleted: 'Bölüm silindi',
  deleteThePartition: 'Bölümü Sil',
  deleteThePartitionDescription: 'Bölümü silmek istediğinize emin misiniz?',
  deleteThePartitionUpperCase: 'BÖLÜMÜ SİL',
  ScreenDevicePartitionForm,
};

const ScreenDeviceZoneForm = {
  zoneKey: 'Bölge Sırası',
  zoneName: 'Bölge Adı',
  hardwareType: 'Bölge Tipi',
  locatedArea: 'Bulunduğu Alan',
  loacatedPartition: 'Bulunduğu Bölüm',
  enter: 'Giriniz',
  choose: 'Seçiniz',
  addNewZone: 'YENİ BÖLGE EKLE',
  editZoneUpperCase: 'BÖLGEYİ DÜZENLE',
  save: 'KAYDET',
  ...failure,
  zoneInformationSaved: 'Bölge bilgileri kaydedildi',
  newZoneAdded: 'Yeni Bölge Eklendi',
  fillAllFields,
  editZone: 'Bölgeyi Düzenle',
  areYouSureSaveChanges,
  yes: 'EVET',
};

export const ScreenDeviceZones = {
  ...failure,
  zoneDeleted: 'Bölge silindi',
  deleteTheZone: 'Bölgeyi Sil',
  deleteTheZoneDescription: 'Bölgeyi silmek istediğinize emin misiniz?',
  deleteTheZoneUpperCase: 'BÖLGEYİ SİL',
  ScreenDeviceZoneForm,
};

const ScreenDeviceUserForm = {
  userName: 'Kullanıcı Adı Soyadı',
  userKey: 'Kullanıcı Sırası',
  enter: 'Giriniz',
  addNewUser: 'YENİ TUŞ TAKIMI KULLANICISI EKLE',
  choose: 'Seçiniz',
  editUserUpperCase: 'TUŞ TAKIMI KULLANICISI DÜZENLE',
  save: 'KAYDET',
  ...failure,
  userInformationsSaved: 'Kullanıcı bilgileri kaydedildi',
  addedNewUser: 'Yeni Kullanıcı Eklendi',
  fillAllFields,
  editUser: 'Kullanıcıyı Düzenle',
  areYouSureSaveChanges,
  yes: 'EVET',
};

export const ScreenDeviceUsers = {
  ...failure,
  userDeleted: 'Kullanıcı silindi',
  deleteTheUser: 'Kullanıcıyı Sil',
  deleteTheUserDescription: 'Kullanıcıyı silmek istediğinize emin misiniz?',
  deleteTheUserUpperCase: 'KULLANICIYI SİL',
  ScreenDeviceUserForm,
};
