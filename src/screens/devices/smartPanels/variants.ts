import type { deviceCatalog } from '@/core/devices/catalogue';
import type { ScreenProps } from '@/core/navigation/screen';
import { deviceForm } from '@/texts/sections';
import type { TextTable } from '@/texts/texts';

/** Both kinds of panel go through the same steps, but each has its own routes and texts. */
export type Variant = 'Ostra365' | 'Ostra365Xl';

type Rules = {
  vendor: keyof typeof deviceCatalog.SMART_PANEL;
  /** The vendor that the panel is stored under. */
  storedVendor: (chosen: string) => string;
  /** The service by which panels of that model are found. */
  scanService: (model: string) => string;
  /** The result step shows its continue button while it is busy, but disabled. */
  showsContinueWhileBusy: boolean;
};

export const Ostra365ScanServiceUuid4G = 'd0db3208-e5a2-4d9b-9119-06371afc72d5';
export const Ostra365ScanServiceUuid = '8cadeb76-dce4-4716-9f20-fd91c28cbb7a';
export const Ostra365XlScanServiceUuid = '73fa7970-132a-4b26-af11-84302cc06baf';

export const variants: Record<Variant, Rules> = {
  Ostra365: {
    vendor: 'OSTRA365',
    storedVendor: (chosen) => chosen,
    scanService: (model) => (model === '4G' ? Ostra365ScanServiceUuid4G : Ostra365ScanServiceUuid),
    showsContinueWhileBusy: true,
  },
  Ostra365Xl: {
    vendor: 'OSTRA365XL',
    // The backend stores both kinds under one vendor. The model distinguishes them.
    storedVendor: () => 'OSTRA365',
    scanService: () => Ostra365XlScanServiceUuid,
    showsContinueWhileBusy: false,
  },
};

export type StepProps<Params extends object = object> = ScreenProps<Params> & { variant: Variant };

export const stepRoute = <Step extends string>(variant: Variant, step: Step) =>
  `Screen${variant}${step}` as const;

type FormTexts = ReturnType<typeof deviceForm>['ScreenOstra365Form'];
type NameIn<Key> = Key extends `ScreenOstra365${infer Name}` ? Name : never;
type Step = NameIn<keyof FormTexts>;

/** A selector for `useTexts`. Its type is that of the Ostra365's texts: the Xl's have the same keys. */
export const stepTexts =
  <Name extends Step>(variant: Variant, step: Name) =>
  (table: TextTable) => {
    const form: Record<string, unknown> = deviceForm(table)[`Screen${variant}Form`];
    return form[stepRoute(variant, step)] as FormTexts[`ScreenOstra365${Name}`];
  };
