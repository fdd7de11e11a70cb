import { useNavigation } from '@react-navigation/native';
import type { FieldRow } from '@/components/details/FieldRows';
import type { StepTexts } from '@/components/packages/PackageStep';
import { SummaryStep } from '@/components/wizard/SummaryStep';
import { failureText, type ServiceResult } from '@/core/backend/results';
import type { DeviceData, PackageChoice } from '@/core/devices/payloads';
import type { Navigation } from '@/core/navigation/screen';
import type { Wait } from '@/core/navigation/useLongSend';
import { useTexts } from '@/texts/texts';
import type { AddDevice, DeviceAddition } from './addingDevices';
import { DevicePackageCard } from './DevicePackageCard';
import type { DeviceStepProps } from './deviceStep';
import { returnToDevices } from './returnToDevices';
import { SummaryRows } from './SummaryRows';

type Texts = Omit<StepTexts, 'continue'> &
  Record<'confirm' | 'generalInformations' | 'packageNotSelected', string> & {
    errorTitle?: string;
    /** Closes the sheet that reports a failure. */
    okay?: string;
    /** Shown after an edited device was stored. */
    successDescription?: string;
  };

type Data = Pick<DeviceData, 'deviceType' | 'deviceName' | 'serialNo' | 'premiseId'> &
  PackageChoice & {
    /** Comes with a new device only. */
    addDevice?: AddDevice;
  };

type Props = Pick<DeviceStepProps<Data, Texts>, 'texts' | 'data' | 'device'> & {
  rows: FieldRow[];
  send: (wait: Wait) => Promise<ServiceResult>;
  /** Replaces what follows by default: the wizard's last page or, after an edit, the premise's devices. */
  onSent?: () => void;
  /** Opens the list that shows whether a request without a reply was carried out: by default the premise's devices. */
  toList?: () => void;
  /** Needed if `send` adds something other than the device. */
  addition?: DeviceAddition;
};

/** The last step of every family: shows what the steps have gathered, and sends it. */
export function DeviceSummary(props: Props) {
  const { texts, data, device, rows, send, onSent, toList = returnToDevices, addition } = props;
  const navigation = useNavigation<Navigation>();
  const words = useTexts((table) => table.ScreenCustomers.ScreenCustomerAddWizard.components.PackageItem);
  const failure = useTexts((table) => table.failure);
  const { premiseId, packages, addDevice } = data;

  const leave = () => {
    if (device) returnToDevices(texts.successDescription);
    else navigation.navigate('ScreenDeviceFormWizardFinish', { premiseId });
  };

  return (
    <SummaryStep
      texts={{ ...words, ...texts, continue: texts.confirm }}
      packages={packages}
      renderPackage={(pack) => <DevicePackageCard pack={pack} />}
      send={(wait) => (addDevice ? addDevice({ data, send: () => send(wait), addition }) : send(wait))}
      onSent={onSent ?? leave}
      toList={toList}
      failure={(result) => ({
        title: texts.errorTitle ?? '',
        description: failureText(result, failure.operationNotPerformed, { serverErrors: true }),
        okay: texts.okay ?? failure.okay,
      })}
    >
      <SummaryRows title={texts.generalInformations} rows={rows} />
    </SummaryStep>
  );
}
