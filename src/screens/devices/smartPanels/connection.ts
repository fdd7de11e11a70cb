import { pause } from '@/core/pause';
import { waits } from '@/core/waits';
import { central } from '@/platform/bluetooth';
import type { SmartPanelDevice } from './panel';

export const PanelNotifyCharacteristicUuid = 'c298e090-71a7-421e-a2c5-0f99c5489c99';
export const PanelWriteCharacteristicUuid = '08a4a09f-f1f8-4696-a608-e06241f0a103';

type Panel = Pick<SmartPanelDevice, 'id' | 'advertising'>;
type Connection = { ready: Promise<void>; isReady: boolean };

/** Some of the phone's Bluetooth operations never settle. */
export async function withTimeout<Result>(operation: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The Bluetooth operation timed out')), waits.panelAnswer);
  });
  return Promise.race([operation, late]).finally(() => clearTimeout(timer));
}

/** Without this pause, an operation that fails at once would be retried in a tight loop. */
export const pauseBeforeRetry = () => pause(1000);

/** The id of the panel that is being set up. Any other one is disconnected, or scans wouldn't find it. */
let held: string | undefined;
/** The connection to that panel, if there is one. */
let connection: Connection | undefined;

const lossListeners = new Set<() => void>();

central.onClosed((id) => {
  // Ignores failed attempts: their promise rejects, and their end may only be reported during the next attempt.
  if (id !== held || !connection?.isReady) return;
  connection = undefined;
  lossListeners.forEach((listener) => listener());
});

async function close(id: string) {
  connection = undefined;
  // This fails if the panel has disconnected by itself.
  await withTimeout(central.close(id)).catch(() => {});
}

export async function releasePanel() {
  const panel = held;
  held = undefined;
  if (panel && connection) await close(panel);
}

const serviceOf = ({ advertising }: Panel) => {
  const [service] = advertising.serviceUUIDs ?? [];
  if (!service) throw new Error('The panel advertises no service');
  return service;
};

function connect(panel: Panel) {
  const open = () => central.open(panel.id, serviceOf(panel), PanelNotifyCharacteristicUuid);
  const own: Connection = {
    isReady: false,
    ready: withTimeout(
      open().catch((error) => {
        // On Android the first attempt often fails. There is no second one if the connection was given up meanwhile.
        if (connection !== own) throw error;
        return open();
      }),
    ).then(() => void (own.isReady = true)),
  };
  return own;
}

/** Connects the panel unless it is connected. A failure closes the connection: phones get stuck in old ones. */
async function withConnection(panel: Panel, work?: () => Promise<void>) {
  const own = (connection ??= connect(panel));
  try {
    await own.ready;
    await work?.();
  } catch (error) {
    if (connection === own) await close(panel.id);
    throw error;
  }
}

export const isConnected = ({ id }: Panel) => id === held && !!connection?.isReady;

/** Connects the panel, and disconnects any other. */
export async function holdPanel(panel: Panel) {
  // Not awaited: if the installer left meanwhile, this panel wouldn't be `held` yet, and would stay connected.
  if (panel.id !== held) void releasePanel();
  held = panel.id;
  await withConnection(panel);
}

/** Reconnects the panel whenever it disconnects by itself, until the returned function is called. */
export function keepConnected(panel: Panel) {
  let wanted = true;
  const connectAgain = async () => {
    // If the installer leaves the set-up meanwhile, the panel must stay disconnected, or scans wouldn't find it.
    while (wanted && panel.id === held && !connection?.isReady)
      await withConnection(panel).catch(pauseBeforeRetry);
  };
  lossListeners.add(connectAgain);
  return () => {
    wanted = false;
    lossListeners.delete(connectAgain);
  };
}

export async function writeToPanel(panel: Panel, value: number[]) {
  // The installer may have left the set-up while the command was enciphered. The panel must stay disconnected then.
  if (panel.id !== held) throw new Error('The panel was released');
  await withConnection(panel, () =>
    withTimeout(central.write(panel.id, serviceOf(panel), PanelWriteCharacteristicUuid, value)),
  );
}
