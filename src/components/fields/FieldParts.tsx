/*
 * Draws the title and the box that titled fields share. Both take their colours from `look`, or
 * from the `UsualLook` context if the caller passes none, and their measures from the common
 * `fieldSizes`. Neither reacts to a press: that is left to whatever wraps the box.
 */
import { useContext, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { SvgIconArrowDown2Light } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { fieldSizes, UsualLook, type FieldLook } from './look';

export function FieldTitle({ text, look }: { text: string; look?: FieldLook }) {
  const sizes = useSizes(fieldSizes);
  const usual = useContext(UsualLook);
  const { title: color, closeTitles } = look ?? usual;
  // Later styles win, so close titles replace only the margins, 15 above and 7 below by 11 and 5,
  // and keep the font size.
  return (
    <Text
      text={text}
      style={[styles.title, { color }, sizes.inputTitleSize, closeTitles && sizes.closeTitleSize]}
    />
  );
}

type BoxProps = {
  text?: string;
  look?: FieldLook;
  arrowColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Drawn instead of the text. */
  children?: ReactNode;
};

/** The box of a field whose value is chosen, not typed. */
export function FieldBox(props: BoxProps) {
  const sizes = useSizes(fieldSizes);
  const usual = useContext(UsualLook);
  // The order matters: the default of `arrowColor` reads the `look` that was filled in just before
  // it.
  const { text, look = usual, arrowColor = look.text, style, children } = props;
  // The box sets only its height. A width, or another height, has to come from `style`, which
  // stands last.
  return (
    <View
      style={[
        styles.box,
        { backgroundColor: look.background, borderColor: look.borderColor },
        { height: sizes.inputFieldSize.height },
        style,
      ]}
    >
      {children ?? (
        <Text
          text={text}
          numberOfLines={1}
          style={[styles.text, { color: look.text }, sizes.inputTextSize]}
        />
      )}
      <SvgIconArrowDown2Light color={arrowColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: '500' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 5,
  },
  text: { flexShrink: 1, fontWeight: '500' },
});
