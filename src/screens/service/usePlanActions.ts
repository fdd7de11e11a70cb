import { useRef } from 'react';
import { whenInFront } from '@/components/sheets/useFailureSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { lookFor } from '@/core/backend/lookFor';
import { failureText, type ServiceFailure, type ServiceResult } from '@/core/backend/results';
import {
  _cancelDemand,
  _resolveService,
  _saveService,
  type TicketRecord,
  type TicketStatus,
} from '@/core/backend/tickets';
import { useSend } from '@/core/navigation/useSend';
import { openCustomer } from '@/core/navigation/ways';
import { PermissionStore } from '@/core/session/permissions';
import { useTexts } from '@/texts/texts';
import { ServiceActionSheet, type ServiceActionSheetProps } from './ServiceActionSheet';
import { useCurrentTicket, type TicketTabProps } from './ticketTab';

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

/**
 * Plans, completes or cancels a ticket, with the sheets that ask for a text or show the outcome. `onRefused` gets the
 * ticket as it is after a failure, so that the user can try again with what they have picked.
 */
export function usePlanActions(
  { navigation, route }: TicketTabProps,
  onRefused: (ticket: TicketRecord) => void,
) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServicePlan);
  const { customersTab } = PermissionStore.getPermissions('bottomTabActiveState');

  const { refreshCallback } = route.params;
  const { ticket, change, reloadTicket, loading } = useCurrentTicket(route);
  const { id: ticketId, status, customer } = ticket;

  const sheet = useSheet(ServiceActionSheet);
  const show = (kind: ServiceActionSheetProps['status'], rest?: Partial<ServiceActionSheetProps>) =>
    sheet.show({ status: kind, texts: texts.bottomSheet[kind], ...rest });

  /** `title` names what failed: the user may be on another page by then. */
  const failureSheet =
    (title: string, fallback: string, options?: { serverErrors: boolean }) =>
    (failure: ServiceFailure, closeHandler?: () => void) =>
      show('ERROR', {
        texts: {
          title,
          description: failureText(failure, fallback, options),
          cancelButtonText: texts.okay,
        },
        closeHandler,
      });
  const showNotStored = failureSheet(texts.networkingProcessTitles.technicService, texts.pleaseTryAgainLater);
  const showSuccess = (kind: 'UPDATED' | 'COMPLETED') =>
    whenInFront(navigation, () =>
      show(kind, {
        acceptHandler:
          customersTab &&
          customer &&
          (() => {
            sheet.close();
            openCustomer(customer);
          }),
      }),
    );

  /** The status that the last step without a reply leads to: the backend may store it at any time. */
  const lost = useRef<TicketStatus>(undefined);

  const { run, busy } = useSend(async ({ becomes, send, refused, again, done }: Step) => {
    const result = await send();
    if (result.status === 'succeed') {
      change(() => becomes);
      reloadTicket();
      refreshCallback?.();
      done?.();
      return;
    }

    if (result.unanswered) lost.current = becomes.status;
    const isDone = (now: TicketRecord) => isCarriedOut(now, becomes);
    const now = result.unanswered ? await lookFor(reloadTicket, isDone) : await reloadTicket();
    // Another user may have changed the status.
    const moved = !!now && now.status !== status;
    // After a lost reply, a refusal may mean that the first attempt was stored.
    if (now && isDone(now) && lost.current === becomes.status) {
      done?.();
      return;
    }
    if (now) onRefused(now);
    refused(result, moved ? undefined : again);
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
        // The question would cover any other page. The next press on the plan's button asks it with the same text.
        const again = () => (navigation.isFocused() ? ask(kind, step) : sheet.close());
        run({ ...step(reason), again });
      },
    });
  }

  return {
    busy: busy || loading,
    showMissing: () => show('FILL_ALL_FIELDS'),
    /** Reports that data of the tab failed to load. */
    showLoadFailure: (failure?: ServiceFailure) => {
      const { title, cancelButtonText } = texts.bottomSheet.ERROR;
      const reason = failure ? failureText(failure, title, { serverErrors: true }) : title;
      show('ERROR', { texts: { title: reason, cancelButtonText } });
    },
    plan: (startDate: string, assignee: { id: string; name?: string }) =>
      run({
        becomes: {
          status: 'PLANNED',
          planned: { visit: { start: startDate, end: startDate } },
          assignee,
        },
        send: () => _saveService({ ticketId, startDate, assigneeId: assignee.id }),
        refused: showNotStored,
        done: () => showSuccess('UPDATED'),
      }),
    complete: () =>
      ask('APPROVED', (reason) => ({
        becomes: { status: 'RESOLVED', resolved: { at: new Date().toISOString() } },
        send: () => _resolveService({ ticketId, reason }),
        refused: showNotStored,
        done: () => showSuccess('COMPLETED'),
      })),
    cancel: () =>
      ask('CANCEL', (reason) => ({
        becomes: { status: 'CANCELLED' },
        send: () => _cancelDemand({ ticketId, reason }),
        refused: failureSheet(texts.bottomSheet.CANCEL.title, texts.bottomSheet.ERROR.title, {
          serverErrors: true,
        }),
      })),
  };
}

/** For a plan, the status isn't enough: an earlier plan of the same ticket may have been stored late. */
function isCarriedOut(ticket: TicketRecord, { status, planned, assignee }: Step['becomes']) {
  const startOf = (plan: TicketRecord['planned']) => Date.parse(plan?.visit?.start ?? '');
  if (ticket.status !== status) return false;
  return !planned || (startOf(ticket.planned) === startOf(planned) && ticket.assignee?.id === assignee?.id);
}
