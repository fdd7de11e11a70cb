import {
  ScreenAccountInfo,
  ScreenAccountSettings,
  ScreenChangePassword,
  ScreenForgetPassword,
  ScreenIlluminationText,
  ScreenLogin,
} from '@/texts/en/account';
import { iconLabels, loadFailure } from '@/texts/en/controls';
import { ScreenCustomers } from '@/texts/en/customers';
import { ScreenFinance, ScreenMain, ScreenNotifications } from '@/texts/en/main';
import { customerStack, routes, swipeButton, tabNavigator, technicServiceStack } from '@/texts/en/navigation';
import { ScreenTechnicService } from '@/texts/en/service';
import { ScreenSignals } from '@/texts/en/signals';
import { ScreenStaffManagement } from '@/texts/en/staff';

export const en = {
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
