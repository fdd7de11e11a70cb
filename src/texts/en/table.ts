/*
 * Builds the English text table that joins the sections into one object with a property for each.
 * Every property is a getter that returns an imported constant, so a read such as en.ScreenLogin
 * gives the same object each time. With no setters, the entries cannot be assigned from outside.
 */
import {
  ScreenAccountInfo,
  ScreenAccountSettings,
  ScreenChangePassword,
  ScreenForgetPassword,
  ScreenIlluminationText,
  ScreenLogin,
} from '@/texts/en/account';
import {
  failure,
  iconLabels,
  loadFailure,
  lostReply,
  missingSetting,
  nothingToChoose,
  screenFailure,
} from '@/texts/en/controls';
import { ScreenCustomers } from '@/texts/en/customers';
import { ScreenFinance, ScreenMain, ScreenNotifications } from '@/texts/en/main';
import { customerStack, routes, swipeButton, tabNavigator, technicServiceStack } from '@/texts/en/navigation';
import { ScreenTechnicService } from '@/texts/en/service';
import { ScreenSignals } from '@/texts/en/signals';
import { ScreenStaffManagement } from '@/texts/en/staff';

/** Getters, so that the file of a section loads when the section is first used. */
export const en = {
  // The delay depends on a build that loads an import where its name is read. A getter keeps that
  // read inside its own body; a plain property would read the import while the table is being
  // built. Spreading or serialising the table runs all the getters and so loads every section.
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
  get iconLabels() {
    return iconLabels;
  },
  get loadFailure() {
    return loadFailure;
  },
  // This failure comes from the controls file, whereas the premises, service and staff texts
  // import theirs from the common file.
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
