/*
 * Loads the distributor's packages and, for a stored device, the one it holds, then offers those
 * made for the given type. For a new device, a press selects a package or clears the selection,
 * and continuing without one opens a warning. For a stored device, the cards can't be pressed and
 * the step goes on even without a package. Either way, `goOn` receives the chosen packages as a
 * single titled group.
 */
import { useState } from 'react';
import { useLoad } from '@/components/loading/useLoad';
import { PackageStep, type StepTexts } from '@/components/packages/PackageStep';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { WarningModal } from '@/components/sheets/WarningModal';
import { _getDevicePackages, _getUserSubscriptionPackage, type DevicePackage } from '@/core/backend/packages';
import { rows } from '@/core/backend/results';
import type { DeviceType } from '@/core/devices/deviceTypes';
import type { PackageChoice } from '@/core/devices/payloads';
import { SessionStore } from '@/core/session/session';
import { DevicePackageCard } from './DevicePackageCard';
import type { DeviceStepProps } from './deviceStep';

type Texts = StepTexts & { modal: { description: string; okay: string }; errorTitle?: string };

type Props = Pick<DeviceStepProps<unknown, Texts>, 'texts' | 'device'> & {
  goOn: (gathered: PackageChoice) => void;
  progress: number;
  /** The type of device that the packages are made for. */
  type: DeviceType;
  /** How many zones, channels or ports a new device has: its package must cover them. */
  covers?: number;
};

/** Offers the packages of the user's distributor for a new device. A stored device keeps its package, if any. */
export function DevicePackageStep({ texts, device, goOn, progress, type, covers }: Props) {
  const failure = useFailureSheet({ title: texts.errorTitle });
  const [choice, setChoice] = useState<string>();
  const [warned, setWarned] = useState(false);

  const load = useLoad(
    async (watch) => {
      const { distributorId } = SessionStore.getUser();
      // Both requests run at the same time. A side that doesn't apply yields an empty list, which
      // still counts as loaded: a user without a distributor simply gets no offers.
      const [offered, held] = await Promise.all([
        distributorId ? rows(watch(_getDevicePackages({ distributorId }))) : [],
        device ? rows(watch(_getUserSubscriptionPackage({ deviceId: device.id }))) : [],
      ]);
      return (
        offered &&
        held && { offered: offered.filter((pack) => pack.type === type), present: held[0]?.devicePackageId }
      );
    },
    { onFailure: failure.show },
  );

  // A package without a capacity becomes `NaN`, which fails the comparison, so it isn't offered
  // once `covers` is given. With `covers` at 16, a capacity of 8 is left out, while 16 and 32
  // stay. A stored device skips the check, or the package it holds could vanish from the list.
  const fits = ({ capacity }: DevicePackage) =>
    !!device || covers === undefined || Number(capacity ?? NaN) >= covers;
  const offered = load.data?.offered.filter(fits) ?? [];
  const chosenId = device ? load.data?.present : choice;
  // Taken from the packages on offer, so an id that isn't among them gives an empty list.
  const chosen = offered.filter(({ id }) => id === chosenId);

  return (
    <>
      <PackageStep
        progress={progress}
        texts={texts}
        offer={{ ...load, data: [{ data: offered }] }}
        renderPackage={(pack) => (
          <DevicePackageCard
            pack={pack}
            selected={pack.id === chosenId}
            onPress={device ? undefined : () => setChoice(pack.id === chosenId ? undefined : pack.id)}
          />
        )}
        onContinue={() => {
          if (!device && chosen.length === 0) setWarned(true);
          else goOn({ packages: [{ title: texts.title, data: chosen }] });
        }}
      />
      <WarningModal modalVisible={warned} setModalVisible={setWarned} texts={texts.modal} />
    </>
  );
}
