/*
 * Provides the choice of packages for a smart panel and the summary that the installer confirms.
 * What the first page gathers is merged into the draft `data`, which goes on to the summary
 * together with the `device`. Confirming returns only the packages and the device to the result
 * step, so the draft's other values are just displayed here.
 */
import { DevicePackageCard } from '@/components/devices/DevicePackageCard';
import { DevicePackageStep } from '@/components/devices/DevicePackageStep';
import { SummaryRows } from '@/components/devices/SummaryRows';
import { ChosenPackages } from '@/components/wizard/SummaryStep';
import { WizardStep } from '@/components/wizard/WizardStep';
import type { DevicePackageSection } from '@/core/devices/payloads';
import { returnTo } from '@/core/navigation/ways';
import { deviceForm } from '@/texts/sections';
import { textFor, useTexts } from '@/texts/texts';
import type { SmartPanelDraft } from './draft';
import type { PanelParams } from './panel';
import { stepRoute, stepTexts, type StepProps } from './variants';

export function PackagesStep({
  variant,
  navigation,
  route,
}: StepProps<PanelParams & { data: SmartPanelDraft }>) {
  const { data, device } = route.params;
  const texts = useTexts(stepTexts(variant, 'SubscriptionPackages'));
  return (
    <DevicePackageStep
      progress={55}
      type="SMART_PANEL"
      texts={texts}
      goOn={(gathered) =>
        navigation.navigate(stepRoute(variant, 'Summary'), { data: { ...data, ...gathered }, device })
      }
    />
  );
}

/**
 * The draft alone has no guaranteed packages. The summary needs them, so it can only be opened
 * after the choice has been merged in.
 */
type SummaryParams = PanelParams & { data: SmartPanelDraft & { packages: DevicePackageSection[] } };

/** Sends no request: the result step, to which it returns, creates the device and shows the outcome. */
export function SummaryStep({ variant, route }: StepProps<SummaryParams>) {
  const { data, device } = route.params;
  const texts = useTexts(stepTexts(variant, 'Summary'));
  // Spread before the step's own texts, which therefore win where both have the same key.
  const words = useTexts((table) => table.ScreenCustomers.ScreenCustomerAddWizard.components.PackageItem);
  const types = useTexts((table) => deviceForm(table).ScreenDeviceFormGeneralInfo.deviceTypes);
  const { packages, type, name, serial, vendor, model } = data;
  // Paired with the labels by position: the first label gets the type, the second the name, and
  // the fifth the model. The labels must keep this order in each language, and a sixth one would
  // have an undefined value.
  const values = [textFor(types, type), name, serial, vendor, model];
  return (
    <WizardStep
      progress={100}
      texts={{ ...texts, continue: texts.confirm }}
      onContinue={() => returnTo(stepRoute(variant, 'Result'), { packages, device })}
    >
      <ChosenPackages
        texts={{ ...words, ...texts }}
        packages={packages}
        renderPackage={(pack) => <DevicePackageCard pack={pack} />}
      >
        <SummaryRows
          title={texts.generalInformations}
          rows={texts.generalInformationsArray.map((label, index) => ({ label, value: values[index] }))}
        />
      </ChosenPackages>
    </WizardStep>
  );
}
