/*
 * Builds an animated picture in two layers: the static drawing, and on top of it a row of bars
 * coloured by how many `useLitBars` reports as lit.
 */
import Svg, { Rect } from 'react-native-svg';
import { StyleSheet, View } from '@/components/kit/kit';
import { connectionStep as colors } from '@/components/theme/palette';
import { icon } from '@/core/icons/icon';
import { barAt } from './drawings/scenes';
import { barCount, useLitBars } from './useLitBars';

/** Animates the drawing of a connection: bars light up one by one, from the device towards the platform. */
export function connecting(drawing: string) {
  // Made once per call, outside the component, so that renders reuse the same component type
  // instead of mounting the drawing anew.
  const Scene = icon(drawing);
  return function ConnectingSvg() {
    const lit = useLitBars();
    // With 3 bars lit, bars 0 to 2 get the active colour.
    return (
      <View style={styles.page}>
        <Scene width="100%" height="100%" />
        <Svg viewBox="0 0 327 327" style={StyleSheet.absoluteFill}>
          {Array.from({ length: barCount }, (_, bar) => (
            <Rect
              key={bar}
              {...barAt(bar)}
              fill={bar < lit ? colors.connectingIconActiveLine : colors.connectingIconPassiveLine}
            />
          ))}
        </Svg>
      </View>
    );
  };
}

const styles = StyleSheet.create({ page: { flex: 1 } });
