import { returnTo } from '@/core/navigation/ways';

/** Returns to the premise's devices. That list shows the `saved` message: the wizard's sheets close with the wizard. */
export const returnToDevices = (saved?: string) => returnTo('ScreenPremiseDevices', { saved });
