import { useEffect, useState } from 'react';
import { addingDevices } from '@/components/devices/addingDevices';
import { returnToDevices } from '@/components/devices/returnToDevices';
import { useLoad } from '@/components/loading/useLoad';
import { useLostReply } from '@/components/sheets/useLostReply';
import { _addDevice, _getPremiseDevices } from '@/core/backend/devices';
import { rows } from '@/core/backend/results';
import type { DevicePackageSection } from '@/core/devices/payloads';
import { useBack } from '@/core/navigation/useBack';
import { useSend } from '@/core/navigation/useSend';
import { pause } from '@/core/pause';
import { useLatest } from '@/core/useLatest';
import { waits } from '@/core/waits';
import { releasePanel, withTimeout } from './connection';
import { draftOf } from './draft';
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
  const [notice, setNotice] = useState<string>();
  const lostReply = useLostReply();

  // Loaded before the panel is added: it may be listed already if it is set up again, such as for another network.
  const { data: earlier } = useLoad(() => rows(_getPremiseDevices(device.premiseId, device.customerId)));
  const listed = useLatest(() => earlier);
  const [addDevice] = useState(() => addingDevices(device, listed));

  const choosePackage = () =>
    navigation.navigate(stepRoute(variant, 'SubscriptionPackages'), { data: draft, device });

  const release = useSend(async () => {
    await pause(waits.panelFarewell);
    await withTimeout(sendCommand(device, ['StopBLE'])).catch(() => {});
    await pause(waits.panelFarewell);
    await releasePanel();
    setOutcome('released');
    if (navigation.isFocused()) choosePackage();
  });
  const creation = useSend(async (chosen: DevicePackageSection[]) => {
    if (outcome === 'added') return;
    setOutcome(undefined);
    setNotice(undefined);
    const { type: deviceType, name: deviceName, serial: serialNo } = draft;
    const data = { deviceType, deviceName, serialNo, packages: chosen };
    const body = { ...draft, devicePackageId: chosen[0].data[0].id };
    const result = await addDevice({ data, send: () => _addDevice(body) });
    if (result.status === 'succeed') return setOutcome('added');
    setNotice(lostReply(result).description);
    if (result.storedBefore) setOutcome('added');
    else setOutcome(result.unanswered === 'safeCreation' ? 'unanswered' : 'failed');
  });

  const start = useLatest(release.run);
  const create = useLatest(creation.run);
  useEffect(() => void start(), [start]);
  useEffect(() => {
    if (packages) void create(packages);
  }, [packages, create]);

  // Back leads to the devices: the earlier steps would set up a panel that may be registered already.
  useBack(returnToDevices, !creation.busy && (outcome === 'added' || outcome === 'unanswered'));

  const online = device.DeviceOnlineStatus?.status === 1;
  return (
    <ResultPage
      {...{ variant, online, outcome, notice, choosePackage }}
      // After a refusal the installer starts at the package step: the panel has stopped its Bluetooth, and would have to
      // be set up again for the earlier steps.
      tryAgain={() => (outcome === 'unanswered' && packages ? creation.run(packages) : choosePackage())}
    />
  );
}
