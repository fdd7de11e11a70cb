import { waits } from '@/core/waits';
import { central, type Peripheral } from '@/platform/bluetooth';
import { releasePanel } from './connection';

/** A panel that was discovered last may need this long to report its name. */
const nameDelay = 500;

const restoreIdentifier = () => `ostra-365+${Math.floor(100_000 + Math.random() * 900_000)}`;

/**
 * Scans for panels until some are found. Starts again when Bluetooth is switched on, and after a scan that found none.
 * The returned function ends the search.
 */
export function searchPanels(service: string, onFound: (panels: Peripheral[]) => void) {
  let state = '';
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stopScan = () => {};
  let over = false;

  const pause = () => {
    clearTimeout(timer);
    stopScan();
  };

  function search() {
    pause();
    const finds = new Map<string, Peripheral>();
    stopScan = central.scan(service, waits.panelScan / 1000, (find) => {
      // Phones report the same panel repeatedly. Its name may be missing at first, or only be in the advertisement.
      const known = finds.get(find.id);
      const name = find.name || find.advertising.localName || known?.name;
      // Later reports may lack the service that was scanned for, so the first one is kept.
      finds.set(find.id, { ...(known ?? find), name });
    });
    // Not every phone reports the end of a scan.
    timer = setTimeout(() => {
      if (finds.size === 0) search();
      else timer = setTimeout(() => onFound([...finds.values()]), nameDelay);
    }, waits.panelScan);
  }

  const onState = (next: string) => {
    if (over || next === state) return;
    state = next;
    if (state === 'on') search();
  };
  const stopState = central.onState(onState);

  const begin = async () => {
    // Scans don't find a panel that is still connected.
    await releasePanel();
    await central.start(restoreIdentifier());
    onState(await central.state());
  };
  begin().catch(() => {});

  return () => {
    over = true;
    pause();
    stopState();
  };
}
