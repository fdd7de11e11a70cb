/*
 * Adds, shows and edits a staff member with one form in three modes. The fields start from the
 * stored member or from blanks, live in local state, and pass a check before they become a
 * request. A success returns to the staff list; a failure keeps the page open with a sheet.
 * Loading the roles, saving and deleting share one busy state, which removes the footer button
 * meanwhile.
 */
import { useState } from 'react';
import { FieldTitle } from '@/components/fields/FieldParts';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { NotLoadedField } from '@/components/fields/LoadedDropdown';
import { MultiDropdown } from '@/components/fields/MultiDropdown';
import { PhoneField } from '@/components/fields/PhoneField';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { CurrentRecord } from '@/components/loading/CurrentRecord';
import { useLoad } from '@/components/loading/useLoad';
import { choicesOf, type Choice } from '@/components/sheets/ChoiceParts';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { palette } from '@/components/theme/palette';
import { FormButton, FormPage } from '@/components/wizard/FormPage';
import { recordOf, rows, type ServiceFailure } from '@/core/backend/results';
import {
  _addStaff,
  _deleteStaff,
  _editStaff,
  _getEmployee,
  _getRoles,
  _updateAuthorized,
  type StaffUser,
} from '@/core/backend/staff';
import type { ScreenProps } from '@/core/navigation/screen';
import { useBack } from '@/core/navigation/useBack';
import { useSend } from '@/core/navigation/useSend';
import { returnTo } from '@/core/navigation/ways';
import { PermissionStore } from '@/core/session/permissions';
import { fillIn, useTexts } from '@/texts/texts';
import {
  languages,
  rolesLeft,
  staffCreateBody,
  staffEditBody,
  staffFault,
  staffInfo as formOf,
  timeZones,
} from './staffInfo';
import { useDeleteButton } from './useDeleteButton';

/**
 * Shared by all three pages: the detail page passes both callbacks on to the edit page, where they
 * still belong to the staff list.
 */
export type StaffFormParams = {
  /** The member; none for a new one. */
  staffInfo?: StaffUser;
  refreshCallback: () => void;
  /** Reports a failed authorization on the staff list, as this page is closed by then. */
  showFailure: () => void;
};

type Screen = ScreenProps<StaffFormParams>;
/**
 * `mode` decides what can be typed, `stored` which request a save sends.
 */
type Props = Screen & { mode: 'add' | 'show' | 'edit'; stored?: StaffUser };

export const ScreenAddStaff = (screen: Screen) => <StaffForm {...screen} mode="add" />;
// While this page opens, a slow phone still takes a press on another row, and the page gets that row's member. Without
// the key it would go on showing the first one, but edit and delete the other.
export function ScreenStaffDetail(screen: Screen) {
  const { staffInfo } = screen.route.params;
  return <StaffForm key={staffInfo?.id} {...screen} mode="show" stored={staffInfo} />;
}
/**
 * The member in the parameters only supplies the id; the form gets the record that `_getEmployee`
 * loads. The `!` relies on the detail page passing its member along.
 */
export const ScreenEditStaff = (screen: Screen) => (
  <CurrentRecord
    id={screen.route.params.staffInfo!.id}
    load={_getEmployee}
    reloadList={screen.route.params.refreshCallback}
  >
    {(member) => <StaffForm {...screen} mode="edit" stored={member} />}
  </CurrentRecord>
);

