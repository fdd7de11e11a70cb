/*
 * One form adds, shows and edits a role, depending on `mode`. It holds the role's name and the
 * codes of its granted permissions, and draws a switch for each permission it loads.
 * `checkAndSave` validates the input and `save` sends it: an edit then returns to the list, while
 * a new role empties the form and opens a sheet with ways to go on. Deletion runs through
 * `useDeleteButton`. While something is loading or being sent, the footer button is hidden.
 */
import { useState } from 'react';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { NotLoadedField } from '@/components/fields/LoadedDropdown';
import { StyleSheet, Switch, Text, View } from '@/components/kit/kit';
import { CurrentRecord } from '@/components/loading/CurrentRecord';
import { useLoad } from '@/components/loading/useLoad';
import { AlertBottomSheet } from '@/components/sheets/AlertBottomSheet';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { palette, permissionSwitch } from '@/components/theme/palette';
import { FormButton, FormPage } from '@/components/wizard/FormPage';
import { rows } from '@/core/backend/results';
import {
  _addRole,
  _deleteRole,
  _editRole,
  _getPermissions,
  _getStaffRole,
  type RolePermission,
  type StaffRole,
} from '@/core/backend/staff';
import type { ScreenProps } from '@/core/navigation/screen';
import { useBack } from '@/core/navigation/useBack';
import { useSend } from '@/core/navigation/useSend';
import { returnTo } from '@/core/navigation/ways';
import { PermissionStore } from '@/core/session/permissions';
import { useSizes } from '@/core/sizes/sizes';
import { deviceLanguage, useTexts } from '@/texts/texts';
import { useDeleteButton } from './useDeleteButton';

export type RoleFormParams = {
  /** The role; none for a new one. */
  roleInfo?: StaffRole;
  /**
   * Called once a role was stored, or may have been. It travels on to the edit screen, so that the
   * list can be refreshed from there too.
   */
  refreshCallback: () => void;
};

type Screen = ScreenProps<RoleFormParams>;
/**
 * `stored` is the role being worked on and is absent for a new one. The form tests it, not `mode`,
 * to choose between editing and creating.
 */
type Props = Screen & { mode: 'add' | 'show' | 'edit'; stored?: StaffRole };

export const ScreenStaffAddRole = (screen: Screen) => <RoleForm {...screen} mode="add" />;
// The key has the same reason as that of `ScreenStaffDetail`.
export function ScreenStaffRoleDetail(screen: Screen) {
  // The form copies the role into its state only on mounting, so a different id has to create a
  // new form.
  const { roleInfo } = screen.route.params;
  return <RoleForm key={roleInfo?.id} {...screen} mode="show" stored={roleInfo} />;
}
/**
 * The route's role supplies only the id here; the fields start from the role that `CurrentRecord`
 * passes in. The params type makes `roleInfo` optional, but this screen must be given one.
 */
export const ScreenStaffRoleEdit = (screen: Screen) => (
  <CurrentRecord
    id={screen.route.params.roleInfo!.id}
    load={_getStaffRole}
    reloadList={screen.route.params.refreshCallback}
  >
    {(role) => <RoleForm {...screen} mode="edit" stored={role} />}
  </CurrentRecord>
);

