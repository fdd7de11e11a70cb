import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** When each bar lights up, in milliseconds; all go out together, and it begins again. */
const litAt = [92, 291, 514, 772, 1111];
const cycle = 1500;

export const barCount = litAt.length;

/** How many bars are lit. The animation pauses while another screen covers this one. */
export function useLitBars() {
  const focused = useIsFocused();
  const [lit, setLit] = useState(0);
  useEffect(() => {
    if (!focused) return;
    const changes = [0, ...litAt, cycle];
    const timer = setTimeout(() => setLit((lit + 1) % (barCount + 1)), changes[lit + 1] - changes[lit]);
    return () => clearTimeout(timer);
  }, [lit, focused]);
  return lit;
}
