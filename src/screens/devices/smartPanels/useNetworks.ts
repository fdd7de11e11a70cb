import { useEffect, useRef, useState } from 'react';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import type { Navigation } from '@/core/navigation/screen';
import { useLatest } from '@/core/useLatest';
import { waits } from '@/core/waits';
import { holdPanel } from './connection';
import { sendCommand, usePanelReplies } from './exchange';
import type { SmartPanelDevice } from './panel';

/** The Wi-Fi networks that the panel sees. Until `unlocked`, it is still reporting them and too busy for commands. */
export function useNetworks(navigation: Navigation, device: SmartPanelDevice) {
  const failure = useFailureSheet();
  const [networks, setNetworks] = useState<string[]>([]);
  const [searching, setSearching] = useState(true);
  const [unlocked, setUnlocked] = useState(false);

  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);

  const end = () => {
    clearTimeout(silence.current);
    setSearching(false);
    setUnlocked(true);
  };

  const ask = async () => {
    // The result step disconnects the panel, and the installer may have come back from there.
    await holdPanel(device);
    return sendCommand(device, ['GetWifiList']);
  };
  const search = useLatest(async () => {
    setSearching(true);
    silence.current = setTimeout(end, waits.panelAnswer);
    if (await ask().catch(() => false)) return;
    end();
    failure.show();
  });
  useEffect(() => void search(), [search]);

  usePanelReplies(device, ({ cmd, status, result }) => {
    // If the installer goes back while the panel is joining a network, the panel's report arrives here.
    if (cmd === 'DeviceOnline')
      navigation.setParams({ device: { ...device, DeviceOnlineStatus: { result, status } } });
    if (cmd !== 'GetWifiList') return;
    clearTimeout(silence.current);
    failure.close();
    setSearching(false);
    setUnlocked(false);
    setTimeout(() => setUnlocked(true), waits.panelNetworks);
    if (result) setNetworks((now) => (now.includes(result) ? now : [...now, result]));
  });

  return { networks, searching, unlocked: unlocked && !searching, search };
}
