import { useContext, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { IsInactive } from '@/components/kit/Inactive';
import { pause } from '@/core/pause';
import { useAction } from '@/core/useAction';
import { swipeRest, swipeTrigger } from './swipeRest';

type Draw = (() => ReactNode) | false;

type Props = {
  style?: StyleProp<ViewStyle>;
  swipable: () => ReactNode;
  leftComponent?: Draw;
  rightComponent?: Draw;
  /** The length from which a swipe runs the side's action at once; 0 means never. */
  leftTriggerDistance?: number;
  rightTriggerDistance?: number;
  onLeftTrigger?: (() => void) | false;
  onRightTrigger?: (() => void) | false;
  /** How far the row must go to stay open; 0 means half the side's width. */
  leftThreshold?: number;
  rightThreshold?: number;
  onPress?: () => void;
  /** What a screen reader offers in place of the swipes. */
  actions?: { name: string; label: string; run: () => void }[];
};

/** A row that slides sideways and uncovers the components under its ends. */
export function SwipeContainer(props: Props) {
  const { style, swipable, leftComponent, rightComponent, onPress, actions = [] } = props;
  const inactive = useContext(IsInactive);
  const [restsAt, setRestsAt] = useState(0);
  const x = useSharedValue(0);
  const opacity = useSharedValue(1);
  const leftWidth = useSharedValue(0);
  const rightWidth = useSharedValue(0);

  const slide = (to: number) => {
    setRestsAt(to);
    x.set(withSpring(to));
  };

  const release = (end: number) => {
    const widths = { left: leftWidth.get(), right: rightWidth.get() };
    slide(swipeRest(end, widths, { left: props.leftThreshold ?? 0, right: props.rightThreshold ?? 0 }));
    if (inactive) return;
    const distances = { left: props.leftTriggerDistance ?? 0, right: props.rightTriggerDistance ?? 0 };
    const triggered = swipeTrigger(end, distances);
    if (triggered === 'left' && props.onLeftTrigger) props.onLeftTrigger();
    if (triggered === 'right' && props.onRightTrigger) props.onRightTrigger();
  };

  const pan = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-10, 10])
    .onUpdate(({ translationX }) => x.set(restsAt + translationX))
    .onEnd(({ translationX }) => release(restsAt + translationX));

  // The row is dimmed for a moment before it acts. `useAction` ignores a second press in that time.
  const { run: press } = useAction(async () => {
    if (restsAt !== 0) return slide(0);
    if (inactive) return;
    opacity.set(withSequence(withTiming(0.5, { duration: 100 }), withTiming(1, { duration: 100 })));
    await pause(200);
    onPress?.();
  });

  const moving = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ translateX: x.get() }] }));
  const side = { x, restsAt, slide };

  return (
    <View style={[styles.row, style]}>
      {leftComponent && (
        <Side {...side} width={leftWidth} sign={1}>
          {leftComponent()}
        </Side>
      )}
      {/* Lets a vertical drag scroll the list in the browser too. */}
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View style={[styles.moving, moving]}>
          <Pressable
            accessibilityRole={onPress && 'button'}
            accessibilityActions={actions}
            onAccessibilityAction={({ nativeEvent }) => {
              if (!inactive) actions.find(({ name }) => name === nativeEvent.actionName)?.run();
            }}
            onPress={press}
          >
            {swipable()}
          </Pressable>
        </Animated.View>
      </GestureDetector>
      {rightComponent && (
        <Side {...side} width={rightWidth} sign={-1}>
          {rightComponent()}
        </Side>
      )}
    </View>
  );
}

type SideProps = {
  x: SharedValue<number>;
  width: SharedValue<number>;
  /** 1 for the side that a swipe to the right uncovers, -1 for the other. */
  sign: 1 | -1;
  restsAt: number;
  slide: (to: number) => void;
  children: ReactNode;
};

function Side({ x, width, sign, restsAt, slide, children }: SideProps) {
  const [byFocus, setByFocus] = useState(false);
  const shown = useAnimatedStyle(() => ({ opacity: width.get() && (x.get() * sign) / width.get() }));

  // When the keyboard focus reaches a button of this side, the row slides open to show it.
  const focus = () => {
    if (restsAt * sign > 0) return;
    setByFocus(true);
    slide(width.get() * sign);
  };
  const blur = () => {
    if (byFocus) slide(0);
    setByFocus(false);
  };

  return (
    <Animated.View
      style={[styles.side, sign === 1 ? { left: 0 } : { right: 0 }, shown]}
      onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
      onFocus={focus}
      onBlur={blur}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  moving: { width: '100%', zIndex: 1 },
  side: { position: 'absolute' },
});
