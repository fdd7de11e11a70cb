/*
 * Lists the staff roles page by page and opens the role form for a new role or a pressed one. A
 * change made in that form concerns two lists, this one and the staff list that led here, so the
 * callback given to the form informs both.
 */
import { SafeAreaView, StyleSheet, Text, TouchableOpacity } from '@/components/kit/kit';
import { useHeaderButton } from '@/components/kit/useHeaderButton';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/loading/usePagedList';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { palette } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import { rows } from '@/core/backend/results';
import { _getStaffRoles, type StaffRole } from '@/core/backend/staff';
import { SvgIconAddCircleLight } from '@/core/icons/icons';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import type { RoleFormParams } from './RoleForm';

/** Reloads the staff list, which contains the members' roles. */
type Params = { refreshCallback?: () => void };

/** The roles that the company gives its staff. */
export function ScreenStaffRoles({ navigation, route }: ScreenProps<Params>) {
  const texts = useTexts((table) => table.ScreenStaffManagement.ScreenStaffRoles);
  const title = useTexts((table) => table.routes.ScreenStaffAddRole);
  const sizes = useSizes(designValues);

  const failure = useFailureSheet({ texts });
  const roles = usePagedList((page) => rows(_getStaffRoles(page)), { pageSize: 10, onFailure: failure.show });

  // Without `roleInfo` the form is for a new role. The same argument later decides which list
  // callback runs.
  const open = (screen: 'ScreenStaffAddRole' | 'ScreenStaffRoleDetail', roleInfo?: StaffRole) => {
    // Wraps both updates in one function, so the form needs no knowledge of the staff list. After
    // an edit it runs `roles.edited`, after a new role `roles.added`, and then the staff list's
    // callback.
    const refreshCallback = () => {
      if (roleInfo) roles.edited();
      else roles.added();
      // The callback is optional in `Params`; without it only the roles are updated.
      route.params.refreshCallback?.();
    };
    const params: RoleFormParams = { roleInfo, refreshCallback };
    navigation.navigate(screen, params);
  };
  useHeaderButton({ label: title, Icon: SvgIconAddCircleLight, onPress: () => open('ScreenStaffAddRole') });

  return (
    <SafeAreaView style={styles.page}>
      <PagedList
        list={roles}
        renderRow={(role) => (
          <TouchableOpacity
            accessibilityRole="button"
            style={[styles.card, sizes.roleCardSize]}
            onPress={() => open('ScreenStaffRoleDetail', role)}
          >
            <Text text={role.name} style={[styles.name, sizes.roleNameSize]} />
          </TouchableOpacity>
        )}
      />
    </SafeAreaView>
  );
}

/**
 * Each `variableName` is the key under which `sizes` offers the entry, such as
 * `sizes.roleCardSize`, so both have to be renamed together.
 */
const designValues = [
  {
    variableName: 'roleCardSize',
    values: {
      modelMarginTop: 15,
      modelMarginLeft: 20,
      modelMarginRight: 20,
      modelPaddingTop: 24,
      modelPaddingBottom: 24,
      modelPaddingLeft: 15,
      modelPaddingRight: 15,
    },
  },
  { variableName: 'roleNameSize', values: { modelFontSize: 14 } },
] as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.ScreenStaffRoles.background },
  card: { borderRadius: 5, backgroundColor: palette.card },
  name: { fontWeight: '500', color: palette.white },
});
