/*
 * Provides the English wording for managing staff members and their roles. The add, detail and
 * edit screens share one set of field labels, and the edit screens borrow whole nested objects
 * from the screens declared before them. One exported object collects the screens and must fit the
 * type of the Turkish table.
 */
import { failure, fillAllFields } from '@/texts/en/common';
import type * as turkish from '@/texts/tr/staff';

const staffFields = {
  nameSurname: 'Full Name',
  emailAddress: 'Email Address',
  phoneNumber: 'Phone Number',
  timeZone: 'Time Zone',
  language: 'Language',
  authorizedStaff: 'Authorized Staff',
  roles: 'Roles',
  yes: 'Yes',
  no: 'No',
};

/**
 * The {count} mark stands for the number of chosen roles: with 2 chosen, the filled-in text reads
 * "2 selected".
 */
const ScreenAddStaff = {
  create: 'CREATE',
  ...failure,
  enter: 'Enter',
  choose: 'Choose',
  ...staffFields,
  fillAllFields,
  countryCode: 'Code',
  dropDownPicker: { roles: { SELECTED_ITEMS_COUNT_TEXT: '{count} selected' } },
  warning: {
    phoneLength: 'Please enter the phone number as 10 digits.',
    phoneFormat: 'Please check the phone number field.',
    emailFormat: 'Please check the email address field.',
  },
};

/**
 * The question is cut in two so that the name can be placed between beforeName and afterName.
 * Neither part has a space at the join, so the code that joins them has to add it.
 */
const ScreenStaffDetail = {
  edit: 'EDIT',
  ...failure,
  ...staffFields,
  countryCode: 'Code',
  DeleteBottomSheet: {
    title: 'Delete Staff Member',
    description: { beforeName: 'Are you sure you want to delete', afterName: 'and remove their roles?' },
    delete: 'DELETE',
    cancel: 'CANCEL',
  },
};

/**
 * The last three entries are the very objects of the add and detail screens, so both of those must
 * be declared above this one, and an edit there changes this screen too.
 */
const ScreenEditStaff = {
  save: 'SAVE',
  ...failure,
  enter: 'Enter',
  choose: 'Choose',
  ...staffFields,
  fillAllFields,
  countryCode: 'Code',
  dropDownPicker: ScreenAddStaff.dropDownPicker,
  warning: ScreenAddStaff.warning,
  DeleteBottomSheet: ScreenStaffDetail.DeleteBottomSheet,
};

const ScreenStaffAddRole = {
  ...failure,
  enter: 'Enter',
  roleName: 'Role Name',
  save: 'SAVE',
  permissions: 'Permissions',
  fillAllFields,
  RoleCreatedBottomSheet: {
    title: 'New Role Created',
    description: 'The new role was created successfully. You can choose a staff member to edit their roles.',
    staffList: 'STAFF LIST',
    rolesList: 'ROLE LIST',
  },
};

const ScreenStaffRoleDetail = {
  ...failure,
  enter: 'Enter',
  roleName: 'Role Name',
  edit: 'EDIT',
  permissions: 'Permissions',
  DeleteRoleBottomSheet: {
    title: 'Delete Role',
    description: { beforeName: 'The role', afterName: 'will be deleted, are you sure?' },
    delete: 'DELETE',
    cancel: 'CANCEL',
  },
};

const ScreenStaffRoleEdit = {
  ...failure,
  enter: 'Enter',
  roleName: 'Role Name',
  save: 'SAVE',
  permissions: 'Permissions',
  fillAllFields,
  DeleteRoleBottomSheet: ScreenStaffRoleDetail.DeleteRoleBottomSheet,
};

/**
 * ScreenStaffRoles has no texts of its own and is the failure object itself; giving it a label
 * means spreading failure into a new object.
 */
export const ScreenStaffManagement: typeof turkish.ScreenStaffManagement = {
  roles: 'ROLES',
  ...failure,
  ScreenAddStaff,
  ScreenStaffDetail,
  ScreenEditStaff,
  ScreenStaffRoles: failure,
  ScreenStaffAddRole,
  ScreenStaffRoleDetail,
  ScreenStaffRoleEdit,
};
