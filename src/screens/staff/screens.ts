/*
 * Gives each staff page's route name a function that returns its component. A component is looked
 * up only when its function is called, although the static imports load the modules at once.
 */
import { ScreenStaffAddRole, ScreenStaffRoleDetail, ScreenStaffRoleEdit } from './RoleForm';
import { ScreenStaffManagement } from './ScreenStaffManagement';
import { ScreenStaffRoles } from './ScreenStaffRoles';
import { ScreenAddStaff, ScreenEditStaff, ScreenStaffDetail } from './StaffForm';

export const StaffManagementScreens = {
  ScreenStaffManagement: () => ScreenStaffManagement,
  ScreenAddStaff: () => ScreenAddStaff,
  ScreenStaffDetail: () => ScreenStaffDetail,
  ScreenEditStaff: () => ScreenEditStaff,
  ScreenStaffRoles: () => ScreenStaffRoles,
  ScreenStaffAddRole: () => ScreenStaffAddRole,
  ScreenStaffRoleDetail: () => ScreenStaffRoleDetail,
  ScreenStaffRoleEdit: () => ScreenStaffRoleEdit,
};
