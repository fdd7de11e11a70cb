import { central, type Peripheral } from '@/platform/bluetooth';
import { releasePanel } from './connection';

const seconds = 10;
/** A panel that has just been heard may still tell its name. */
const lastWords = 500;

const restoreIdentifier = () => `ostra-365+${Math.floor(100_000 + Math.random() * 900_000)}`;

/**
 * Looks for panels until it has found some. It begins anew when Bluetooth comes on, and after a search without a find.
 * The returned function ends it.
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
    stopScan = central.scan(service, seconds, (find) => {
      // Phones report the same panel again and again, and its name may come late or in its advertisement only.
      const known = finds.get(find.id);
      const name = find.name || find.advertising.localName || known?.name;
      // Only the first report surely names the service that was looked for.
      finds.set(find.id, { ...(known ?? find), name });
    });
    // Not every phone says when a scan has ended.
    timer = setTimeout(() => {
      if (finds.size === 0) search();
      else timer = setTimeout(() => onFound([...finds.values()]), lastWords);
    }, seconds * 1000);
  }

  const onState = (next: string) => {
    if (over || next === state) return;
    state = next;
    if (state === 'on') search();
  };
  const stopState = central.onState(onState);

  const begin = async () => {
    // Nobody finds a panel that is still connected.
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
