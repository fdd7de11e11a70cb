/*
 * Narrows the text table to the camera form's section and types it.
 */
import { deviceForm } from '@/texts/sections';
import type { TextTable } from '@/texts/texts';

export const cameraForm = (texts: TextTable) => deviceForm(texts).ScreenDeviceIPCForm;

export type CameraTexts = ReturnType<typeof cameraForm>;
