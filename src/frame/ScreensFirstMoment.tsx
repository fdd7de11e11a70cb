import { useNavigationState } from '@react-navigation/native';
import { FirstMoment } from '@/components/kit/FirstMoment';

/**
 * Lies over each screen of a stack, and over its header. Tabs change without it, so that whoever knows the way can press
 * on at once.
 */
export function ScreensFirstMoment({ route }: { route: { key: string } }) {
  const front = useNavigationState(({ routes, index }) => routes[index].key);
  return <FirstMoment inFront={front === route.key} />;
}
