/*
 * Draws a strip 30 high in which black fades from 30% opacity at its top edge to nothing at 20,
 * and which lets touches through.
 */
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

export function TopDrawerShadow() {
  return (
    <Svg width="100%" height={30} style={{ pointerEvents: 'none' }}>
      <Defs>
        <LinearGradient id="drawerShadow" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="black" stopOpacity={0.3} />
          <Stop offset="1" stopColor="black" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height={20} fill="url(#drawerShadow)" />
    </Svg>
  );
}
