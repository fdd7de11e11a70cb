import {
  ScreenAccountInfo,
  ScreenAccountSettings,
  ScreenChangePassword,
  ScreenForgetPassword,
  ScreenIlluminationText,
  ScreenLogin,
} from '@/texts/tr/account';
import { iconLabels, loadFailure } from '@/texts/tr/controls';
import { ScreenCustomers } from '@/texts/tr/customers';
import { ScreenFinance, ScreenMain, ScreenNotifications } from '@/texts/tr/main';
import { customerStack, routes, swipeButton, tabNavigator, technicServiceStack } from '@/texts/tr/navigation';
import { ScreenTechnicService } from '@/texts/tr/service';
import { ScreenSignals } from '@/texts/tr/signals';
import { ScreenStaffManagement } from '@/texts/tr/staff';

export const tr = {
  tabNavigator,
  customerStack,
  technicServiceStack,
  routes,
  swipeButton,
  ScreenLogin,
  ScreenForgetPassword,
  ScreenMain,
  ScreenChangePassword,
  ScreenCustomers,
  ScreenTechnicService,
  ScreenSignals,
  ScreenFinance,
  ScreenAccountInfo,
  ScreenNotifications,
  ScreenStaffManagement,
  ScreenAccountSettings,
  ScreenIlluminationText,
  iconLabels,
  loadFailure,
};
