import { central } from '@/platform/bluetooth';
import type { SmartPanelDevice } from './panel';

export const PanelNotifyCharacteristicUuid = 'c298e090-71a7-421e-a2c5-0f99c5489c99';
export const PanelWriteCharacteristicUuid = '08a4a09f-f1f8-4696-a608-e06241f0a103';

type Panel = Pick<SmartPanelDevice, 'id' | 'advertising'>;
/** `stands` as soon as it is ready. */
type Connection = { ready: Promise<void>; stands: boolean };

/** The phone leaves some of its operations unanswered. */
const timeout = 15_000;

export async function inTime<Result>(operation: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The panel did not answer in time')), timeout);
  });
  return Promise.race([operation, late]).finally(() => clearTimeout(timer));
}

export const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));
/** What fails at once would otherwise be tried without a break. */
export const beforeNextTry = () => pause(1000);

/** The panel that is being set up. One at a time: nobody finds a panel that is connected. */
let held: string | undefined;
/** Its connection, as long as there is one. */
let connection: Connection | undefined;

const losses = new Set<() => void>();

central.onClosed((id) => {
  // An attempt that fails says so itself, and its end may be reported when the next is under way.
  if (id !== held || !connection?.stands) return;
  connection = undefined;
  losses.forEach((tell) => tell());
});

async function close(id: string) {
  connection = undefined;
  // One that has gone by itself can't be disconnected, and needn't be.
  await inTime(central.close(id)).catch(() => {});
}

export async function releasePanel() {
  const panel = held;
  held = undefined;
  if (panel && connection) await close(panel);
}

const serviceOf = ({ advertising }: Panel) => {
  const [service] = advertising.serviceUUIDs ?? [];
  if (!service) throw new Error('The panel names no service');
  return service;
};

function connect(panel: Panel) {
  const open = () => central.open(panel.id, serviceOf(panel), PanelNotifyCharacteristicUuid);
  const own: Connection = {
    stands: false,
    ready: inTime(
      open().catch((error) => {
        // Android breaks off many a first connection. This one may also have been given up.
        if (connection !== own) throw error;
        return open();
      }),
    ).then(() => void (own.stands = true)),
  };
  return own;
}

/** Connects the panel unless it is. What fails is tried again on a new connection: phones get stuck in old ones. */
async function onConnection(panel: Panel, work?: () => Promise<void>) {
  const own = (connection ??= connect(panel));
  try {
    await own.ready;
    await work?.();
  } catch (error) {
    if (connection === own) await close(panel.id);
    throw error;
  }
}

/** Whether a command would reach the panel at once. */
export const isConnected = ({ id }: Panel) => id === held && !!connection?.stands;

/** Connects the panel, and lets go of any other. */
export async function holdPanel(panel: Panel) {
  // Not waited for: whoever leaves meanwhile has to find this one held, or it stays connected for nobody.
  if (panel.id !== held) void releasePanel();
  held = panel.id;
  await onConnection(panel);
}

/** Connects the panel again each time that it leaves by itself, until the returned function is called. */
export function keepConnected(panel: Panel) {
  let wanted = true;
  const connectAgain = async () => {
    // The installer may leave the set-up meanwhile, and the panel must stay free then.
    while (wanted && panel.id === held && !connection?.stands) await onConnection(panel).catch(beforeNextTry);
  };
  losses.add(connectAgain);
  return () => {
    wanted = false;
    losses.delete(connectAgain);
  };
}

export async function writeToPanel(panel: Panel, value: number[]) {
  // Enciphering takes time, and a panel whose set-up was left meanwhile must stay free.
  if (panel.id !== held) throw new Error('The panel was let go');
  await onConnection(panel, () =>
    inTime(central.write(panel.id, serviceOf(panel), PanelWriteCharacteristicUuid, value)),
  );
}