function RoleForm({ mode, stored, navigation, route }: Props) {
  const { refreshCallback } = route.params;
  // `texts`, taken from the edit screen, also serves for the labels and messages that all three
  // modes share.
  const {
    ScreenStaffAddRole: adding,
    ScreenStaffRoleDetail: showing,
    ScreenStaffRoleEdit: texts,
  } = useTexts((table) => table.ScreenStaffManagement);
  // Decides whether the sheet after a creation offers the way to the staff list.
  const { showStaffEnabled } = PermissionStore.getPermissions('mainScreens');
  const sizes = useSizes(designValues);
  const fixed = mode === 'show';

  const [name, setName] = useState(stored?.name ?? '');
  // The codes of the granted permissions, in their stored order. A stored code may have no switch, and is kept.
  const [chosen, setChosen] = useState(stored?.permissons ?? []);
  const failure = useFailureSheet({ texts });
  const created = useSheet(AlertBottomSheet);

  // A failed load opens the sheet, and the page shows a field in place of the permissions title.
  const permissions = useLoad(() => rows(_getPermissions()), { onFailure: () => failure.show() });

  // Set when a save got no answer: the role may then have been stored although no confirmation
  // arrived. From then on, going back leads through `backToList`, so the list is refreshed.
  const [mayBeStored, setMayBeStored] = useState(false);
  const backToList = () => {
    refreshCallback();
    returnTo('ScreenStaffRoles');
  };

  // Without an accept text, only the button to the roles list is given a caption. The refresh is
  // not repeated in these handlers, since `save` does it before opening the sheet.
  const showCreated = () => {
    const { title, description, staffList, rolesList } = adding.RoleCreatedBottomSheet;
    created.show({
      title,
      description,
      acceptButtonText: showStaffEnabled ? staffList : undefined,
      acceptCloses: true,
      acceptHandler: () => returnTo('ScreenStaffManagement'),
      cancelButtonText: rolesList,
      cancelButtonHandler: () => returnTo('ScreenStaffRoles'),
    });
  };

  // An existing role is edited under its id, and otherwise a new one is added. Both send the
  // complete list of codes, not only the changes.
  const save = useSend(async () => {
    const body = { name, permissons: chosen };
    const result = await (stored ? _editRole(body, stored.id) : _addRole(body));
    if (result.status === 'failed') {
      // Any unanswered request counts here, whether it was an edit or a creation.
      if (result.unanswered) setMayBeStored(true);
      // Only an unanswered creation passes its result to the sheet; other failures pass undefined.
      // The form keeps its contents in each case, so the user can try again.
      failure.showNow(result.unanswered === 'creation' ? result : undefined, backToList);
      return;
    }
    // An edit ends here: it needs neither the sheet nor an emptied form.
    if (stored) {
      backToList();
      return;
    }
    // The user may close the sheet and press again: a form still filled in would create a second role.
    setName('');
    // With both fields empty, the next press ends at the warning in `checkAndSave`.
    setChosen([]);
    refreshCallback();
    showCreated();
  });

  // A name made only of blanks counts as missing. An existing role may be saved with no
  // permissions at all.
  const checkAndSave = () => {
    // Only a new role must grant a permission.
    if (name.trim() && (stored || chosen.length > 0)) save.run();
    else failure.warn(texts.fillAllFields);
  };

  // Kept apart from `busy` because `useDeleteButton` needs it as input before it can report its
  // own state. The order is therefore `waiting`, then `deletion`, then `busy`.
  const waiting = permissions.state === 'loading' || save.busy;
  // Offered only for a stored role and never during a load or save, which is also why `send` can
  // rely on `stored`.
  const deletion = useDeleteButton({
    shown: Boolean(stored) && !waiting,
    texts: texts.DeleteRoleBottomSheet,
    name: stored?.name,
    send: () => _deleteRole(stored!.id),
    onDeleted: () => returnTo('ScreenStaffRoles'),
    refreshCallback,
    refusal: texts.operationNotPerformed,
  });
  // Includes a running deletion, so neither the footer button nor the special way back is active
  // during one.
  const busy = waiting || deletion.busy;
  // After a lost reply, the page beneath may show the role as it was before.
  useBack(backToList, mayBeStored && !busy);

  // All three variants are built on each render, and `mode` picks one. Adding and editing share
  // the same handler and differ only in the text.
  const button = {
    add: { text: adding.save, onPress: checkAndSave },
    show: {
      text: showing.edit,
      // Hands over the role and the list's refresh function, both of which the edit screen needs.
      onPress: () => navigation.navigate('ScreenStaffRoleEdit', { roleInfo: stored, refreshCallback }),
    },
    edit: { text: texts.save, onPress: checkAndSave },
  }[mode];

  // Works on the latest state and not on the rendered one, so two quick presses both count.
  // Switching "A" off in ["A", "B"] leaves ["B"]; switching it on again gives ["B", "A"]. Codes
  // without a switch pass through untouched.
  const toggle = (code: string) =>
    setChosen((now) => (now.includes(code) ? now.filter((other) => other !== code) : [...now, code]));

  // A permission is matched to the role by its `type`, while its `id` is only the list key. In
  // show mode no toggle handler is passed, which makes the switches read-only.
  return (
    <FormPage reading={fixed} busy={busy} footer={!busy && <FormButton {...button} />}>
      <LabelledInput
        title={texts.roleName}
        placeholder={texts.enter}
        editable={!fixed}
        value={name}
        onChangeText={setName}
      />
      <View style={[styles.rule, sizes.ruleSize]} />
      {permissions.state === 'failed' ? (
        <NotLoadedField title={texts.permissions} load={permissions} />
      ) : (
        <Text text={texts.permissions} style={[styles.title, sizes.titleSize]} />
      )}
      {permissions.data?.map((permission) => (
        <PermissionCard
          key={permission.id}
          permission={permission}
          on={chosen.includes(permission.type)}
          onToggle={fixed ? undefined : () => toggle(permission.type)}
        />
      ))}
    </FormPage>
  );
}

