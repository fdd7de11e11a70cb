import { useRef, useState, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { ColorTheme } from '@/components/theme/theme';
import type { SizeStyle } from '@/core/sizes/sizes';
import { appWindow, useWindowHeight } from '@/platform/appWindow';
import { useDoublePressGuard } from './DoublePressGuard';
import { drawerMemory } from './drawerMemory';

type Props = {
  /** Its height is that of the closed drawer. */
  topDrawerClosedSize: SizeStyle;
  topDrawerHeader: ReactNode;
  topDrawerMenu: ReactNode;
};

/** Whether a list is higher than the space that it has. */
function useOverflow() {
  const heights = useRef({ content: 0, room: 0 });
  const [overflows, setOverflows] = useState(false);
  const measure = (measured: Partial<typeof heights.current>) => {
    const { content, room } = Object.assign(heights.current, measured);
    setOverflows(content > room + 1);
  };
  return { overflows, measure };
}

/**
 * A drawer at the top of the screen. Dragging it down or pressing its header shows the menu. If the menu is higher than
 * the window, it scrolls, and only the header can drag the drawer.
 */
export function TopDrawer({ topDrawerClosedSize, topDrawerHeader, topDrawerMenu }: Props) {
  const closed = topDrawerClosedSize.height ?? 0;
  const open = useWindowHeight();
  const [isOpen, setOpen] = useState(false);
  useDoublePressGuard(isOpen);
  const [restsOpen] = useState(() => drawerMemory({ closed, open }));
  // From 0 to 1, not in pixels, so that an open drawer still fills a window that has grown.
  const openness = useSharedValue(0);
  const height = useDerivedValue(() => closed + openness.get() * (open - closed));
  const menuOpacity = useSharedValue(0);
  const { overflows, measure } = useOverflow();

  const animate = (target: number, duration: number) => {
    const opacity = target === open ? 1 : (target - closed) / open;
    openness.set(withTiming((target - closed) / (open - closed), { duration }));
    menuOpacity.set(withTiming(opacity, { duration }));
  };

  const rest = (opens: boolean) => {
    setOpen(opens);
    animate(opens ? open : closed, 250);
  };

  const pan = Gesture.Pan()
    .runOnJS(true)
    .hitSlop(overflows ? { top: 0, height: closed } : 0)
    .onBegin(({ y }) => void restsOpen(y))
    .onStart(({ y }) => void restsOpen(y))
    .onUpdate(({ y }) => animate(Math.min(Math.max(y, closed), open), 16))
    .onEnd(({ y }) => rest(restsOpen(y)));

  const drawerStyle = useAnimatedStyle(() => ({
    height: height.get(),
    zIndex: openness.get() > 0 ? 1 : 0,
  }));
  const menuStyle = useAnimatedStyle(() => ({
    height: height.get(),
    opacity: menuOpacity.get(),
    // A transparent menu could still be reached with the keyboard.
    display: openness.get() > 0 ? 'flex' : 'none',
  }));

  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={[styles.drawer, drawerStyle]}>
        <Pressable accessibilityRole="button" aria-expanded={isOpen} onPress={() => rest(!isOpen)}>
          {topDrawerHeader}
          {/* In a split screen the header is so low that the grip would cover its texts. */}
          {closed > appWindow.width / 4 && <View style={styles.grip} />}
        </Pressable>
        <Animated.View style={[styles.menu, menuStyle]}>
          <ScrollView
            scrollEnabled={overflows}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
            onLayout={({ nativeEvent }) => measure({ room: nativeEvent.layout.height })}
            onContentSizeChange={(_, height) => measure({ content: height })}
          >
            {topDrawerMenu}
          </ScrollView>
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const background = { backgroundColor: ColorTheme.defaultTopDrawerBackgroundColor };

const styles = StyleSheet.create({
  // An open drawer is as high as the window, but must end above the tab bar.
  drawer: { width: '100%', maxHeight: '100%', overflow: 'hidden', ...background },
  menu: { width: '100%', flexShrink: 1, ...background },
  content: { flexGrow: 1 },
  grip: {
    position: 'absolute',
    bottom: 6,
    alignSelf: 'center',
    width: 40,
    height: 4,
    borderRadius: 2,
    backgroundColor: ColorTheme.tabBarLine,
  },
});
