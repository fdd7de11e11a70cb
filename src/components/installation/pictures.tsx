/*
 * Turns the drawings of each subject into components when the module loads. All are still pictures
 * except the waiting one, which lays moving bars over its scene. `useLitBars` drives these by
 * rendering the component again at each step.
 */
import Svg, { Rect } from 'react-native-svg';
import { StyleSheet, View } from '@/components/kit/kit';
import { connectionStep as colors } from '@/components/theme/records';
import { icon } from '@/core/icons/icon';
import { cablingDrawings, connectionDrawing, link, powerDrawing } from './drawings/scenes';
import { bridge, camera, type Subject } from './drawings/subjects';
import { barCount, useLitBars } from './useLitBars';

function connecting(subject: Subject) {
  // Created once per subject, outside the component: a new component type at each step of the
  // animation would make React mount the whole scene again.
  const Scene = icon(connectionDrawing(subject, 'waiting'));

  /** While the device is awaited, light climbs from it to the platform. */
  return function ConnectingSvg() {
    // Runs from 0 to `barCount`. With 2, bars 0 and 1 are lit, the lowest two, as `y` falls by 10
    // per bar. The overlay repeats the scene's 327 by 327 view box, so that `link` means the same
    // point in both.
    const lit = useLitBars();
    return (
      <View style={styles.page}>
        <Scene width="100%" height="100%" />
        <Svg viewBox="0 0 327 327" style={StyleSheet.absoluteFill}>
          {Array.from({ length: barCount }, (_, bar) => (
            <Rect
              key={bar}
              x={link.x - 5.5}
              y={link.badge + 16.5 - bar * 10}
              width={11}
              height={7}
              rx={1.5}
              fill={bar < lit ? colors.connectingIconActiveLine : colors.connectingIconPassiveLine}
            />
          ))}
        </Svg>
      </View>
    );
  };
}

function picturesOf(subject: Subject) {
  const [SvgPhase1, SvgPhase2, SvgPhase3] = cablingDrawings(subject).map(icon);
  return {
    SvgPhase1,
    SvgPhase2,
    SvgPhase3,
    ConnectingSvg: connecting(subject),
    SuccessScenarioSvg: icon(connectionDrawing(subject, 'connected')),
    ErrorScenarioSvg: icon(connectionDrawing(subject, 'failed')),
  };
}
export type InstallationPictures = ReturnType<typeof picturesOf>;

export const cameraPictures = picturesOf(camera);
export const bridgePictures = picturesOf(bridge);
export const CameraPowerSvg = icon(powerDrawing(camera));

const styles = StyleSheet.create({ page: { flex: 1 } });
