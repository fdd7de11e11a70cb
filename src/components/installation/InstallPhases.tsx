import { useState, type ComponentType, type ReactNode } from 'react';
import type { DeviceStepProps } from '@/components/devices/deviceStep';
import { useDoublePressGuard } from '@/components/kit/DoublePressGuard';
import type { StepTexts } from '@/components/packages/PackageStep';
import { WizardStep } from '@/components/wizard/WizardStep';
import type { IconProps } from '@/core/icons/icon';
import { useReturn } from '@/core/navigation/useReturn';
import { FramedPicture, PictureText } from './FramedPicture';
import type { RegisteredDevice, RegisteredDeviceData } from './installation';
import type { InstallationPictures } from './pictures';
import { useDeviceStatus, type Wifi } from './useDeviceStatus';

type Phase = {
  /** Shown in a frame, above the instructions. */
  picture?: ReactNode;
  /** Replaces the picture and the instructions. */
  form?: ReactNode;
  /** Runs when the installer continues, and calls `next` if it succeeds. */
  finish?: (next: () => void) => void;
};

type InstallTexts = StepTexts & { phases: Record<1 | 2 | 3 | 4, { description: string }> };

type Step = DeviceStepProps<RegisteredDevice, InstallTexts, RegisteredDeviceData>;

type Props = Pick<Step, 'texts' | 'data' | 'goOn'> & {
  pictures: InstallationPictures;
  /** What the installer does before the application waits for the device. By default this is the cabling. */
  phases?: readonly [Phase, Phase, Phase];
  wifi?: Wifi;
  busy?: boolean;
};

/** In this phase the device gets power or scans the Wi-Fi's QR code, and may report before the installer continues. */
const listeningPhase = 3;
const lastPhase = 4;

export const framed = (Picture: ComponentType<IconProps>): Phase => ({
  picture: <Picture width="100%" height="100%" />,
});

/** Guides the installer through the installation, then waits until the device reports whether it has connected. */
export function InstallPhases({ texts, data, goOn, pictures, phases, wifi = {}, busy }: Props) {
  const { SvgPhase1, SvgPhase2, SvgPhase3, ConnectingSvg } = pictures;
  const [phase, setPhase] = useState(1);
  // In the last phase, the button to go back takes the place of the one to continue.
  useDoublePressGuard(phase);

  const showResult = (connectionStatus: boolean) => goOn({ connectionStatus });
  const status = useDeviceStatus(data, wifi, (success) => {
    // Before the last phase, a report is kept until the installer gets there. While the result page is open on top,
    // `phase` is still the last one, so a later report corrects that page.
    const shows = phase === lastPhase;
    if (shows) showResult(success);
    return shows;
  });
  // An installer who comes back from the result has no report to wait for, and checks all phases again.
  useReturn(() => setPhase(1));

  const next = () => {
    const following = phase + 1;
    setPhase(following);
    if (following === listeningPhase) status.listen();
    const known = following === lastPhase ? status.known() : undefined;
    if (known !== undefined) showResult(known);
  };
  const beforeLast = phases ?? [SvgPhase1, SvgPhase2, SvgPhase3].map(framed);
  const { picture, form, finish }: Phase = [...beforeLast, { picture: <ConnectingSvg /> }][phase - 1];

  return (
    <WizardStep
      progress={18 + 9 * phase}
      texts={texts}
      busy={busy}
      onCancel={phase === 1 ? undefined : () => setPhase(phase - 1)}
      onContinue={phase === lastPhase ? undefined : () => (finish ? finish(next) : next())}
    >
      {form ?? (
        <FramedPicture picture={picture}>
          <PictureText text={texts.phases[phase as 1 | 2 | 3 | 4].description} />
        </FramedPicture>
      )}
    </WizardStep>
  );
}
