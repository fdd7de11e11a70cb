import { useState } from 'react';
import { deviceStep, type DeviceStepProps } from '@/components/devices/deviceStep';
import { StyleSheet, Text, TouchableOpacity } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { WizardFields } from '@/components/wizard/WizardFields';
import { WizardStep } from '@/components/wizard/WizardStep';
import type { RouteName } from '@/core/navigation/routes';
import { useSizes } from '@/core/sizes/sizes';
import type { ServerCameraData } from './cameras';
import { cameraForm, type CameraTexts } from './texts';
import { useVideoAccount } from './useVideoAccount';

type Texts = CameraTexts['ScreenDeviceIPCAddMethod'];

type CameraAddMethod = { id: number; type: string; title: string; description: string };

const addMethods: { id: number; type: string; texts: keyof Texts['addMethodTexts']; next?: RouteName }[] = [
  { id: 0, type: 'KORVANE_FİRMWARE', texts: 'korvaneFirmware', next: 'ScreenDeviceIPCInfoPartTwo' },
  { id: 1, type: 'KORVANE_BRIDGE', texts: 'korvaneBridge', next: 'ScreenDeviceIPCSelectCommunicationDevice' },
  { id: 2, type: 'KORVANE_SERVER', texts: 'korvaneServer' },
];

function AddMethod({
  data,
  texts,
  goOn,
}: DeviceStepProps<{ customerId: string }, Texts, ServerCameraData & CameraAddMethod>) {
  const sizes = useSizes(designValues);
  const [chosen, setChosen] = useState<number>();
  const account = useVideoAccount(data.customerId, texts, (userId) =>
    goOn({ userId }, 'ScreenDeviceIPCServerSelectCamera'),
  );

  const proceed = () => {
    const { id, type, texts: name, next } = addMethods.find((method) => method.id === chosen)!;
    if (next) goOn({ id, type, ...texts.addMethodTexts[name] }, next);
    else account.check();
  };

  return (
    <WizardStep progress={14} texts={texts} onContinue={chosen !== undefined && proceed}>
      <WizardFields>
        {addMethods.map(({ id, texts: name }) => (
          <TouchableOpacity
            key={id}
            accessibilityRole="radio"
            aria-checked={id === chosen}
            onPress={() => {
              account.cancel();
              setChosen(id);
            }}
            style={[styles.card, id === chosen && styles.chosen, sizes.addMethodCardContainerSize]}
          >
            <Text
              text={texts.addMethodTexts[name].title}
              style={[styles.title, sizes.addMethodCardTitleSize]}
            />
            <Text
              text={texts.addMethodTexts[name].description}
              style={[styles.description, sizes.addMethodCardDescriptionSize]}
            />
          </TouchableOpacity>
        ))}
      </WizardFields>
    </WizardStep>
  );
}

export const ScreenDeviceIPCAddMethod = deviceStep(AddMethod, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCAddMethod,
});

const designValues = [
  {
    variableName: 'addMethodCardContainerSize',
    values: {
      modelMarginTop: 15,
      modelPaddingTop: 24.5,
      modelPaddingBottom: 24.5,
      modelPaddingLeft: 12,
      modelPaddingRight: 12,
    },
  },
  { variableName: 'addMethodCardTitleSize', values: { modelFontSize: 14, modelMarginBottom: 3 } },
  { variableName: 'addMethodCardDescriptionSize', values: { modelFontSize: 10 } },
] as const;

const colors = ColorTheme.ScreenDeviceIPCAddMethod.addMethodCard;

const styles = StyleSheet.create({
  card: {
    borderWidth: 2,
    borderRadius: 5,
    borderColor: 'transparent',
    backgroundColor: colors.defaultBackgroundColor,
  },
  chosen: { borderColor: colors.selectedBorderColor, backgroundColor: colors.selectedBackgroundColor },
  title: { fontWeight: '500', color: colors.title },
  description: { color: colors.description },
});
