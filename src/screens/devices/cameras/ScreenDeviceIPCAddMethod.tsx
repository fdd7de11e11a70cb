/*
 * Offers the ways to add a camera as a group of radio cards and sends the wizard down the branch
 * of the chosen one. The pressed card is kept in state, and the continue handler is undefined
 * until there is one. A method with its own `next` goes there directly and adds nothing to the
 * wizard's data. The camera server's method runs the account check first, whose callback supplies
 * the `userId` that the server's steps work with.
 */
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

/** The camera server has no `next`: it needs the customer's account first. */
const addMethods: { texts: keyof Texts['addMethodTexts']; next?: RouteName }[] = [
  { texts: 'korvaneFirmware', next: 'ScreenDeviceIPCInfoPartTwo' },
  { texts: 'korvaneBridge', next: 'ScreenDeviceIPCSelectCommunicationDevice' },
  { texts: 'korvaneServer' },
];

function AddMethod({ data, texts, goOn }: DeviceStepProps<{ customerId: string }, Texts, ServerCameraData>) {
  const sizes = useSizes(designValues);
  // Holds the entry of `addMethods` itself. The list is created once for the module, so comparing
  // entries with `===` stays valid from render to render.
  const [chosen, setChosen] = useState<(typeof addMethods)[number]>();
  const account = useVideoAccount(data.customerId, texts, (userId) =>
    goOn({ userId }, 'ScreenDeviceIPCServerSelectCamera'),
  );

  return (
    <WizardStep
      progress={14}
      texts={texts}
      onContinue={chosen && (() => (chosen.next ? goOn({}, chosen.next) : account.check()))}
    >
      <WizardFields>
        {addMethods.map((method) => (
          <TouchableOpacity
            key={method.texts}
            accessibilityRole="radio"
            aria-checked={method === chosen}
            onPress={() => {
              // Comes with each press, so that an account check begun for the camera server
              // doesn't lead on to the server's cameras after another method is picked.
              account.cancel();
              setChosen(method);
            }}
            style={[styles.card, method === chosen && styles.chosen, sizes.addMethodCardContainerSize]}
          >
            <Text
              text={texts.addMethodTexts[method.texts].title}
              style={[styles.title, sizes.addMethodCardTitleSize]}
            />
            <Text
              text={texts.addMethodTexts[method.texts].description}
              style={[styles.description, sizes.addMethodCardDescriptionSize]}
            />
          </TouchableOpacity>
        ))}
      </WizardFields>
    </WizardStep>
  );
}

/**
 * There is no `next` here because the route depends on the choice, so both calls of `goOn` above
 * name it themselves.
 */
export const ScreenDeviceIPCAddMethod = deviceStep(AddMethod, {
  texts: (table) => cameraForm(table).ScreenDeviceIPCAddMethod,
});

/**
 * Each `variableName` is the key under which `sizes` is read above, so the two must be renamed
 * together. `as const` keeps the names as literal types.
 */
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

/**
 * A card that isn't chosen has a border too, only transparent. Choosing a card therefore changes
 * its colours without shifting its contents by the 2 units of border.
 */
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
