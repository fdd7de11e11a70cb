import { central } from '@/platform/bluetooth';
import type { SmartPanelDevice } from './panel';

export const PanelNotifyCharacteristicUuid = 'c298e090-71a7-421e-a2c5-0f99c5489c99';
export const PanelWriteCharacteristicUuid = '08a4a09f-f1f8-4696-a608-e06241f0a103';

type Panel = Pick<SmartPanelDevice, 'id' | 'advertising'>;

/** The phone leaves some of its operations unanswered. */
const patience = 15_000;

async function inTime<Result>(operation: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The panel did not answer in time')), patience);
  });
  return Promise.race([operation, late]).finally(() => clearTimeout(timer));
}

/** One at a time: nobody finds a panel that is connected. */
let held: { id: string; opened: Promise<void> } | undefined;

central.onClosed((id) => {
  if (held?.id === id) held = undefined;
});

export async function releasePanel() {
  const panel = held;
  held = undefined;
  // One that has gone by itself can't be disconnected, and needn't be.
  if (panel) await inTime(central.close(panel.id)).catch(() => {});
}

const serviceOf = ({ advertising }: Panel) => {
  const [service] = advertising.serviceUUIDs ?? [];
  if (!service) throw new Error('The panel names no service');
  return service;
};

/** Connects the panel unless it is, and lets go of any other. */
export async function holdPanel(panel: Panel) {
  const { id } = panel;
  if (held?.id === id) return held.opened;
  const service = serviceOf(panel);
  await releasePanel();

  const own = { id, opened: inTime(central.open(id, service, PanelNotifyCharacteristicUuid)) };
  held = own;
  try {
    await own.opened;
  } catch (error) {
    if (held === own) await releasePanel();
    throw error;
  }
}

/** A panel that was lost on the way is connected anew. */
export async function writeToPanel(panel: Panel, value: number[]) {
  await holdPanel(panel);
  await inTime(central.write(panel.id, serviceOf(panel), PanelWriteCharacteristicUuid, value));
}
