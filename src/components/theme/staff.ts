/*
 * Colours for the staff, role, account and chatbot screens, one section for each. `ColorTheme`
 * spreads them last, so a key that also stood in another area's file would take its value from
 * here.
 */
import {
  darkInputArea,
  destructive,
  page,
  palette,
  permissionSwitch,
  primary,
  secondary,
  sheet,
  withAlpha,
} from './palette';

/**
 * The three sections that add, show or edit a role start from this. `permissionSwitch` comes
 * second and wins where both have the same key.
 */
const rolePage = { ...page, ...permissionSwitch };

/**
 * Shared by the sheets that delete a staff member and a role.
 */
const deleteSheet = { ...sheet, deleteButton: destructive, cancelButton: secondary };

/**
 * Some sections are `page` itself, not a copy. To give such a screen a key of its own, spread
 * `page` into a new object.
 */
export const staff = {
  ScreenStaffManagement: { ...page, rolesButton: primary, components: { inputArea: darkInputArea } },
  ScreenAddStaff: { ...page, createButton: primary },
  ScreenStaffDetail: { ...page, components: { DeleteBottomSheet: deleteSheet } },
  ScreenEditStaff: { ...page, saveButton: primary },
  ScreenStaffRoles: page,
  ScreenStaffAddRole: {
    ...rolePage,
    addRoleButton: primary,
    components: {
      RoleCreatedBottomSheet: { ...sheet, staffListButton: primary, rolesListButton: secondary },
    },
  },
  ScreenStaffRoleDetail: {
    ...rolePage,
    editButton: primary,
    components: { DeleteRoleBottomSheet: deleteSheet },
  },
  ScreenStaffRoleEdit: { ...rolePage, saveButton: primary },
  ScreenAccountInfo: { ...page, tryAgainDescription: withAlpha(palette.white, 50) },
  ScreenAccountSettings: { ...page, fieldBorder: palette.line },
  ScreenChangePassword: page,
  ScreenChatbot: { ...page, backgroundShadowColor: palette.assistant },
  ScreenChatbotChat: {
    ...page,
    clientMessageBackground: palette.assistant,
    textInputBackground: palette.card,
    textInputContainerBackground: palette.page,
    sendButtonBackground: palette.assistant,
    messageLoadingColor: palette.accent,
    pageLoadingColor: palette.page,
    microphoneNotRecordingColor: palette.page,
    microphoneNotRecordingBackground: palette.white,
    microphoneRecordingColor: palette.white,
    microphoneRecordingBackground: 'red',
  },
};
