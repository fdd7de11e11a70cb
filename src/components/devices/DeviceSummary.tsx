import { useNavigation } from '@react-navigation/native';
import type { FieldRow } from '@/components/details/FieldRows';
import type { StepTexts } from '@/components/packages/PackageStep';
import { SummaryStep } from '@/components/wizard/SummaryStep';
import type { ServiceResult } from '@/core/backend/results';
import type { DevicePackageSection } from '@/core/devices/payloads';
import type { Navigation } from '@/core/navigation/screen';
import type { Wait } from '@/core/navigation/useLongSend';
import { useTexts } from '@/texts/texts';
import { DevicePackageCard } from './DevicePackageCard';
import type { DeviceStepProps } from './deviceStep';
import { returnToDevices } from './returnToDevices';
import { SummaryRows } from './SummaryRows';

type Texts = Omit<StepTexts, 'continue'> &
  Record<'confirm' | 'generalInformations' | 'packageNotSelected', string> & {
    errorTitle?: string;
    /** Closes the sheet that reports a failure. */
    okay?: string;
    /** Said once an edited device is stored. */
    successDescription?: string;
  };

type Data = { premiseId: string; packages: DevicePackageSection[] };

type Props = Pick<DeviceStepProps<Data, Texts>, 'texts' | 'data' | 'device'> & {
  rows: FieldRow[];
  send: (wait: Wait) => Promise<ServiceResult>;
  /** What follows in place of the wizard's last page, or of the premise's devices after an edit. */
  onSent?: () => void;
  /** Where it shows what came of a request without a reply: among the premise's devices, unless named. */
  toList?: () => void;
};

/** The last step of every family: shows what the device will be, and sends it. */
export function DeviceSummary({ texts, data, device, rows, send, onSent, toList = returnToDevices }: Props) {
  const navigation = useNavigation<Navigation>();
  const words = useTexts((table) => table.ScreenCustomers.ScreenCustomerAddWizard.components.PackageItem);
  const failure = useTexts((table) => table.failure);
  const { premiseId, packages } = data;

  const leave = () => {
    if (device) returnToDevices(texts.successDescription);
    else navigation.navigate('ScreenDeviceFormWizardFinish', { planTheService: false, premiseId });
  };

  return (
    <SummaryStep
      texts={{ ...words, ...texts, continue: texts.confirm }}
      packages={packages}
      renderPackage={(pack) => <DevicePackageCard pack={pack} />}
      send={send}
      onSent={onSent ?? leave}
      toList={toList}
      failure={{
        title: texts.errorTitle ?? '',
        description: failure.operationNotPerformed,
        okay: texts.okay ?? failure.okay,
      }}
    >
      <SummaryRows title={texts.generalInformations} rows={rows} />
    </SummaryStep>
  );
}
