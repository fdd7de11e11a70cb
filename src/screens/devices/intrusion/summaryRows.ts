import type { FieldRow } from '@/components/details/FieldRows';
import { communicationModules } from '@/core/devices/communicationModules';
import { textFor } from '@/texts/texts';
import type { PanelData } from './panelConfig';

type Labels = Record<string, string>;

type SummaryTexts = {
  INTRUSION: string;
  informationFields: Labels;
  communicationMethods: Labels;
  /** Labels of further rows, by method or, in `deviceSpecificFields`, by brand. */
  additionalFields: object & { deviceSpecificFields?: Record<string, Labels> };
};

/** The rows of a panel's summary. The texts decide which rows a method or a brand adds to the general ones. */
export function summaryRows(data: PanelData, texts: SummaryTexts): FieldRow[] {
  const { communicationMethod, deviceBrand } = data;
  const { deviceSpecificFields = {}, ...byMethod } = texts.additionalFields;
  const labels: Labels = {
    ...texts.informationFields,
    ...textFor(byMethod as Record<string, Labels>, communicationMethod),
    ...textFor(deviceSpecificFields, deviceBrand),
  };
  const values: Record<string, unknown> = {
    ...data,
    deviceType: texts.INTRUSION,
    communicationModule:
      textFor(texts.communicationMethods, communicationMethod) ??
      textFor(communicationModules, communicationMethod)?.label,
  };
  return Object.entries(labels).map(([key, label]) => ({ label, value: values[key] as FieldRow['value'] }));
}
