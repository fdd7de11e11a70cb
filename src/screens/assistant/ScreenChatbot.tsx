import { useState } from 'react';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { FloatingBackButton } from '@/components/kit/BackButton';
import { Button, SafeAreaView, StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { appWindow } from '@/platform/appWindow';
import { SweepingLogo } from './SweepingLogo';

const second = 1000;
/** First the logo shrinks, then a light sweeps over it, then the greeting appears step by step. */
const firstSweep = second;
const greeting = firstSweep + 350;
const steps = 4;

/** The assistant speaks Turkish, whatever the user's language. */
export function ScreenChatbot({ navigation }: ScreenProps) {
  // Browsers restart all animations when the screen is shown again.
  const [greeted, setGreeted] = useState(false);
  const skipIntro = greeted && startedLongAgo;

  const goOn = () => {
    setGreeted(true);
    navigation.navigate('ScreenChatbotChat');
  };

  return (
    <SafeAreaView style={styles.page}>
      <FloatingBackButton />
      <View style={styles.scene}>
        <Animated.View style={[styles.glow, glowing, skipIntro]} />
        <Animated.View style={[shrinking, skipIntro]}>
          <SweepingLogo delay={firstSweep} pause={steps * second} />
        </Animated.View>
        {lines.map(({ text, style, animation }) => (
          <Animated.View key={text} style={[styles.line, animation, skipIntro]}>
            <Text text={text} style={[styles.text, style]} />
          </Animated.View>
        ))}
        {/* Only the button's face fades in: on iOS a transparent button would get no presses. */}
        <Button accessibilityLabel="KORVANE'a SOR" buttonStyle={styles.button} onPress={goOn}>
          <Animated.View style={[styles.buttonFace, appearing(3), skipIntro]}>
            <Text text="KORVANE'a SOR" style={styles.buttonText} />
          </Animated.View>
        </Button>
      </View>
    </SafeAreaView>
  );
}

const once = {
  animationDuration: second,
  animationTimingFunction: 'ease-in-out',
  animationFillMode: 'both',
} as const;

/** Overrides the delay of an animation that has already been shown, so that it appears at its end. */
const startedLongAgo = { animationDelay: -60 * second };

/** The place is measured from the middle of the screen. */
const at = (x: number, y: number) => [{ translateX: x }, { translateY: y }];

const appearing = (step: number, from = at(0, 0), to = from): CSSAnimationProperties => ({
  ...once,
  animationName: { from: { opacity: 0, transform: from }, to: { opacity: 1, transform: to } },
  animationDelay: greeting + step * second,
});

const shrinking: CSSAnimationProperties = {
  ...once,
  animationName: { from: { transform: [{ scale: 4 }] }, to: { transform: [{ scale: 0.8 }] } },
};

/** The glow appears together with the button, then pulsates. */
const glowing: CSSAnimationProperties = {
  animationName: [
    { from: { opacity: 0 }, to: { opacity: 1 } },
    { from: { opacity: 1 }, to: { opacity: 0 } },
  ],
  animationDuration: [second, 2 * second],
  animationDelay: [greeting + 3 * second, greeting + steps * second],
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: [1, 'infinite'],
  animationDirection: ['normal', 'alternate'],
  animationFillMode: ['both', 'none'],
};

const big = { fontSize: 36 };
const lines = [
  { text: 'Merhaba', style: big, animation: appearing(0, at(0, -120), at(0, -200)) },
  { text: 'Ben', style: big, animation: appearing(1, at(-75, -100), at(-75, -150)) },
  {
    text: 'Korvane',
    style: { ...big, fontWeight: 'bold' },
    animation: appearing(1, at(40, -70), at(40, -150)),
  },
  {
    text: 'Sana nasıl yardımcı olabilirim?',
    style: { fontSize: 18, paddingHorizontal: 100 },
    animation: appearing(2, at(0, 170)),
  },
] as const;

const colors = ColorTheme.ScreenChatbot;
const glow = 160;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.background },
  scene: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // Makes the button fit into a low window.
    transform: [{ scale: Math.min(1, appWindow.height / 680) }],
  },
  glow: {
    position: 'absolute',
    width: glow,
    height: glow,
    borderRadius: glow,
    backgroundColor: colors.background,
    boxShadow: `0 0 100px ${colors.backgroundShadowColor}`,
  },
  line: { position: 'absolute', pointerEvents: 'none' },
  text: { color: '#FFFFFF', textAlign: 'center' },
  button: { position: 'absolute', left: 30, right: 30, transform: at(0, 250) },
  buttonFace: { alignItems: 'center', paddingVertical: 25, borderRadius: 100, backgroundColor: '#FFFFFF' },
  buttonText: { fontWeight: '500' },
});
