import type { Numbered } from '@/core/backend/records';
import { buildRecords } from '@/core/devices/partLists';

/** How many detectors a loop has room for. */
export const loopCapacity = 125;

const loopsOfModel: Record<string, number> = { 'Juno-Net': 4, 'G-One': 1, Gekko: 4 };

/** The labels are the same in every language. */
export const detectorTypes = {
  smoke: 'Duman Dedektörü',
  heat: 'Isı Dedektörü',
  combo: 'Duman + Isı Dedektörü',
  panic: 'Yangın Alarm Butonu',
  siren: 'Siren',
  flasher: 'Flaşör',
  'flasher-siren': 'Flaşörlü siren',
  input_module: 'Giriş Modülü',
  output_module: 'Çıkış Modülü',
  combo_module: 'Giriş + Çıkış Modülü',
  conventional_module: 'Konvansiyonel Modül',
};

export type FireDetectorEntry = {
  loopNo: number;
  /** Its address in the loop. */
  detectorNo: number;
  detectorName: string;
  detectorType: string;
  areaId: string;
  areaName: string;
};

/** A loop that isn't used may still hold detectors: `saveLoop` leaves them there when it moves the name. */
export type FireLoopEntry = {
  value: number;
  name: string;
  isUsed: boolean;
  detectors: Numbered<FireDetectorEntry>;
};
export type FireLoops = Numbered<FireLoopEntry>;

/** Every loop that a panel of the model has, none of them used. */
export const getModelLoopNumbers = (deviceModel: string): FireLoops =>
  buildRecords(loopsOfModel[deviceModel] ?? 0, (value) => ({
    value,
    name: '',
    isUsed: false,
    detectors: {},
  }));

export const usedLoops = (loops: FireLoops) => Object.values(loops).filter(({ isUsed }) => isUsed);

export const freeLoops = (loops: FireLoops) => Object.values(loops).filter(({ isUsed }) => !isUsed);

const changeLoop = (loops: FireLoops, value: number, changes: Partial<FireLoopEntry>): FireLoops => ({
  ...loops,
  [value]: { ...loops[value], ...changes },
});

type NamedLoop = Pick<FireLoopEntry, 'value' | 'name'>;

/** Another number means another loop: the name moves there, and the old loop is no longer used. */
export function saveLoop(loops: FireLoops, { value, name }: NamedLoop, stored?: NamedLoop) {
  const withoutOld = stored ? changeLoop(loops, stored.value, { isUsed: false }) : loops;
  return changeLoop(withoutOld, value, { name, isUsed: true });
}

export const deleteLoop = (loops: FireLoops, { value }: NamedLoop) =>
  changeLoop(loops, value, { isUsed: false, detectors: {} });

export const detectorsOf = (loops: FireLoops) =>
  usedLoops(loops).flatMap(({ detectors }) => Object.values(detectors));

/** The free addresses of a loop. If the `stored` detector is in this loop, its own address comes first. */
export function freeAddresses(loop?: FireLoopEntry, stored?: FireDetectorEntry) {
  if (!loop) return [];
  const addresses = Array.from({ length: loopCapacity }, (_, index) => index + 1);
  const free = addresses.filter((address) => !loop.detectors[address]);
  return stored?.loopNo === loop.value ? [stored.detectorNo, ...free] : free;
}

export function deleteDetector(loops: FireLoops, { loopNo, detectorNo }: FireDetectorEntry) {
  const { [detectorNo]: _, ...detectors } = loops[loopNo].detectors;
  return changeLoop(loops, loopNo, { detectors });
}

export function saveDetector(loops: FireLoops, detector: FireDetectorEntry, stored?: FireDetectorEntry) {
  const { loopNo, detectorNo } = detector;
  const withoutOld = stored ? deleteDetector(loops, stored) : loops;
  return changeLoop(withoutOld, loopNo, {
    detectors: { ...withoutOld[loopNo].detectors, [detectorNo]: detector },
  });
}
