/*
 * Joins the Turkish texts of all sections into one object, with one property for each section or
 * shared group of texts. Each property is a getter that reads its import only when asked, so
 * creating the object reads none of them. Copying the object with a spread, or listing its values,
 * runs every getter at once and undoes that.
 */
import {
  ScreenAccountInfo,
  ScreenAccountSettings,
  ScreenChangePassword,
  ScreenForgetPassword,
  ScreenIlluminationText,
  ScreenLogin,
} from '@/texts/tr/account';
import {
  failure,
  iconLabels,
  loadFailure,
  lostReply,
  missingSetting,
  nothingToChoose,
  screenFailure,
} from '@/texts/tr/controls';
import { ScreenCustomers } from '@/texts/tr/customers';
import { ScreenFinance, ScreenMain, ScreenNotifications } from '@/texts/tr/main';
import { customerStack, routes, swipeButton, tabNavigator, technicServiceStack } from '@/texts/tr/navigation';
import { ScreenTechnicService } from '@/texts/tr/service';
import { ScreenSignals } from '@/texts/tr/signals';
import { ScreenStaffManagement } from '@/texts/tr/staff';

/** Getters, so that the file of a section loads when the section is first used. */
export const tr = {
  // There are getters but no setters, so assigning to a section throws a TypeError in module code.
  // The property's type follows from the returned object.
  get tabNavigator() {
    return tabNavigator;
  },
  get customerStack() {
    return customerStack;
  },
  get technicServiceStack() {
    return technicServiceStack;
  },
  get routes() {
    return routes;
  },
  get swipeButton() {
    return swipeButton;
  },
  get ScreenLogin() {
    return ScreenLogin;
  },
  get ScreenForgetPassword() {
    return ScreenForgetPassword;
  },
  get ScreenMain() {
    return ScreenMain;
  },
  get ScreenChangePassword() {
    return ScreenChangePassword;
  },
  get ScreenCustomers() {
    return ScreenCustomers;
  },
  // The pages below this section have no getter here; they are reached through the returned
  // object, for example ScreenTechnicService.ScreenTechnicServicePlan.
  get ScreenTechnicService() {
    return ScreenTechnicService;
  },
  get ScreenSignals() {
    return ScreenSignals;
  },
  get ScreenFinance() {
    return ScreenFinance;
  },
  get ScreenAccountInfo() {
    return ScreenAccountInfo;
  },
  get ScreenNotifications() {
    return ScreenNotifications;
  },
  get ScreenStaffManagement() {
    return ScreenStaffManagement;
  },
  get ScreenAccountSettings() {
    return ScreenAccountSettings;
  },
  get ScreenIlluminationText() {
    return ScreenIlluminationText;
  },
  // From here on come shared texts from the controls file instead of screens.
  get iconLabels() {
    return iconLabels;
  },
  get loadFailure() {
    return loadFailure;
  },
  get failure() {
    return failure;
  },
  get lostReply() {
    return lostReply;
  },
  get missingSetting() {
    return missingSetting;
  },
  get nothingToChoose() {
    return nothingToChoose;
  },
  get screenFailure() {
    return screenFailure;
  },
};
