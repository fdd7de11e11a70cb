/*
 * Lays out a square framed picture with texts spread over the space below it. `FramedPicture`
 * draws the frame and the text area, and its callers usually fill that area with `PictureText`.
 * Both take their measures from the same `designValues`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from '@/components/kit/kit';
import { connectionStep as colors } from '@/components/theme/palette';
import { useSizes } from '@/core/sizes/sizes';

type Props = { picture: ReactNode; borderColor?: string; children: ReactNode };

/** A framed picture with a text below it. If there is little room, only the picture shrinks. */
export function FramedPicture({ picture, borderColor = colors.imageBorderColor, children }: Props) {
  const sizes = useSizes(designValues);
  // The design's width is used as the height: with `aspectRatio` 1 the width follows the height,
  // so a frame that shrinks vertically stays square.
  const { width: height, ...margins } = sizes.svgSize;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={[styles.frame, { borderColor, height }, margins]}>{picture}</View>
      <View style={[styles.texts, sizes.textsSize]}>{children}</View>
    </ScrollView>
  );
}

type TextProps = { text?: string; bold?: boolean; color?: string; onPress?: () => void };

export function PictureText({ bold, color = colors.phaseDescription, ...text }: TextProps) {
  const sizes = useSizes(designValues);
  // The sizes come last, so they win over the static styles.
  return <Text {...text} style={[styles.text, bold && styles.bold, { color }, sizes.textSize]} />;
}

const designValues = [
  {
    variableName: 'svgSize',
    values: { modelWidth: 327, modelMarginTop: 40, modelMarginLeft: 24, modelMarginRight: 24 },
  },
  {
    variableName: 'textsSize',
    values: { modelMarginTop: 15, modelMarginLeft: 30, modelMarginRight: 30 },
  },
  { variableName: 'textSize', values: { modelFontSize: 16 } },
] as const;

/**
 * `page` fills the scroll view, which is what makes the frame shrink; below a height of 320 the
 * page scrolls instead.
 */
const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 320 },
  frame: {
    flexShrink: 1,
    alignSelf: 'center',
    aspectRatio: 1,
    overflow: 'hidden',
    borderWidth: 4,
    borderRadius: 8,
  },
  texts: { flexGrow: 1, justifyContent: 'space-evenly' },
  text: { textAlign: 'center' },
  bold: { fontWeight: '600' },
});
