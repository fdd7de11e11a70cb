import { useEffect, useState } from 'react';
import { returnToDevices } from '@/components/devices/returnToDevices';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { useLostReply } from '@/components/sheets/useLostReply';
import { _addDevice, _getPremiseDevices } from '@/core/backend/devices';
import { rowsOf } from '@/core/backend/results';
import type { DevicePackageSection } from '@/core/devices/payloads';
import { useBack } from '@/core/navigation/useBack';
import { useSend } from '@/core/navigation/useSend';
import { useLatest } from '@/core/useLatest';
import { inTime, pause, releasePanel } from './connection';
import { createBody, draftOf } from './draft';
import { sendCommand } from './exchange';
import type { PanelParams } from './panel';
import { ResultPage, type Outcome } from './ResultPage';
import { stepRoute, type StepProps } from './variants';

type Params = PanelParams & {
  /** Come with the return from the summary. */
  packages?: DevicePackageSection[];
};

/** Lets go of the panel, which is online by now, has a package chosen, and then creates the device. */
export function ResultStep({ variant, navigation, route }: StepProps<Params>) {
  const { device, packages } = route.params;
  const [draft] = useState(() => draftOf(device, variant));
  const [outcome, setOutcome] = useState<Outcome>();
  const [doubt, setDoubt] = useState<string>();
  const lostReply = useLostReply();
  const failure = useFailureSheet();
  const settled = outcome === 'added' || outcome === 'unanswered';

  const choosePackage = () =>
    navigation.navigate(stepRoute(variant, 'SubscriptionPackages'), { data: draft, device });

  const release = useSend(async () => {
    await pause(2500);
    await inTime(sendCommand(device, 'StopBLE')).catch(() => {});
    // The panel reads it first.
    await pause(2500);
    await releasePanel();
    setOutcome('released');
    if (navigation.isFocused()) choosePackage();
  });
  const creation = useSend(async (chosen: DevicePackageSection[]) => {
    if (settled) return;
    setOutcome(undefined);
    const result = await _addDevice(createBody(draft, chosen));
    if (result.status === 'failed') setDoubt(lostReply(result).description);
    if (result.status === 'succeed') setOutcome('added');
    else setOutcome(result.mayExist ? 'unanswered' : 'failed');
  });
  // The panel has left its Bluetooth and would have to be set up anew, so it is tried again from here. One that is among
  // the devices after all gets no second package.
  const again = useSend(async () => {
    if (outcome === 'unanswered') {
      const found = await _getPremiseDevices(draft.premise.connect.id, draft.customerId);
      const devices = rowsOf(found);
      if (!devices) {
        failure.answer(found);
        return;
      }
      const added = devices.some(({ serial }) => serial === draft.serial);
      setOutcome(added ? 'added' : 'failed');
      if (added) return;
    }
    choosePackage();
  });

  const start = useLatest(release.run);
  const create = useLatest(creation.run);
  useEffect(() => void start(), [start]);
  useEffect(() => {
    if (packages) void create(packages);
  }, [packages, create]);

  // Back would lead to the settings of a panel that is registered already.
  useBack(returnToDevices, settled && !again.busy);

  const online = device.DeviceOnlineStatus?.status === 1;
  return (
    <ResultPage
      {...{ variant, online, doubt, choosePackage }}
      outcome={again.busy ? undefined : outcome}
      tryAgain={again.run}
    />
  );
}
