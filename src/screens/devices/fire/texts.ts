/*
 * Narrows the full text table to the part for fire panels.
 */
import { deviceForm } from '@/texts/sections';
import type { TextTable } from '@/texts/texts';

export const fireForm = (texts: TextTable) => deviceForm(texts).ScreenDeviceFireForm;

export type FireTexts = ReturnType<typeof fireForm>;
