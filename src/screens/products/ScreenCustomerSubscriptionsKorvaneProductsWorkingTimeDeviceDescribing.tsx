/*
 * Collects the devices for a working time package before its summary. Devices are added through a
 * search sheet and removed after a confirmation, and both change one list in local state. That
 * list starts with the devices already linked to the package and is handed to the summary as
 * `describedDevices`.
 */
import { useState } from 'react';
import { Button, StyleSheet } from '@/components/kit/kit';
import { AddButton } from '@/components/lists/AddButton';
import { RowList } from '@/components/lists/ListTab';
import { useLoad } from '@/components/loading/useLoad';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { destructive, stateColor } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import { WizardStep } from '@/components/wizard/WizardStep';
import { _getCustomerPremises } from '@/core/backend/premises';
import type { Device } from '@/core/backend/records';
import { rows } from '@/core/backend/results';
import { SvgIconDeleteLight } from '@/core/icons/icons';
import type { ScreenProps } from '@/core/navigation/screen';
import { useObservable } from '@/core/observable';
import { useTexts } from '@/texts/texts';
import { DeviceCard } from './choices';
import type { ChosenPackageParams } from './data';
import { DescribeBottomSheet, describingTexts } from './DescribeBottomSheet';

/** Asks which devices the package covers, up to its limit. */
export function ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing({
  navigation,
  route,
}: ScreenProps<ChosenPackageParams>) {
  const { data, purchases } = route.params;
  // A package without `baseUnit` has no limit, because every length is below Infinity. With a
  // `baseUnit` of 3, the third device makes `hasRoom` 3 < 3, which is false, and the add button is
  // disabled.
  const { id: packageId, baseUnit = Infinity } = data.selectedSubscriptionPackage;
  const texts = useTexts(describingTexts);
  // The premises are loaded once for the step and handed to the sheet each time it opens.
  const premises = useLoad(() => rows(_getCustomerPremises(data.customerId)));
  // Devices that an earlier attempt has linked to the package stay linked, so they can't be removed.
  const linked = useObservable(purchases.linked)[packageId] ?? [];
  // `linked` counts only as the starting value. When it grows while this step stays mounted, the
  // list doesn't change, but the newly linked devices lose their delete button, since that check
  // reads `linked` on each render.
  const [described, setDescribed] = useState<Device[]>(linked);
  const finder = useSheet(DescribeBottomSheet);
  const question = useSheet(AlertBottomSheet);

  const hasRoom = described.length < baseUnit;
  const { buttonColor, buttonText } = colors.addDeviceButton;

  // The sheet gets the list as it is when it opens, along with the premises.
  const add = () =>
    finder.show({
      customerId: data.customerId,
      premises: premises.data ?? [],
      described,
      // Appends to the current state and not to the `described` that was captured when the sheet
      // opened, so that an earlier addition isn't lost.
      onAdd: (device) => setDescribed((now) => [...now, device]),
    });

  // Only opens the question; the device leaves the list when the user accepts.
  const askToRemove = (device: Device) => {
    const { title, description, delete: remove, cancel } = texts.deleteDeviceBottomSheet;
    question.show({
      BottomSheetIconKey: BottomSheetIconKeys.delete,
      title,
      description,
      acceptButtonText: remove,
      acceptButtonStyle: { backgroundColor: destructive.buttonColor },
      acceptCloses: true,
      // Compares ids and not objects, so the right device goes even if its record has been
      // replaced by an equal one.
      acceptHandler: () => setDescribed((now) => now.filter(({ id }) => id !== device.id)),
      cancelButtonText: cancel,
    });
  };

  // Handed to the step only while at least one device is described, so the summary never gets an
  // empty list from here. `purchases` goes along unchanged within the params.
  const goOn = () =>
    navigation.navigate('ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeSummary', {
      ...route.params,
      data: { ...data, describedDevices: described },
    });

  return (
    <WizardStep
      progress={80}
      texts={{ ...texts, cancel: texts.back }}
      load={premises}
      onContinue={described.length > 0 ? goOn : undefined}
    >
      <RowList
        rows={described}
        header={
          <AddButton
            text={texts.describeDevice}
            colors={{ buttonColor: stateColor(buttonColor, hasRoom ? 'active' : 'passive'), buttonText }}
            disabled={!hasRoom}
            onPress={add}
          />
        }
        renderRow={(device) => (
          <DeviceCard
            name={device.name}
            about={joined(' - ', device.premise?.name, joined(' / ', device.vendor, device.model))}
          >
            {!linked.some(({ id }) => id === device.id) && (
              <Button
                accessibilityLabel={texts.deleteDeviceBottomSheet.delete}
                buttonStyle={styles.remove}
                onPress={() => askToRemove(device)}
              >
                <SvgIconDeleteLight />
              </Button>
            )}
          </DeviceCard>
        )}
      />
    </WizardStep>
  );
}

/**
 * Leaves out missing and empty parts together with their separator. A device without a premise,
 * with vendor A and model B, gives "A / B"; with the premise Home it gives "Home - A / B".
 */
const joined = (sign: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(sign);

const colors = ColorTheme.ScreenCustomerSubscriptionsKorvaneProductsWorkingTimeDeviceDescribing;

// Enlarges the touch target without moving the icon.
const styles = StyleSheet.create({ remove: { padding: 12, margin: -12 } });
