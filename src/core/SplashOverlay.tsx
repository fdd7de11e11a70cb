import { useEffect, useState } from 'react';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { StyleSheet } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconKorvaneLogo, SvgIconKorvaneTextLight } from '@/core/icons/icons';
import { hideNativeSplash } from '@/platform/nativeSplash';
import { useObservable } from './observable';
import { splashShown } from './splash';

const fade = 220;

export function SplashOverlay() {
  const shown = useObservable(splashShown);
  // Also on a slow start, when its time is over before the first drawing: the phone's own splash goes with it.
  const [drawn, setDrawn] = useState(true);
  if (shown && !drawn) setDrawn(true);

  useEffect(() => {
    if (shown) return;
    const end = setTimeout(() => setDrawn(false), fade);
    return () => clearTimeout(end);
  }, [shown]);

  const opacity = useAnimatedStyle(() => ({ opacity: shown ? 1 : withTiming(0, { duration: fade }) }));

  if (!drawn) return null;
  return (
    <Animated.View style={[styles.overlay, opacity]} onLayout={hideNativeSplash}>
      <SvgIconKorvaneLogo />
      <SvgIconKorvaneTextLight />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: ColorTheme.background,
    // What lies below may already be used.
    pointerEvents: 'none',
  },
});
