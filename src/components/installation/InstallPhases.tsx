import { useState, type ComponentType, type ReactNode } from 'react';
import type { DeviceStepProps } from '@/components/devices/deviceStep';
import { useDoublePressGuard } from '@/components/kit/DoublePressGuard';
import type { StepTexts } from '@/components/packages/PackageStep';
import { WizardStep } from '@/components/wizard/WizardStep';
import type { IconProps } from '@/core/icons/icon';
import { useReturn } from '@/core/navigation/useReturn';
import { useLatest } from '@/core/useLatest';
import { FramedPicture, PictureText } from './FramedPicture';
import type { InstallationPictures } from './pictures';
import { useDeviceStatus, type RegisteredDevice, type Wifi } from './useDeviceStatus';

type Phase = {
  /** In a frame, above what is to be done. */
  picture?: ReactNode;
  /** In place of the picture and its text. */
  form?: ReactNode;
  /** What has to succeed before the next phase. */
  finish?: (next: () => void) => void;
};

type InstallTexts = StepTexts & { phases: Record<1 | 2 | 3 | 4, { description: string }> };

type Props = Pick<DeviceStepProps<RegisteredDevice, InstallTexts>, 'texts' | 'data' | 'goOn'> & {
  pictures: InstallationPictures;
  /** What the installer does before the device is awaited; cabling, unless it is something else. */
  phases?: readonly [Phase, Phase, Phase];
  wifi?: Wifi;
  busy?: boolean;
};

/** The device gets its power, or over Wi-Fi the network's code: it may report before the installer goes on. */
const starting = 3;
const waiting = 4;

export const framed = (Picture: ComponentType<IconProps>): Phase => ({
  picture: <Picture width="100%" height="100%" />,
});

/** Leads through the installation, then waits until the device reports how it went. */
export function InstallPhases({ texts, data, goOn, pictures, phases, wifi = {}, busy }: Props) {
  const { SvgPhase1, SvgPhase2, SvgPhase3, ConnectingSvg } = pictures;
  const [phase, setPhase] = useState(1);
  // The last phase has the way back where the way on was.
  useDoublePressGuard(phase);

  const showResult = (connectionStatus: boolean) => goOn({ connectionStatus });
  const status = useDeviceStatus(data, wifi, (success) => {
    // Before the last phase, a report waits until the installer gets there. Under the result page the last phase stays
    // current: a later report corrects that page.
    const shows = phase === waiting;
    if (shows) showResult(success);
    return shows;
  });
  // From the result there is nothing left to wait for: the installer checks everything once more.
  useReturn(useLatest(() => setPhase(1)));

  const next = () => {
    const following = phase + 1;
    setPhase(following);
    if (following === starting) status.listen();
    const known = following === waiting ? status.known() : undefined;
    if (known !== undefined) showResult(known);
  };
  const [first, second, third] = phases ?? [SvgPhase1, SvgPhase2, SvgPhase3].map(framed);
  const { picture, form, finish } = [first, second, third, { picture: <ConnectingSvg /> } as Phase][
    phase - 1
  ];

  return (
    <WizardStep
      progress={18 + 9 * phase}
      texts={texts}
      busy={busy}
      onCancel={phase === 1 ? undefined : () => setPhase(phase - 1)}
      onContinue={phase === waiting ? undefined : () => (finish ? finish(next) : next())}
    >
      {form ?? (
        <FramedPicture picture={picture}>
          <PictureText text={texts.phases[phase as 1 | 2 | 3 | 4].description} />
        </FramedPicture>
      )}
    </WizardStep>
  );
}
