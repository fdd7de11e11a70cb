import { useId } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { SvgXml, type SvgProps } from 'react-native-svg';

/** `color` is what a drawing calls currentColor; `fill` reaches the shapes that name no fill of their own. */
export type IconProps = Omit<SvgProps, 'style'> & { style?: StyleProp<TextStyle> };

export function icon(drawing: string) {
  const [, ownWidth = '100%', ownHeight = '100%'] = /^<svg width="(\d+)" height="(\d+)"/.exec(drawing) ?? [];

  function Icon({ style, width = ownWidth, height = ownHeight, ...props }: IconProps) {
    const id = useId();
    // On phones the box never follows a size in the style and never shrinks. The browser needs to be told.
    const box = { ...StyleSheet.flatten(style), width: undefined, height: undefined, flexShrink: 0 };

    return (
      <SvgXml
        // Ids are global to a page, and what a hidden screen defines can't be used by the one in front.
        xml={drawing.replaceAll('own-', id)}
        override={{ ...props, width, height, style: box }}
      />
    );
  }
  /** Lets a picture hold another one. */
  return Object.assign(Icon, { drawing });
}
