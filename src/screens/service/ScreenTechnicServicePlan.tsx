import { useState } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { FilledButton } from '@/components/kit/FilledButton';
import { ScrollView, StyleSheet, View } from '@/components/kit/kit';
import { Loading } from '@/components/loading/Loading';
import { useLoad } from '@/components/loading/useLoad';
import { choicesOf } from '@/components/sheets/ChoiceParts';
import { whenShown } from '@/components/sheets/useFailureSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { stateColor } from '@/components/theme/records';
import { ColorTheme } from '@/components/theme/theme';
import { useTicketDescription } from '@/components/tickets/ticketDescription';
import { failureText, reasonOf, type ServiceFailure, type ServiceResult } from '@/core/backend/results';
import {
  _cancelDemand,
  _getEmployees,
  _resolveService,
  _saveService,
  type TicketStatus,
} from '@/core/backend/tickets';
import { toDateTimeParts } from '@/core/dates';
import { openCustomer } from '@/core/navigation/ways';
import { PermissionStore } from '@/core/session/permissions';
import { useSizes } from '@/core/sizes/sizes';
import { useAction } from '@/core/useAction';
import { textFor, useTexts } from '@/texts/texts';
import { InformationRow } from './InformationRow';
import { planLook, PlanField, PlanTimeField } from './PlanField';
import { ServiceActionSheet, type ServiceActionSheetProps } from './ServiceActionSheet';
import type { TicketTabProps } from './ticketTab';
import { visitStart } from './visitStart';

type Step = {
  to: TicketStatus;
  send: () => Promise<ServiceResult>;
  refused: (failure: ServiceFailure) => void;
  done?: () => void;
};

export function ScreenTechnicServicePlan({ navigation, route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServicePlan);
  const sizes = useSizes(designValues);
  const describe = useTicketDescription();
  const { planTechnicEditEnabled, planTechnicCancelEnabled } =
    PermissionStore.getPermissions('technicServiceScreens');
  const { customersTab } = PermissionStore.getPermissions('bottomTabActiveState');

  const { topComponentData, refreshParams, refreshCallback } = route.params;
  const ticket = topComponentData.payload;
  const { id: ticketId, status, planned, customer } = ticket;
  const continueText = textFor(texts.continueButtonTexts, status);
  const editable = status === 'NEW' || (status === 'PLANNED' && planTechnicEditEnabled);

  const [day, setDay] = useState(planned?.visit?.start ? new Date(planned.visit.start) : undefined);
  const [clock, setClock] = useState(day);
  const [finish, setFinish] = useState(ticket.resolved?.at ? new Date(ticket.resolved.at) : undefined);
  const [assigneeId, setAssigneeId] = useState(ticket.assignee?.id);

  const sheet = useSheet(ServiceActionSheet);
  const show = (kind: ServiceActionSheetProps['status'], rest?: Partial<ServiceActionSheetProps>) =>
    sheet.show({ status: kind, texts: texts.bottomSheet[kind], ...rest });

  const showReason = (failure: ServiceFailure) => {
    const { title, cancelButtonText } = texts.bottomSheet.ERROR;
    show('ERROR', { texts: { title: reasonOf(failure, title), cancelButtonText } });
  };
  const showFailure = (failure: ServiceFailure) =>
    show('ERROR', {
      texts: {
        title: texts.networkingProcessTitles.technicService,
        description: failureText(failure, texts.pleaseTryAgainLater),
        cancelButtonText: texts.okay,
      },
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

  const employees = useLoad(async () => {
    if (!planTechnicEditEnabled) return [];
    const result = await _getEmployees();
    if (result.status === 'succeed' && result.data.result?.[0]) return result.data.result[0].data;
    whenShown(navigation, () => (result.status === 'failed' ? showReason(result) : show('ERROR')));
    return undefined;
  });

  const { run, busy } = useAction(async ({ to, send, refused, done }: Step) => {
    const result = await send();
    if (result.status === 'failed') {
      refused(result);
      return;
    }
    const params = { ...route.params, topComponentData: describe({ ...ticket, status: to }) };
    navigation.setParams(params);
    refreshParams(params);
    done?.();
    refreshCallback?.();
  });

  /** Asks for a text and goes on with it once there is one. */
  const ask = (kind: 'APPROVED' | 'CANCEL', step: (reason: string) => Step) =>
    show(kind, {
      acceptHandler: (reason) => {
        if (!reason) {
          show('FILL_ALL_FIELDS');
          return;
        }
        sheet.close();
        run(step(reason));
      },
    });

  const complete = () =>
    ask('APPROVED', (reason) => ({
      to: 'RESOLVED',
      send: () => _resolveService({ ticketId, reason }),
      refused: showFailure,
      done: () => {
        setFinish(new Date());
        showSuccess('COMPLETED');
      },
    }));

  const cancel = () =>
    ask('CANCEL', (reason) => ({
      to: 'CANCELLED',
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
        to: 'PLANNED',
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
      onPick: setDay,
      buttons,
    },
    {
      mode: 'time',
      title: texts.startHour,
      text: clock ? toDateTimeParts(clock).time : texts.choose,
      value: clock,
      onPick: setClock,
      buttons,
    },
  ] as const;
  const finished = finish && toDateTimeParts(finish);
  const staff = choicesOf(employees.data);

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
          {!continueText && (
            <View style={styles.row}>
              <PlanField title={texts.finishDate} text={finished?.date ?? '-'} style={styles.half} />
              <PlanField title={texts.finishHour} text={finished?.time ?? '-'} style={styles.half} />
            </View>
          )}
          {editable ? (
            <LabelledDropdown
              title={texts.employee}
              placeholder={texts.choose}
              choices={staff}
              value={assigneeId}
              onChoose={setAssigneeId}
              look={planLook(!!assigneeId)}
            />
          ) : (
            <PlanField
              title={texts.employee}
              text={staff.find(({ value }) => value === assigneeId)?.label ?? texts.choose}
            />
          )}
          {continueText ? (
            <View style={[styles.buttons, sizes.buttonsSize]}>
              {planTechnicEditEnabled && (
                <FilledButton
                  colors={{
                    ...colors.continueButton,
                    buttonColor: stateColor(colors.continueButton.buttonColors, status),
                  }}
                  buttonStyle={sizes.buttonSize}
                  buttonText={continueText}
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
