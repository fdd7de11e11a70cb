import { returnTo } from '@/core/navigation/ways';

/** Back to the devices of the premise. They say what was `saved`: a sheet of the step before would close with it. */
export const returnToDevices = (saved?: string) => returnTo('ScreenPremiseDevices', { saved });
