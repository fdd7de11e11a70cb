import type { FieldRow } from '@/components/details/FieldRows';
import { communicationModules } from '@/core/devices/communicationModules';
import { textFor } from '@/texts/texts';
import type { PanelData } from './panelConfig';

type Labels = Record<string, string>;

type SummaryTexts = {
  INTRUSION: string;
  informationFields: Labels;
  communicationMethods: Labels;
  /** By method. */
  additionalFields: object & { deviceSpecificFields?: Record<string, Labels> };
};

/** The rows of a panel's summary. Which there are, beside the general ones, is said by the texts. */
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
