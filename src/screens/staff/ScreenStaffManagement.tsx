/*
 * Shows the company's staff in a paged list and leads from there to the add, detail and roles
 * pages. Permissions decide whether the header's add button and the roles button at the bottom
 * appear. The opened pages get callbacks in their navigation parameters: with these they tell this
 * list what changed, or have it report an authorization that failed after the form had closed.
 */
import { FilledButton } from '@/components/kit/FilledButton';
import { SafeAreaView, StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { useHeaderButton } from '@/components/kit/useHeaderButton';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/loading/usePagedList';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { palette } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import { rows } from '@/core/backend/results';
import { _getEmployees, isAuthorized, type StaffUser } from '@/core/backend/staff';
import { toFiveMinuteParts } from '@/core/dates';
import { SvgIconAccountPlusLight, SvgIconAccountStarBlue } from '@/core/icons/icons';
import type { ScreenProps } from '@/core/navigation/screen';
import { PermissionStore } from '@/core/session/permissions';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import type { StaffFormParams } from './StaffForm';

/** The company's staff members. */
export function ScreenStaffManagement({ navigation }: ScreenProps) {
  const texts = useTexts((table) => table.ScreenStaffManagement);
  const title = useTexts((table) => table.routes.ScreenAddStaff);
  const sizes = useSizes(designValues);
  const { addStaffEnabled, rolesButtonEnabled } = PermissionStore.getPermissions('mainScreens');

  // Serves the list's own loading failures. The sheet below is handed to the form instead, so that
  // the two can carry different titles.
  const failure = useFailureSheet({ texts });
  // The member was saved, only the authorization failed: the title says so.
  const notAuthorized = useFailureSheet({ texts, title: texts.ScreenEditStaff.authorizedStaff });
  const staff = usePagedList((page) => rows(_getEmployees({ page })), {
    pageSize: 10,
    onFailure: failure.show,
  });

  // Opens the form for a member, or for a new one if `staffInfo` is left out. The same argument
  // picks the callback: a press on a card passes `staff.edited`, the header button passes
  // `staff.added`.
  const open = (screen: 'ScreenAddStaff' | 'ScreenStaffDetail', staffInfo?: StaffUser) => {
    const params: StaffFormParams = {
      staffInfo,
      refreshCallback: staffInfo ? staff.edited : staff.added,
      showFailure: notAuthorized.show,
    };
    navigation.navigate(screen, params);
  };
  // The second argument withholds the button from users who may not add staff.
  useHeaderButton(
    { label: title, Icon: SvgIconAccountPlusLight, onPress: () => open('ScreenAddStaff') },
    addStaffEnabled,
  );

  // The roles page gets `staff.edited`, since a changed role alters members that are already
  // listed and adds none.
  return (
    <SafeAreaView style={styles.page}>
      <PagedList
        list={staff}
        renderRow={(member) => (
          <StaffCard member={member} onPress={() => open('ScreenStaffDetail', member)} />
        )}
      />
      {rolesButtonEnabled && (
        <FilledButton
          buttonStyle={sizes.rolesButtonSize}
          buttonText={texts.roles}
          buttonTextStyle={sizes.rolesButtonTextSize}
          onPress={() => navigation.navigate('ScreenStaffRoles', { refreshCallback: staff.edited })}
        />
      )}
    </SafeAreaView>
  );
}

/**
 * One row of the list. The star appears beside the name for authorized members only, and the email
 * is cut to a single line to leave room for the creation time.
 */
function StaffCard({ member, onPress }: { member: StaffUser; onPress: () => void }) {
  const sizes = useSizes(designValues);
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.card, sizes.cardSize]} onPress={onPress}>
      <View style={styles.row}>
        <View style={styles.person}>
          <Text text={member.name} style={[styles.name, sizes.nameSize]} />
          <Text text={member.phoneNumber} style={[styles.detail, sizes.detailSize]} />
        </View>
        {isAuthorized(member) && <SvgIconAccountStarBlue />}
      </View>
      <View style={[styles.row, sizes.lastRowSize]}>
        <Text text={member.email} numberOfLines={1} style={[styles.detail, styles.email, sizes.detailSize]} />
        <Text
          text={toFiveMinuteParts(member.createdAt).dateAndTime}
          style={[styles.detail, sizes.detailSize]}
        />
      </View>
    </TouchableOpacity>
  );
}

/**
 * `useSizes` offers each entry under its `variableName`: the entry named `cardSize` is read as
 * `sizes.cardSize` above. A renamed entry therefore needs the same change where it is used. `as
 * const` keeps the names as literal types.
 */
const designValues = [
  {
    variableName: 'rolesButtonSize',
    values: {
      modelHeight: 50,
      modelMarginTop: 10,
      modelMarginBottom: 10,
      modelMarginLeft: 17,
      modelMarginRight: 17,
    },
  },
  { variableName: 'rolesButtonTextSize', values: { modelFontSize: 16 } },
  {
    variableName: 'cardSize',
    values: {
      modelMarginTop: 15,
      modelMarginLeft: 17,
      modelMarginRight: 17,
      modelPaddingTop: 12,
      modelPaddingBottom: 14,
      modelPaddingLeft: 15,
      modelPaddingRight: 15,
    },
  },
  { variableName: 'lastRowSize', values: { modelMarginTop: 7 } },
  { variableName: 'nameSize', values: { modelFontSize: 14 } },
  { variableName: 'detailSize', values: { modelFontSize: 10 } },
] as const;

/**
 * `person` and `email` may shrink because React Native children don't by default: a long name or
 * address then gives way to the star or the date beside it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.ScreenStaffManagement.background },
  card: { borderRadius: 5, backgroundColor: palette.card },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  person: { flexShrink: 1 },
  name: { fontWeight: '500', color: palette.white },
  detail: { color: palette.cardLabel },
  email: { flexShrink: 1 },
});
