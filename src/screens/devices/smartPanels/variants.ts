import type { ScreenProps } from '@/core/navigation/screen';
import { deviceForm } from '@/texts/sections';
import type { TextTable } from '@/texts/texts';

/** Both kinds of panel go through the same steps, but each has its own routes and texts. */
export type Variant = 'Ostra365' | 'Ostra365Xl';

type Rules = {
  vendor: string;
  /** The vendor that the panel is stored under. */
  storedVendor: (chosen: string) => string;
  /** The service by which panels of that model are found. */
  scanService: (model: string) => string;
  /** The way out of the result step shows while something is still going on. */
  showsWayOutEarly: boolean;
};

export const Ostra365ScanServiceUuid4G = 'd0db3208-e5a2-4d9b-9119-06371afc72d5';
export const Ostra365ScanServiceUuid = '8cadeb76-dce4-4716-9f20-fd91c28cbb7a';
export const Ostra365XlScanServiceUuid = '73fa7970-132a-4b26-af11-84302cc06baf';

export const variants: Record<Variant, Rules> = {
  Ostra365: {
    vendor: 'OSTRA365',
    storedVendor: (chosen) => chosen,
    scanService: (model) => (model === '4G' ? Ostra365ScanServiceUuid4G : Ostra365ScanServiceUuid),
    showsWayOutEarly: true,
  },
  Ostra365Xl: {
    vendor: 'OSTRA365XL',
    // The platform knows both kinds by one name; the model tells them apart.
    storedVendor: () => 'OSTRA365',
    scanService: () => Ostra365XlScanServiceUuid,
    showsWayOutEarly: false,
  },
};

export type StepProps<Params extends object = object> = ScreenProps<Params> & { variant: Variant };

export const stepRoute = <Step extends string>(variant: Variant, step: Step) =>
  `Screen${variant}${step}` as const;

type FormTexts = ReturnType<typeof deviceForm>['ScreenOstra365Form'];
type NameIn<Key> = Key extends `ScreenOstra365${infer Name}` ? Name : never;
type Step = NameIn<keyof FormTexts>;

/** `useTexts(stepTexts(variant, 'Scan'))`: the Xl's texts have the same keys. */
export const stepTexts =
  <Name extends Step>(variant: Variant, step: Name) =>
  (table: TextTable) => {
    const form: Record<string, unknown> = deviceForm(table)[`Screen${variant}Form`];
    return form[stepRoute(variant, step)] as FormTexts[`ScreenOstra365${Name}`];
  };
