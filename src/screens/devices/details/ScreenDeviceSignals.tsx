/*
 * Builds the signals tab of a device for two screens that differ just in their failure message.
 * The tab takes the device's id and type from the route, asks the backend for that device's
 * signals and offers the signal types that belong to its type.
 */
import type { FailureText } from '@/components/loading/LoadFailure';
import { SignalEventCard } from '@/components/signals/SignalEventCard';
import { SignalsTab } from '@/components/signals/SignalsTab';
import { deviceSignalTypes, deviceTypeLabels } from '@/components/signals/signalTypes';
import type { Device } from '@/core/backend/records';
import { content } from '@/core/backend/results';
import { _getDeviceHardwareSignals } from '@/core/backend/signals';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { premiseSignals } from '@/texts/sections';
import { textFor, useTexts } from '@/texts/texts';

/**
 * Called once for each screen, at module level. Calling it during a render would create a new
 * component type each time, and React would then mount the tab anew and lose its state.
 */
const signalsTab = (failure: FailureText) =>
  function DeviceSignalsTab({ route }: ScreenProps<DetailParams<Device>>) {
    const texts = useTexts(premiseSignals);
    // The id goes into the request. The type selects the label and filters the signal types. If no
    // signal type is chosen, the array in `load` is empty and `signalType` is undefined.
    const { id: deviceId, type } = route.params.topComponentData.payload;
    return (
      <SignalsTab
        texts={texts}
        load={({ signalTypes: [chosen], ...wanted }) =>
          content(_getDeviceHardwareSignals({ deviceId, signalType: chosen?.value, ...wanted }))
        }
        device={textFor(deviceTypeLabels, type)?.label ?? ''}
        signalTypes={deviceSignalTypes.filter(({ deviceType }) => deviceType === type)}
        most={1}
        renderSignal={(signal) => <SignalEventCard signal={signal} />}
        failure={failure}
      />
    );
  };

export const ScreenDeviceSignals = signalsTab((texts) => premiseSignals(texts).Error.title);
export const ScreenDeviceOstra365Signals = signalsTab('Sinyallere Ulaşılamadı.');
