import type { ComponentProps } from 'react';
import type { DeviceStepProps } from '@/components/devices/deviceStep';
import { DeviceSummary } from '@/components/devices/DeviceSummary';
import { _addCustomerDevicePackage, _getUserSubscriptionPackage } from '@/core/backend/packages';
import { rows } from '@/core/backend/results';
import { returnTo } from '@/core/navigation/ways';
import { deviceForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import type { RegisteredDeviceData } from './installation';

type Summary = ComponentProps<typeof DeviceSummary>;
type Texts = Summary['texts'] & { generalInformationsArray: string[] };

type Props = DeviceStepProps<RegisteredDeviceData, Texts> &
  Pick<Partial<Summary>, 'send' | 'onSent'> & { status: 'PENDING' | 'ACTIVE' };

/** Only the subscriptions show whether a purchase without a reply succeeded: the device exists either way. */
const toSubscriptions = () => returnTo('ScreenCustomerSubscriptions');

/** The device was created when it was registered: unless `send` is given, this summary only buys its package. */
export function RegisteredSummary({ status, ...step }: Props) {
  const { data, device, texts } = step;
  const types = useTexts((table) => deviceForm(table).ScreenDeviceFormGeneralInfo.deviceTypes);
  const values = [
    types[data.deviceType as keyof typeof types],
    data.deviceName,
    data.serialNo,
    data.deviceBrand,
    data.deviceModel,
    // The form of a stored device doesn't ask for the MAC address.
    ...(device ? [] : [data.deviceMacAddress]),
  ];
  const isBought = async () => {
    const held = await rows(_getUserSubscriptionPackage({ deviceId: data.deviceId }));
    // A device that is installed again may still have its old package, perhaps from another customer.
    return held?.some(
      ({ cancelled, customerId, devicePackageId }) =>
        !cancelled && customerId === data.customerId && devicePackageId === data.packages[0].data[0].id,
    );
  };
  return (
    <DeviceSummary
      {...step}
      toList={toSubscriptions}
      addition={{ deviceId: data.deviceId, data: data.packages, isStored: isBought }}
      rows={values.map((value, index) => ({ label: texts.generalInformationsArray[index], value }))}
      send={
        step.send ??
        (() =>
          _addCustomerDevicePackage({
            status,
            customerId: data.customerId,
            customerName: data.customerName,
            deviceId: data.deviceId,
            deviceName: data.deviceName,
            devicePackageId: data.packages[0].data[0].id,
          }))
      }
    />
  );
}