function StaffForm({ mode, stored, navigation, route }: Props) {
  const { refreshCallback, showFailure } = route.params;
  // The field labels come from the edit page's group in every mode. The other two groups only
  // supply the text of their footer button.
  const {
    ScreenAddStaff: adding,
    ScreenStaffDetail: showing,
    ScreenEditStaff: texts,
  } = useTexts((table) => table.ScreenStaffManagement);
  const { editStaffEnabled, deleteStaffEnabled } = PermissionStore.getPermissions('mainScreens');
  const fixed = mode === 'show';

  const initial = formOf(stored);
  // `useState` takes only the first render's value, so another member needs a new instance of the
  // form, not just new props.
  const [typed, setTyped] = useState(initial);
  // Merges into the latest state instead of the rendered one, so that two quick changes don't undo
  // each other.
  const change = (changes: Partial<typeof typed>) => setTyped((now) => ({ ...now, ...changes }));
  const failure = useFailureSheet({ texts });

  const roles = useLoad(
    async () => {
      const found = await rows(_getRoles());
      // A missing result is handed on as it is. An empty array is truthy and becomes an empty list
      // of choices.
      return found && choicesOf(found);
    },
    { onFailure: () => failure.show() },
  );
  // Fields, checks and requests read `form`, not `typed`, so a deleted role is neither shown nor
  // sent. While the roles load, `roles.data` is no help yet and the chosen roles stay.
  const form = { ...typed, roles: rolesLeft(typed.roles, roles.data) };

  /** The failure of the last attempt without a reply, which may have been stored. */
  const [lost, setLost] = useState<ServiceFailure>();
  // Refreshes the list even when the outcome is unknown: it also serves the failure sheet and the
  // back button after a lost reply.
  const backToList = () => {
    refreshCallback();
    returnTo('ScreenStaffManagement');
  };

  const save = useSend(async () => {
    const result = await (stored
      ? _editStaff(staffEditBody(form, stored), stored.id)
      : _addStaff(staffCreateBody(form)));
    // The current result is looked at before `lost`, as `setLost` only shows in a later render.
    // Example: a first creation gets no reply and a second is refused. The second has no
    // 'creation' mark, so `find` returns the first, and the sheet still treats the member as
    // possibly stored.
    if (result.status === 'failed') {
      if (result.unanswered) setLost(result);
      // After a lost reply, a refusal may mean that the member exists.
      const unsure = [result, lost].find((attempt) => attempt?.unanswered === 'creation');
      failure.showNow(unsure, backToList);
      return;
    }
    // Authorization is a request of its own that needs the member's id, so it can only follow a
    // successful save.
    if (form.authorized === 'yes') {
      // A new member's id comes from the reply. If there is none, no request is sent and the
      // authorization counts as failed.
      const id = stored?.id ?? recordOf(result)?.id;
      const authorized = id && (await _updateAuthorized(id)).status === 'succeed';
      if (!authorized) showFailure();
    }
    backToList();
  });

  // The fault is the key of its text: 'emailFormat' reads `texts.warning.emailFormat`, while
  // 'fillAllFields' lies outside `warning`.
  const checkAndSave = () => {
    const fault = staffFault(form, !stored);
    if (fault) failure.warn(fault === 'fillAllFields' ? texts.fillAllFields : texts.warning[fault]);
    else save.run();
  };

  // Kept apart from `busy`, because the delete hook needs it before it can return its own state.
  // Roles that failed to load don't count as waiting.
  const waiting = roles.state === 'loading' || save.busy;
  const deletion = useDeleteButton({
    shown: Boolean(stored) && deleteStaffEnabled && !waiting,
    texts: texts.DeleteBottomSheet,
    name: stored?.name,
    // `shown` requires a stored member, so the `!` holds when the button can be pressed.
    send: () => _deleteStaff(stored!.id),
    onDeleted: () => returnTo('ScreenStaffManagement'),
    refreshCallback,
    refusal: texts.operationNotPerformed,
  });
  const busy = waiting || deletion.busy;
  // After a lost reply, the page beneath may show the member as it was before.
  useBack(backToList, !!lost && !busy);

  // Without the permission to edit, the `show` entry is false and the page has no footer button.
  const button = {
    add: { text: adding.create, onPress: checkAndSave },
    show: editStaffEnabled && {
      text: showing.edit,
      onPress: () =>
        navigation.navigate('ScreenEditStaff', { staffInfo: stored, refreshCallback, showFailure }),
    },
    edit: { text: texts.save, onPress: checkAndSave },
  }[mode];

  const placeholders = fixed ? undefined : texts;
  const { length: count } = form.roles;

  // The email is editable for a new member only, as the edit request doesn't contain it. The roles
  // appear as a retry field after a failed load, as chips when reading, and otherwise as a
  // dropdown.
  return (
    <FormPage reading={fixed} busy={busy} footer={!busy && button && <FormButton {...button} />}>
      <LabelledInput
        title={texts.nameSurname}
        placeholder={placeholders?.enter}
        editable={!fixed}
        value={form.name}
        onChangeText={(name) => change({ name })}
      />
      <LabelledInput
        title={texts.emailAddress}
        placeholder={placeholders?.enter}
        editable={mode === 'add'}
        autoCapitalize="none"
        keyboardType="email-address"
        value={form.email}
        onChangeText={(email) => change({ email })}
      />
      <PhoneField
        texts={texts}
        disabled={fixed}
        value={form}
        storedCode={initial.phoneCode}
        onChange={change}
      />
      <LabelledDropdown
        title={texts.timeZone}
        placeholder={placeholders?.choose}
        disabled={fixed}
        choices={timeZones(stored?.timezone)}
        value={form.timezone}
        onChoose={(timezone) => change({ timezone })}
      />
      <LabelledDropdown
        title={texts.language}
        placeholder={placeholders?.choose}
        disabled={fixed}
        choices={languages(stored?.language)}
        value={form.language}
        onChoose={(language) => change({ language })}
      />
      <LabelledDropdown
        title={texts.authorizedStaff}
        placeholder={placeholders?.choose}
        disabled={fixed}
        choices={(['yes', 'no'] as const).map((value) => ({ value, label: texts[value] }))}
        value={form.authorized || undefined}
        onChoose={(authorized) => change({ authorized })}
      />
      {roles.state === 'failed' ? (
        <NotLoadedField title={texts.roles} load={roles} />
      ) : fixed ? (
        <Chips
          title={texts.roles}
          chips={roles.data?.filter(({ value }) => form.roles.some((role) => role.value === value))}
        />
      ) : (
        <MultiDropdown
          title={texts.roles}
          placeholder={texts.choose}
          text={count > 0 ? fillIn(texts.dropDownPicker.roles.SELECTED_ITEMS_COUNT_TEXT, count) : undefined}
          okay={texts.okay}
          all={roles.data ?? []}
          chosen={form.roles}
          onChoose={(chosen) => change({ roles: chosen })}
        />
      )}
    </FormPage>
  );
}

/**
 * `chips` is undefined until the roles have loaded; the title then stands alone.
 */
const Chips = ({ title, chips }: { title: string; chips?: Choice[] }) => (
  <>
    <FieldTitle text={title} />
    <View style={styles.chips}>
      {chips?.map(({ value, label }) => (
        <Text key={value} text={label} style={styles.chip} />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 5,
    borderColor: palette.white,
    fontSize: 14,
    color: palette.white,
  },
});