type CardProps = {
  permission: RolePermission;
  on: boolean;
  /** Without it the switch is read-only. */
  onToggle?: () => void;
};

/**
 * Shows one permission with its switch. The card keeps no state: `on` comes from the form's list
 * of codes, and a press only calls `onToggle`.
 */
function PermissionCard({ permission, on, onToggle }: CardProps) {
  const sizes = useSizes(designValues);
  // Undefined if the permission has no name in the device's language. The switch uses the same
  // text as its accessibility label, since it has no caption of its own.
  const name = permission.name?.[deviceLanguage];
  return (
    <View style={[styles.card, sizes.permissionCardSize]}>
      <View style={styles.cardText}>
        <Text text={name} style={[styles.name, sizes.permissionCardNameSize]} />
        <Text
          text={permission.description?.[deviceLanguage]}
          style={[styles.description, sizes.permissionCardDescriptionSize]}
        />
      </View>
      <Switch
        accessibilityLabel={name}
        value={on}
        onValueChange={onToggle}
        disabled={!onToggle}
        {...thumbColors}
        trackColor={trackColor}
        ios_backgroundColor={trackColor.false}
        style={styles.switch}
      />
    </View>
  );
}

const designValues = [
  { variableName: 'ruleSize', values: { modelMarginTop: 20, modelMarginBottom: 20 } },
  { variableName: 'titleSize', values: { modelFontSize: 18 } },
  { variableName: 'permissionCardSize', values: { modelMarginTop: 20 } },
  { variableName: 'permissionCardNameSize', values: { modelFontSize: 16, modelMarginRight: 10 } },
  {
    variableName: 'permissionCardDescriptionSize',
    values: { modelFontSize: 12, modelMarginRight: 10, modelMarginTop: 4 },
  },
] as const;

/**
 * The `false` and `true` members are the colours for off and on. The off colour also goes to
 * `ios_backgroundColor`, because iOS shows that background behind a switch that is off.
 */
const { thumbColor, trackColor } = permissionSwitch;
// In the browser the thumb of an active switch has a property of its own.
const thumbColors = { thumbColor: thumbColor.false, activeThumbColor: thumbColor.true };

/**
 * The text takes the free width of the card, which keeps the switches lined up at the right edge.
 */
const styles = StyleSheet.create({
  rule: { borderTopWidth: 1, borderColor: palette.line },
  title: { fontWeight: '600', color: palette.white },
  card: { flexDirection: 'row', alignItems: 'center' },
  cardText: { flex: 1 },
  name: { fontWeight: '500', color: palette.white },
  description: { fontWeight: '500', color: palette.track },
  switch: { transform: [{ scale: 0.7 }] },
});
