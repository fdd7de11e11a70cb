/*
 * Covers the app with a logo while `splashShown` is true, then fades it out in 220 ms and removes
 * it. `shown` is the wish from outside, while `drawn` stays true until the fade has ended, so that
 * the view still exists while its opacity falls from 1 to 0.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { StyleSheet } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { SvgIconKorvaneLogo, SvgIconKorvaneTextLight } from '@/core/icons/icons';
import { useObservable } from '@/core/observable';
import { splashShown } from '@/core/splash';
import { hideNativeSplash } from '@/platform/nativeSplash';

export function SplashOverlay() {
  const shown = useObservable(splashShown);
  // Starts as true: `onLayout` hides the phone's own splash, and must run even if the time of this one is already over.
  const [drawn, setDrawn] = useState(true);
  const [opacity] = useState(() => new Animated.Value(1));
  // Set during the render and not in an effect, so that no frame without the overlay appears
  // first. The test of `drawn` prevents an endless loop.
  if (shown && !drawn) setDrawn(true);

  useEffect(() => {
    if (shown) {
      opacity.setValue(1);
      return;
    }
    const fade = Animated.timing(opacity, { toValue: 0, duration: 220, useNativeDriver: false });
    // A fade that the cleanup stops reports `finished` as false, so an overlay that is shown again
    // halfway isn't removed.
    fade.start(({ finished }) => finished && setDrawn(false));
    return () => fade.stop();
  }, [shown, opacity]);

  if (!drawn) return null;
  return (
    <Animated.View
      style={[styles.overlay, { opacity, pointerEvents: shown ? 'auto' : 'none' }]}
      onLayout={hideNativeSplash}
    >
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
  },
});
