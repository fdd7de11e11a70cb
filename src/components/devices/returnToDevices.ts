import { returnTo } from '@/core/navigation/ways';

/** Returns to the premise's devices. They show the `saved` message, since the wizard's sheets close with it. */
export const returnToDevices = (saved?: string) => returnTo('ScreenPremiseDevices', { saved });
