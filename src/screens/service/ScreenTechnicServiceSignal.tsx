/*
 * Fits the general `SignalsTab` to one ticket: it supplies the request, the device's name, the
 * signal types to choose from and the card for a signal. The tab calls `load` with its current
 * filters, and the device id is added here.
 */
import { SignalCard } from '@/components/signals/SignalCard';
import { SignalsTab } from '@/components/signals/SignalsTab';
import { content } from '@/core/backend/results';
import { _getTicketSignals } from '@/core/backend/tickets';
import { textFor, useTexts } from '@/texts/texts';
import { useShownTicket, type TicketTabProps } from './ticketTab';
import { vendorSignalTypes } from './vendorSignalTypes';

/** The hardware signals of the device that the ticket is about. */
export function ScreenTechnicServiceSignal({ route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServiceSignal);
  const { device } = useShownTicket(route);

  // The tab passes signal types as choices, but the request wants only their values, so `[{ value:
  // 'a' }, { value: 'b' }]` becomes `['a', 'b']`. Without a device id the result is empty and no
  // request is sent. A vendor without an entry gives no types to choose from.
  return (
    <SignalsTab
      texts={texts}
      load={async ({ signalTypes, ...wanted }) =>
        device?.id
          ? content(
              _getTicketSignals({
                ...wanted,
                deviceId: device.id,
                signalTypes: signalTypes.map(({ value }) => value),
              }),
            )
          : []
      }
      device={device?.name ?? ''}
      signalTypes={textFor(vendorSignalTypes, device?.vendor) ?? []}
      renderSignal={(signal) => (
        <SignalCard signal={signal} note={textFor(texts.signalCategories, signal.category)} />
      )}
    />
  );
}
