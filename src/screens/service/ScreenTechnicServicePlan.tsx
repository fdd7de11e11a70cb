import { useRef, useState } from 'react';
import { DropdownField } from '@/components/fields/DropdownField';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { FilledButton } from '@/components/kit/FilledButton';
import { ScrollView, StyleSheet, View } from '@/components/kit/kit';
import { Loading } from '@/components/loading/Loading';
import { useLoad } from '@/components/loading/useLoad';
import { choicesOf } from '@/components/sheets/ChoiceParts';
import { whenInFront } from '@/components/sheets/useFailureSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { stateColor } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import { failureText, rows, type ServiceFailure, type ServiceResult } from '@/core/backend/results';
import {
  _cancelDemand,
  _getEmployees,
  _resolveService,
  _saveService,
  type TicketRecord,
  type TicketStatus,
} from '@/core/backend/tickets';
import { toDateTimeParts } from '@/core/dates';
import { useSend } from '@/core/navigation/useSend';
import { openCustomer } from '@/core/navigation/ways';
import { PermissionStore } from '@/core/session/permissions';
import { useSizes } from '@/core/sizes/sizes';
import { textFor, useTexts } from '@/texts/texts';
import { InformationRow } from './InformationRow';
import { planLook, PlanField, PlanTimeField } from './PlanField';
import { ServiceActionSheet, type ServiceActionSheetProps } from './ServiceActionSheet';
import { useTicket, type TicketTabProps } from './ticketTab';
import { visitStart } from './visitStart';

type Step = {
  /** The changes to the ticket that are known before it is loaded again. */
  becomes: Partial<TicketRecord> & { status: TicketStatus };
  send: () => Promise<ServiceResult>;
  /** Shows why the step failed. Closing the sheet runs `again`. */
  refused: (failure: ServiceFailure, again?: () => void) => void;
  /** Asks for the text again. */
  again?: () => void;
  done?: () => void;
};

type Question = 'APPROVED' | 'CANCEL';

/** Whether there is still something to do for the ticket. */
const isOpen: Record<TicketStatus, boolean> = {
  NEW: true,
  PLANNED: true,
  APPROVED: true,
  RESOLVED: false,
  CLOSED: false,
  CANCELLED: false,
};

export function ScreenTechnicServicePlan({ navigation, route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServicePlan);
  const sizes = useSizes(designValues);
  const { planTechnicEditEnabled, planTechnicCancelEnabled } =
    PermissionStore.getPermissions('technicServiceScreens');
  const { customersTab } = PermissionStore.getPermissions('bottomTabActiveState');

  const { refreshCallback } = route.params;
  const { ticket, change, reloadTicket } = useTicket(route);
  const { id: ticketId, status, planned, assignee, customer } = ticket;
  const open = textFor(isOpen, status);
  const editable = status === 'NEW' || (status === 'PLANNED' && planTechnicEditEnabled);

  const [picked, setPicked] = useState<{ day?: Date; clock?: Date; assigneeId?: string }>({});
  const pick = (part: typeof picked) => setPicked((now) => ({ ...now, ...part }));
  const start = planned?.visit?.start ? new Date(planned.visit.start) : undefined;
  const { day = start, clock = start, assigneeId = assignee?.id } = editable ? picked : {};

  const sheet = useSheet(ServiceActionSheet);
  const show = (kind: ServiceActionSheetProps['status'], rest?: Partial<ServiceActionSheetProps>) =>
    sheet.show({ status: kind, texts: texts.bottomSheet[kind], ...rest });

  const showReason = (failure: ServiceFailure, closeHandler?: () => void) => {
    const { title, cancelButtonText } = texts.bottomSheet.ERROR;
    show('ERROR', {
      texts: { title: failureText(failure, title, { serverErrors: true }), cancelButtonText },
      closeHandler,
    });
  };
  const showFailure = (failure: ServiceFailure, closeHandler?: () => void) =>
    show('ERROR', {
      texts: {
        title: texts.networkingProcessTitles.technicService,
        description: failureText(failure, texts.pleaseTryAgainLater),
        cancelButtonText: texts.okay,
      },
      closeHandler,
    });
  const showSuccess = (kind: 'UPDATED' | 'COMPLETED') =>
    show(kind, {
      acceptHandler:
        customersTab &&
        customer &&
        (() => {
          sheet.close();
          openCustomer(customer);
        }),
    });

  const employees = useLoad(async (watch) => (planTechnicEditEnabled ? rows(watch(_getEmployees())) : []), {
    onFailure: (failure) => whenInFront(navigation, () => (failure ? showReason(failure) : show('ERROR'))),
  });

  // The assignee may have left the company since.
  const others = employees.data ?? [];
  const staff = assignee && !others.some(({ id }) => id === assignee.id) ? [...others, assignee] : others;

  const { run, busy } = useSend(async ({ becomes, send, refused, again, done }: Step) => {
    const result = await send();
    if (result.status === 'failed') {
      // Another user may have changed the status, or this step did and only its reply was lost.
      const now = (await reloadTicket())?.status ?? status;
      const moved = now !== status;
      if (moved) refreshCallback?.();
      if (!result.unanswered || !moved || now !== becomes.status) {
        refused(result, moved ? undefined : again);
        return;
      }
    } else {
      change(() => becomes);
      reloadTicket();
      refreshCallback?.();
    }
    setPicked({});
    done?.();
  });

  const typed = useRef<Partial<Record<Question, string>>>({});

  /** Asks for a text and runs the step with it. A new attempt starts with the same text. */
  function ask(kind: Question, step: (reason: string) => Step) {
    show(kind, {
      typed: typed.current[kind],
      acceptHandler: (reason) => {
        if (!reason) {
          show('FILL_ALL_FIELDS');
          return;
        }
        typed.current[kind] = reason;
        sheet.close();
        run({ ...step(reason), again: () => ask(kind, step) });
      },
    });
  }

  const complete = () =>
    ask('APPROVED', (reason) => ({
      becomes: { status: 'RESOLVED', resolved: { at: new Date().toISOString() } },
      send: () => _resolveService({ ticketId, reason }),
      refused: showFailure,
      done: () => showSuccess('COMPLETED'),
    }));

  const cancel = () =>
    ask('CANCEL', (reason) => ({
      becomes: { status: 'CANCELLED' },
      send: () => _cancelDemand({ ticketId, reason }),
      refused: showReason,
    }));

  const goOn = () => {
    if (!day || !clock || !assigneeId) {
      show('FILL_ALL_FIELDS');
    } else if (status === 'APPROVED') {
      complete();
    } else {
      const startDate = visitStart(day, clock).toISOString();
      run({
        becomes: {
          status: 'PLANNED',
          planned: { visit: { start: startDate, end: startDate } },
          assignee: staff.find(({ id }) => id === assigneeId),
        },
        send: () => _saveService({ ticketId, startDate, assigneeId }),
        refused: showFailure,
        done: () => showSuccess('UPDATED'),
      });
    }
  };

  const buttons = texts.dateTimePicker;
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
  const finished = toDateTimeParts(ticket.resolved?.at);
  const choices = choicesOf(staff);
  const employee = choices.find(({ value }) => value === assigneeId)?.label ?? texts.choose;

  return (
    <View style={styles.tab}>
      {busy || employees.state === 'loading' ? (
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
            <DropdownField
              title={texts.employee}
              text={employee}
              look={planLook(!!assigneeId)}
              onPress={employees.reload}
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
                  onPress={cancel}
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

const styles = StyleSheet.create({
  tab: { flex: 1 },
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
  buttons: { gap: 12 },
  information: { marginLeft: 0, marginRight: 0 },
});
