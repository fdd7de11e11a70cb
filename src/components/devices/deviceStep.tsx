import type { ComponentType } from 'react';
import type { Device } from '@/core/backend/records';
import type { Mode } from '@/core/devices/payloads';
import type { RouteName } from '@/core/navigation/routes';
import type { ScreenProps } from '@/core/navigation/screen';
import { useTexts, type TextTable } from '@/texts/texts';

/** `data` is what the steps have gathered so far; `device` is the stored device if one is edited. */
export type DeviceStepParams<Data = any> = { data: Data; device?: Device };

/**
 * `Data` is what the step needs from the earlier ones, `Gathered` what all steps of the device gather together.
 * The compiler checks what a step hands on, but not that the later steps get everything they need.
 */
export type DeviceStepProps<Data, Texts = any, Gathered = Data> = DeviceStepParams<Data> & {
  mode: Mode;
  texts: Texts;
  /** Opens the next step, or `to`, with the data that this step adds. */
  goOn: (gathered?: Partial<Gathered>, to?: RouteName) => void;
};

/** What differs between adding and editing a device at one step. The last step has no `next`. */
type Flow<Texts> = { texts: (table: TextTable) => Texts; next?: RouteName };

/** A step as a screen: adding and editing are the same component with another flow. */
export const deviceStep = <Data, Texts>(
  Step: ComponentType<DeviceStepProps<Data, Texts, any>>,
  { texts: textsOf, next }: Flow<Texts>,
) =>
  function DeviceStep({ navigation, route }: ScreenProps<DeviceStepParams<Data>>) {
    const texts = useTexts(textsOf);
    const { data, device } = route.params;
    return (
      <Step
        data={data}
        device={device}
        mode={device ? 'edit' : 'add'}
        texts={texts}
        goOn={(gathered, to = next) => {
          if (to) navigation.navigate(to, { device, data: { ...data, ...gathered } });
        }}
      />
    );
  };
