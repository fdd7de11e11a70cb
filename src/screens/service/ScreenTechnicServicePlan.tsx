/*
 * Shows when a ticket's visit takes place and who makes it, and lets the user plan, complete or
 * cancel it as far as status and permissions allow. The fields start from the stored plan, and the
 * user's picks are laid over it from the `draft` state. The continue button runs `goOn`, which
 * checks the fields and passes the result to `usePlanActions`; that hook also holds the busy state
 * which hides the page.
 */
import { useState } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { NotLoadedField } from '@/components/fields/LoadedDropdown';
import { FilledButton } from '@/components/kit/FilledButton';
import { ScrollView, StyleSheet, View } from '@/components/kit/kit';
import { Loading } from '@/components/loading/Loading';
import { useLoad } from '@/components/loading/useLoad';
import { useReloadOnReturn } from '@/components/loading/useReloadOnReturn';
import { choicesOf } from '@/components/sheets/ChoiceParts';
import { stateColor } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import { rows } from '@/core/backend/results';
import { _getEmployees, type TicketStatus } from '@/core/backend/tickets';
import { toDateTimeParts } from '@/core/dates';
import { PermissionStore } from '@/core/session/permissions';
import { useSizes } from '@/core/sizes/sizes';
import { textFor, useTexts } from '@/texts/texts';
import { InformationRow } from './InformationRow';
import { planLook, PlanField, PlanTimeField } from './PlanField';
import { planOf, type TicketTabProps } from './ticketTab';
import { usePlanActions } from './usePlanActions';
import { visitStart } from './visitStart';

/** Whether there is still something to do for the ticket. */
const isOpen: Record<TicketStatus, boolean> = {
  NEW: true,
  PLANNED: true,
  APPROVED: true,
  RESOLVED: false,
  CLOSED: false,
  CANCELLED: false,
};

/**
 * A part that is absent hasn't been picked, and the stored value shows instead. Day and clock are
 * separate dates, so changing one leaves the other alone; `visitStart` joins them when the plan is
 * sent.
 */
type Picked = { day?: Date; clock?: Date; assigneeId?: string };

