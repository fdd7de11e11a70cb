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
import { pause, releasePanel, withTimeout } from './connection';
import { createBody, draftOf } from './draft';
import { sendCommand } from './exchange';
import type { PanelParams } from './panel';
import { ResultPage, type Outcome } from './ResultPage';
import { stepRoute, type StepProps } from './variants';

type Params = PanelParams & {
  /** Set when the installer returns from the summary. */
  packages?: DevicePackageSection[];
};

/** Disconnects from the panel, which is online by now, has the installer choose a package, and creates the device. */
export function ResultStep({ variant, navigation, route }: StepProps<Params>) {
  const { device, packages } = route.params;
  const [draft] = useState(() => draftOf(device, variant));
  const [outcome, setOutcome] = useState<Outcome>();
  const [unansweredText, setUnansweredText] = useState<string>();
  const lostReply = useLostReply();
  const failure = useFailureSheet();
  const settled = outcome === 'added' || outcome === 'unanswered';

  const choosePackage = () =>
    navigation.navigate(stepRoute(variant, 'SubscriptionPackages'), { data: draft, device });

  const release = useSend(async () => {
    await pause(2500);
    await withTimeout(sendCommand(device, 'StopBLE')).catch(() => {});
    // The panel needs time to read the command before it is disconnected.
    await pause(2500);
    await releasePanel();
    setOutcome('released');
    if (navigation.isFocused()) choosePackage();
  });
  const lookForPanel = async () => {
    const devices = await _getPremiseDevices(draft.premise.connect.id, draft.customerId);
    return { devices, added: rowsOf(devices)?.some(({ serial }) => serial === draft.serial) };
  };
  const creation = useSend(async (chosen: DevicePackageSection[]) => {
    if (settled) return;
    setOutcome(undefined);
    const result = await _addDevice(createBody(draft, chosen));
    if (result.status === 'failed') setUnansweredText(lostReply(result).description);
    if (result.status === 'succeed' || (result.mayExist && (await lookForPanel()).added)) setOutcome('added');
    else setOutcome(result.mayExist ? 'unanswered' : 'failed');
  });
  // A retry starts at the package step: the panel has stopped its Bluetooth, and would have to be set up again for the
  // earlier steps. If the device was created after all, it gets no second package.
  const retry = useSend(async () => {
    if (outcome === 'unanswered') {
      const { devices, added } = await lookForPanel();
      if (added === undefined) {
        failure.showNow(devices);
        return;
      }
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

  // Back leads to the devices: the earlier steps would set up a panel that may be registered already.
  useBack(returnToDevices, settled && !retry.busy);

  const online = device.DeviceOnlineStatus?.status === 1;
  return (
    <ResultPage
      {...{ variant, online, unansweredText, choosePackage }}
      outcome={retry.busy ? undefined : outcome}
      tryAgain={retry.run}
    />
  );
}
