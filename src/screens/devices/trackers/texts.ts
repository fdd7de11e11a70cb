/*
 * Picks the tracker form's texts from the table and derives their type from that.
 */
import { deviceForm } from '@/texts/sections';
import type { TextTable } from '@/texts/texts';

export const trackerForm = (texts: TextTable) => deviceForm(texts).ScreenDeviceMobileTrackingForm;

export type TrackerTexts = ReturnType<typeof trackerForm>;
