/*
 * Lays out a full page with a title, a picture, a description and one or two buttons. It holds no
 * state and doesn't navigate: the caller passes what each button does. The colours come from
 * `wizardStart`, overridden by the section of the current screen.
 */
import type { ComponentType } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import { SafeAreaView, StyleSheet, Text, View } from '@/components/kit/kit';
import { Loading } from '@/components/loading/Loading';
import { wizardStart, type ButtonColors } from '@/components/theme/palette';
import { usePageLook } from '@/components/theme/usePageLook';
import type { IconProps } from '@/core/icons/icon';
import { asMinHeight, useSizes } from '@/core/sizes/sizes';

/**
 * The main button can't be disabled here; while `busy` is set, neither button is shown.
 */
type Props = {
  /**
   * A component, not an element, because the page sets its size and its `viewBox`.
   */
  picture: ComponentType<IconProps>;
  title: string;
  description: string;
  button: { text: string; onPress: () => void };
  /** Leaves the wizard. With `colors` it is a second way to continue, and as wide as the other button. */
  quietButton?: { text: string; onPress: () => void; colors?: ButtonColors };
  /** The data for the page is still loading. */
  busy?: boolean;
};

/** The page before the first step of a wizard, and the one after the last. */
export function WizardPage({ picture: Picture, title, description, button, quietButton, busy }: Props) {
  const sizes = useSizes(designValues);
  // The styles depend on the current screen's colours, so they are made during rendering and not
  // once for the module.
  const { colors, styles } = usePageLook(wizardStart, stylesIn);
  // This return has to stay below the hooks. React needs the same hooks in the same order on each
  // render, and `busy` changes while the page is mounted.
  if (busy)
    return (
      <SafeAreaView style={styles.page}>
        <Loading />
      </SafeAreaView>
    );
  // On a low screen the picture shrinks, and on a high one `rest` grows and pushes the buttons to
  // the bottom. The `viewBox` starts at y = 115 and is 277 high, so the drawing is visible down to
  // y = 392. A quiet button with its own colours gets the side margins of the main button; without
  // them it is centred and takes only the width it needs. If there is none, an empty view with the
  // same margins and padding keeps the main button off the lower edge.
  return (
    <SafeAreaView style={styles.page}>
      <View style={asMinHeight(sizes.titleBoxSize)}>
        <Text text={title} style={[styles.title, sizes.titleSize]} />
      </View>
      <View style={[styles.picture, sizes.pictureSize]}>
        <Picture width="100%" height="100%" viewBox={belowTitle} />
      </View>
      <View style={styles.rest}>
        <Text text={description} style={[styles.description, sizes.descriptionSize]} />
      </View>
      <FilledButton
        colors={colors.blueButton}
        buttonStyle={sizes.buttonSize}
        buttonText={button.text}
        buttonTextStyle={sizes.buttonTextSize}
        onPress={button.onPress}
      />
      {quietButton ? (
        <FilledButton
          colors={quietButton.colors ?? colors.cancelButton}
          buttonStyle={[
            sizes.quietButtonSize,
            quietButton.colors ? sizes.buttonSize : [styles.quietButton, sizes.plainButtonSize],
          ]}
          buttonText={quietButton.text}
          buttonTextStyle={[!quietButton.colors && styles.quietButtonText, sizes.quietButtonTextSize]}
          onPress={quietButton.onPress}
        />
      ) : (
        <View style={sizes.quietButtonSize} />
      )}
    </SafeAreaView>
  );
}

/** Cuts off the empty upper part of the drawings: it is meant for a title, but a long one wouldn't fit in. */
const belowTitle = '0 115 266 277';

/**
 * The order in which the styles are combined matters: `plainButtonSize` comes after
 * `quietButtonSize` and raises the top margin from 15 to 30. `buttonSize` has only side margins,
 * as the space above and below the text, 17 each, belongs to `buttonTextSize`. That is why the
 * coloured quiet button can reuse `buttonSize` and keep its own smaller text.
 */
const designValues = [
  { variableName: 'pictureSize', values: { modelHeight: 293 } },
  {
    // Two lines high: most titles have as many.
    variableName: 'titleBoxSize',
    values: {
      modelWidth: 310,
      modelHeight: 90,
      modelMarginTop: 80,
      modelMarginRight: 20,
      modelMarginLeft: 20,
    },
  },
  { variableName: 'titleSize', values: { modelFontSize: 32 } },
  {
    variableName: 'descriptionSize',
    values: {
      modelFontSize: 16,
      modelMarginRight: 40,
      modelMarginLeft: 40,
      modelMarginTop: 30,
      modelMarginBottom: 15,
    },
  },
  { variableName: 'buttonSize', values: { modelMarginRight: 20, modelMarginLeft: 20 } },
  {
    variableName: 'buttonTextSize',
    values: { modelMarginTop: 17, modelMarginBottom: 17, modelFontSize: 20 },
  },
  {
    variableName: 'quietButtonSize',
    values: { modelMarginTop: 15, modelMarginBottom: 15, modelPadding: 10 },
  },
  { variableName: 'plainButtonSize', values: { modelMarginTop: 30 } },
  { variableName: 'quietButtonTextSize', values: { modelFontSize: 14 } },
] as const;

/**
 * `usePageLook` calls this with the merged colours. A key used here has to exist in `wizardStart`,
 * as a screen's section may leave it out.
 */
const stylesIn = (colors: typeof wizardStart) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    picture: { width: '100%', flexShrink: 1 },
    title: { fontWeight: '600', color: colors.title },
    rest: { flexGrow: 1 },
    description: { textAlign: 'center', color: colors.description },
    quietButton: { alignSelf: 'center' },
    quietButtonText: { fontWeight: 'normal' },
  });