export function ScreenTechnicServicePlan({ navigation, route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServicePlan);
  const sizes = useSizes(designValues);
  const { planTechnicEditEnabled, planTechnicCancelEnabled } =
    PermissionStore.getPermissions('technicServiceScreens');

  const { status, planned, assignee, resolved } = route.params.topComponentData.payload;
  const open = textFor(isOpen, status);
  // An `APPROVED` ticket is open but not editable: its fields are read-only, and the continue
  // button completes it.
  const editable = status === 'NEW' || (status === 'PLANNED' && planTechnicEditEnabled);

  // What the user picks replaces the plan that they see. If a colleague makes another one meanwhile, the fields show it.
  const plan = planOf(route.params.topComponentData.payload);
  const [draft, setDraft] = useState<{ replaces: string; picked: Picked }>();
  // A draft counts only while the plan it was made against is still the current one. Picks made
  // against plan A give way to an empty object once the ticket carries plan B, without the state
  // having to be reset.
  const picked = editable && draft?.replaces === plan ? draft.picked : {};
  // Builds on `picked` and not on the stored draft, so parts of an outdated draft don't come back
  // with the next pick.
  const pick = (part: Picked) => setDraft({ replaces: plan, picked: { ...picked, ...part } });
  // Without a stored visit this must stay undefined. `new Date(undefined)` would be an invalid
  // date, which is truthy and would pass the check in `goOn`.
  const start = planned?.visit?.start ? new Date(planned.visit.start) : undefined;
  // The defaults work part by part. With a stored visit on Monday at 09:00 and only 14:30 picked
  // as the clock, the fields show Monday, 14:30 and the stored assignee.
  const { day = start, clock = start, assigneeId = assignee?.id } = picked;

  // Ties the current picks to the plan of the ticket that the action hands over. Without this, a
  // changed plan would make the draft outdated and the user's picks would vanish from the fields.
  const actions = usePlanActions({ navigation, route }, (ticket) =>
    setDraft({ replaces: planOf(ticket), picked }),
  );
  // Without the permission to edit, no request is sent and the list is empty. The assignee is
  // still added below, so their name can be shown.
  const employees = useLoad(async (watch) => (planTechnicEditEnabled ? rows(watch(_getEmployees())) : []), {
    // Behind another tab, a failure needs no message: the employees load again when the user opens this one.
    onFailure: (failure) => navigation.isFocused() && actions.showLoadFailure(failure),
  });
  useReloadOnReturn(employees);

  // The assignee may have left the company since.
  const others = employees.data ?? [];
  // With employees 1 and 2 loaded and 3 assigned, the choices are 1, 2 and 3. Without the
  // addition, the field would ask the user to choose although somebody is assigned. An assignee
  // already in the list isn't added twice.
  const staff = assignee && !others.some(({ id }) => id === assignee.id) ? [...others, assignee] : others;
  // Looks for the person and not just the id, because planning needs the whole record. An id that
  // matches nobody counts as missing in `goOn`.
  const chosen = staff.find(({ id }) => id === assigneeId);

  // The check for missing values comes first and applies to completing as well. The button exists
  // only for open tickets, so the last branch is left with `NEW` and `PLANNED`. The joined time is
  // sent in UTC.
  const goOn = () => {
    if (!day || !clock || !chosen) actions.showMissing();
    else if (status === 'APPROVED') actions.complete();
    else actions.plan(visitStart(day, clock).toISOString(), chosen);
  };

  const buttons = texts.dateTimePicker;
  // One description serves both forms of the field: the read-only one takes title and text, and
  // the editable one also gets the remaining properties. `as const` keeps `date` and `time` as
  // literal types.
  const times = [
    {
      mode: 'date',
      title: texts.startDate,
      text: day ? toDateTimeParts(day).date : texts.choose,
      value: day,
      onPick: (value: Date) => pick({ day: value }),
      buttons,
    },
    {
      mode: 'time',
      title: texts.startHour,
      text: clock ? toDateTimeParts(clock).time : texts.choose,
      value: clock,
      onPick: (value: Date) => pick({ clock: value }),
      buttons,
    },
  ] as const;
  // A ticket that is no longer open may still lack a resolution, for example after a cancellation.
  // Empty parts are then shown as a dash.
  const finished = toDateTimeParts(resolved?.at);
  const choices = choicesOf(staff);
  const employee = choices.find(({ value }) => value === assigneeId)?.label ?? texts.choose;

  // The employees hide the page only during their first load. When they load again, the old data
  // is still there and the fields stay visible. If loading fails, the employee field alone is
  // replaced, by one that shows the known name and gets the load.
  return (
    <View style={styles.tab}>
      {actions.busy || (employees.state === 'loading' && !employees.data) ? (
        <Loading />
      ) : (
        <ScrollView contentContainerStyle={sizes.pageSize}>
          <View style={styles.row}>
            {times.map(({ title, text, ...picker }) =>
              editable ? (
                <PlanTimeField key={title} title={title} text={text} style={styles.half} {...picker} />
              ) : (
                <PlanField key={title} title={title} text={text} style={styles.half} />
              ),
            )}
          </View>
          {!open && (
            <View style={styles.row}>
              <PlanField title={texts.finishDate} text={finished.date || '-'} style={styles.half} />
              <PlanField title={texts.finishHour} text={finished.time || '-'} style={styles.half} />
            </View>
          )}
          {!editable ? (
            <PlanField title={texts.employee} text={employee} />
          ) : employees.state === 'failed' ? (
            <NotLoadedField
              title={texts.employee}
              stored={chosen?.name}
              look={planLook(!!assigneeId)}
              load={employees}
            />
          ) : (
            <LabelledDropdown
              title={texts.employee}
              placeholder={texts.choose}
              choices={choices}
              value={assigneeId}
              onChoose={(value) => pick({ assigneeId: value })}
              look={planLook(!!assigneeId)}
            />
          )}
          {open ? (
            <View style={[styles.buttons, sizes.buttonsSize]}>
              {planTechnicEditEnabled && (
                <FilledButton
                  colors={{
                    ...colors.continueButton,
                    buttonColor: stateColor(colors.continueButton.buttonColors, status),
                  }}
                  buttonStyle={sizes.buttonSize}
                  buttonText={textFor(texts.continueButtonTexts, status)}
                  buttonTextStyle={sizes.buttonTextSize}
                  onPress={goOn}
                />
              )}
              {planTechnicCancelEnabled && (
                <FilledButton
                  colors={colors.cancelButton}
                  buttonStyle={sizes.buttonSize}
                  buttonText={texts.cancelDemand}
                  buttonTextStyle={sizes.buttonTextSize}
                  onPress={actions.cancel}
                />
              )}
            </View>
          ) : (
            <InformationRow text={textFor(texts.informations, status)} style={styles.information} />
          )}
        </ScrollView>
      )}
    </View>
  );
}

const designValues = [
  {
    variableName: 'pageSize',
    values: { modelPaddingLeft: 20, modelPaddingRight: 20, modelPaddingBottom: 30 },
  },
  { variableName: 'buttonsSize', values: { modelMarginTop: 30 } },
  { variableName: 'buttonSize', values: { modelHeight: 50 } },
  { variableName: 'buttonTextSize', values: { modelFontSize: 14 } },
] as const;

const colors = ColorTheme.ScreenTechnicServicePlan;

/**
 * The page already has padding at both sides, so `information` sets the row's side margins to
 * zero. `half` gives the two fields of a row equal widths beside the gap.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
  buttons: { gap: 12 },
  information: { marginLeft: 0, marginRight: 0 },
});
