/*
 * Shows the signals of a premise with filters that fit its devices. `SignalsTab` fetches each page
 * through `load`, and a request for page 1 also reloads the device types. From these come both the
 * choices of the device filter and the signal types on offer, so neither lists a device type that
 * the premise lacks.
 */
import { useLoad } from '@/components/loading/useLoad';
import { SignalEventCard } from '@/components/signals/SignalEventCard';
import { SignalsTab } from '@/components/signals/SignalsTab';
import { deviceTypeLabels, premiseSignalTypes } from '@/components/signals/signalTypes';
import { _getPremiseDevices } from '@/core/backend/devices';
import type { Premise } from '@/core/backend/records';
import { content, rows } from '@/core/backend/results';
import { _getPremiseSignals } from '@/core/backend/signals';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { premiseSignals } from '@/texts/sections';
import { textFor, useTexts } from '@/texts/texts';

export function ScreenPremiseSignals({ route }: ScreenProps<DetailParams<Premise>>) {
  const texts = useTexts(premiseSignals);
  const { id: premiseId, customer, customerId = '' } = route.params.topComponentData.payload;

  const types = useLoad<string[]>(
    async () => {
      // The Set keeps each type once, in the order of first appearance: devices of types a, b and
      // a give a and b. Without a list of devices the result stays undefined.
      const devices = await rows(_getPremiseDevices(premiseId, customer?.id ?? customerId));
      return devices && [...new Set(devices.map(({ type = '' }) => type))];
    },
    // Otherwise they would load twice: the first page of the signals loads them too.
    { held: [] },
  );
  // While this is empty, both filters below have no choices.
  const present = types.data ?? [];

  // `flatMap` flattens the `?? []` away, so a device type without a label is left out; a plain
  // `map` would leave an empty array among the choices.
  return (
    <SignalsTab
      texts={texts}
      load={(wanted) => {
        // Not awaited: only the filters need the types, and the signals show without them.
        if (wanted.page === 1) void types.reload();
        return content(_getPremiseSignals({ premiseId, ...wanted }));
      }}
      device={{
        texts: texts.deviceTypeFilter,
        selected: texts.deviceTypeSelected,
        all: present.flatMap((type) => textFor(deviceTypeLabels, type) ?? []),
      }}
      choices={types}
      signalTypes={premiseSignalTypes.filter(({ deviceType }) => present.includes(deviceType))}
      renderSignal={(signal) => <SignalEventCard signal={signal} />}
      failure="Sinyallere Ulaşılamadı."
    />
  );
}
