/*
 * Turkish texts for managing staff and their roles. The pages for adding, viewing and editing
 * share the field labels by spreading one object, and the edit pages take whole parts from the
 * pages declared above them, so that order must be kept. The export gathers the pages under their
 * own names.
 */
import { failure, fillAllFields } from '@/texts/tr/common';

const staffFields = {
  nameSurname: 'Adı Soyadı',
  emailAddress: 'Email Adresi',
  phoneNumber: 'Telefon Numarası',
  timeZone: 'Zaman Bölgesi',
  language: 'Dil',
  authorizedStaff: 'Yetkili Personel',
  roles: 'Roller',
  yes: 'Evet',
  no: 'Hayır',
};

/**
 * The dropDownPicker and warning objects are also used by ScreenEditStaff, so a change shows on
 * both pages. With two roles chosen, the filled-in count text reads '2 rol seçili'.
 */
const ScreenAddStaff = {
  create: 'OLUŞTUR',
  ...failure,
  enter: 'Giriniz',
  choose: 'Seçiniz',
  ...staffFields,
  fillAllFields,
  countryCode: 'Ülke Kodu',
  dropDownPicker: { roles: { SELECTED_ITEMS_COUNT_TEXT: '{count} rol seçili' } },
  warning: {
    phoneLength: 'Lütfen telefon numarasını 10 hane olarak giriniz.',
    phoneFormat: 'Lütfen telefon numarası alanını kontrol ediniz.',
    emailFormat: 'Lütfen email adresi alanını kontrol ediniz.',
  },
};

/**
 * The description is in two parts so that the person's name can be set between them; the part
 * after it continues the sentence grammatically.
 */
const ScreenStaffDetail = {
  edit: 'DÜZENLE',
  ...failure,
  ...staffFields,
  countryCode: 'Ülke Kodu',
  DeleteBottomSheet: {
    title: 'Personeli Sil',
    description: {
      beforeName: '',
      afterName: 'isimli personeli silmek ve kendisine tanımlı rolleri kaldırmak istediğinize emin misiniz?',
    },
    delete: 'SİL',
    cancel: 'VAZGEÇ',
  },
};

const ScreenEditStaff = {
  save: 'KAYDET',
  ...failure,
  enter: 'Giriniz',
  choose: 'Seçiniz',
  ...staffFields,
  fillAllFields,
  countryCode: 'Ülke Kodu',
  dropDownPicker: ScreenAddStaff.dropDownPicker,
  warning: ScreenAddStaff.warning,
  DeleteBottomSheet: ScreenStaffDetail.DeleteBottomSheet,
};

const ScreenStaffAddRole = {
  ...failure,
  enter: 'Giriniz',
  roleName: 'Rol Adı',
  save: 'KAYDET',
  permissions: 'Yetkiler',
  fillAllFields,
  RoleCreatedBottomSheet: {
    title: 'Yeni Rol Oluşturuldu',
    description:
      'Yeni rol başarılı bir şekilde oluşturuldu. Personelinizi seçerek rollerini düzenleyebilirsiniz.',
    staffList: 'PERSONEL LİSTESİ',
    rolesList: 'ROL LİSTESİ',
  },
};

/**
 * ScreenStaffRoleEdit uses this page's delete sheet by reference, so both ask the same question.
 */
const ScreenStaffRoleDetail = {
  ...failure,
  enter: 'Giriniz',
  roleName: 'Rol Adı',
  edit: 'DÜZENLE',
  permissions: 'Yetkiler',
  DeleteRoleBottomSheet: {
    title: 'Rolü Sil',
    description: { beforeName: '', afterName: 'isimli rolü silmek istediğinize emin misiniz?' },
    delete: 'SİL',
    cancel: 'VAZGEÇ',
  },
};

const ScreenStaffRoleEdit = {
  ...failure,
  enter: 'Giriniz',
  roleName: 'Rol Adı',
  save: 'KAYDET',
  permissions: 'Yetkiler',
  fillAllFields,
  DeleteRoleBottomSheet: ScreenStaffRoleDetail.DeleteRoleBottomSheet,
};

/**
 * The roles list has no texts of its own besides failure, so its entry is that shared object
 * itself.
 */
export const ScreenStaffManagement = {
  roles: 'ROLLER',
  ...failure,
  ScreenAddStaff,
  ScreenStaffDetail,
  ScreenEditStaff,
  ScreenStaffRoles: failure,
  ScreenStaffAddRole,
  ScreenStaffRoleDetail,
  ScreenStaffRoleEdit,
};
