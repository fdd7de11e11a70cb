/** After the panel has named a network. */
const networkPause = 5000;

/**
 * How long the application leaves a smart panel in peace, in milliseconds. The sandbox's panels don't need that: tests
 * shorten these pauses, but no limit of a request or an answer.
 */
export const panelPauses = [10_000, networkPause, 2500];
export const quick = (pause: number) => pause / 20;
export const quickNetworkPause = quick(networkPause);

/** How long the application waits for what a panel may never say. */
export const panelLimits = [15_000, 60_000];
