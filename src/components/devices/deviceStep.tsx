import type { ComponentType } from 'react';
import type { Device } from '@/core/backend/records';
import type { Mode } from '@/core/devices/payloads';
import type { RouteName } from '@/core/navigation/routes';
import type { ScreenProps } from '@/core/navigation/screen';
import { useTexts, type TextTable } from '@/texts/texts';

/** What the steps have gathered so far. An edited device comes with it as it is stored. */
export type DeviceStepParams<Data = any> = { data: Data; device?: Device };

export type DeviceStepProps<Data = any, Texts = any> = DeviceStepParams<Data> & {
  mode: Mode;
  texts: Texts;
  /**
   * Opens the next step with what this one adds. Some choices lead elsewhere than the flow. Nothing holds what is added
   * against the data that the next step expects: whoever changes one looks at the other.
   */
  goOn: (gathered?: object, to?: RouteName) => void;
};

/** What tells the adding of a device from its editing, at one step. The last one has no next. */
type Flow<Texts> = { texts: (table: TextTable) => Texts; next?: RouteName };

/** A step as a screen: adding and editing are the same component with another flow. */
export const deviceStep = <Data, Texts>(
  Step: ComponentType<DeviceStepProps<Data, Texts>>,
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
