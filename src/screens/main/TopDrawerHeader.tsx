/*
 * Draws the user's initials in a circle beside a greeting, the name and the integrator's title.
 * The user and the height come from the screen, and the height is that of the closed drawer, so
 * the header fills exactly the strip that stays in view. The remaining sizes are the header's own.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { initialsOf } from '@/core/initials';
import type { SessionUser } from '@/core/session/session';
import { asCircle, useSizes, type SizeStyle } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';

/** Greets the user. Stays visible when the drawer is closed. */
export function TopDrawerHeader({ user, size }: { user: SessionUser; size: SizeStyle }) {
  const hello = useTexts((texts) => texts.ScreenMain.hello);
  const sizes = useSizes(designValues);
  const initials = initialsOf(user.name);
  // The fallback of 0 covers a size without a font size. With 18, up to three initials keep 18
  // because the divisor is at least 3; four give 18 × 3 / 4 = 13.5 and six give 9.
  const { fontSize = 0 } = sizes.nameCircleTextSize;

  return (
    <View style={[styles.header, { height: size.height }]}>
      <View style={[styles.circle, asCircle(sizes.nameCircleSize)]}>
        {/* The circle has room for three letters; more of them are drawn smaller. */}
        <Text
          text={initials}
          style={[styles.text, { fontSize: (fontSize * 3) / Math.max(initials.length, 3) }]}
        />
      </View>
      <View style={[styles.greeting, sizes.topDrawerGreetingBoxSize]}>
        <Text text={`${hello},`} style={[styles.text, sizes.helloTextSize]} />
        <Text
          text={user.name}
          numberOfLines={1}
          style={[styles.text, styles.name, sizes.nameSurnameTextSize]}
        />
        <Text text={user.integrator?.title} numberOfLines={1} style={[styles.title, sizes.titleTextSize]} />
      </View>
    </View>
  );
}

/**
 * The circle has a width and no height; asCircle derives its shape from that.
 */
const designValues = [
  { variableName: 'nameCircleSize', values: { modelWidth: 60, modelMarginLeft: 32 } },
  { variableName: 'topDrawerGreetingBoxSize', values: { modelMarginLeft: 20, modelMarginRight: 20 } },
  { variableName: 'nameCircleTextSize', values: { modelFontSize: 18 } },
  { variableName: 'helloTextSize', values: { modelFontSize: 14 } },
  { variableName: 'nameSurnameTextSize', values: { modelFontSize: 24 } },
  { variableName: 'titleTextSize', values: { modelFontSize: 14 } },
] as const;

/**
 * The radius of 100 is well over half the circle's design width of 60, so the border stays round
 * when the size is scaled. The greeting's flex of 1 bounds the name's width, which its limit of
 * one line needs to cut a long name short.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 100,
    borderColor: ColorTheme.defaultTextColor,
  },
  greeting: { flex: 1 },
  text: { color: ColorTheme.defaultTextColor },
  name: { fontWeight: '600' },
  title: { color: ColorTheme.defaultTitleText },
});
