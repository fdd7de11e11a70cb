import { useId } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { SvgXml, type SvgProps } from 'react-native-svg';

/** `color` replaces `currentColor` in the drawing; `fill` applies to shapes without a fill of their own. */
export type IconProps = Omit<SvgProps, 'style'> & { style?: StyleProp<TextStyle> };

export function icon(drawing: string) {
  const [, ownWidth = '100%', ownHeight = '100%'] = /^<svg width="(\d+)" height="(\d+)"/.exec(drawing) ?? [];

  function Icon({ style, width = ownWidth, height = ownHeight, ...props }: IconProps) {
    const id = useId();
    // On phones an icon ignores a size in its style and never shrinks. This makes the browser do the same.
    const box = { ...StyleSheet.flatten(style), width: undefined, height: undefined, flexShrink: 0 };

    return (
      <SvgXml
        // Ids are global to a page, and a definition in a hidden screen can't be used: each icon gets ids of its own.
        xml={drawing.replaceAll('own-', id)}
        override={{ ...props, width, height, style: box }}
      />
    );
  }
  /** `drawing` lets a larger drawing embed this one. */
  return Object.assign(Icon, { drawing });
}
