import type { ComponentProps } from 'react';
import { Input, StyleSheet, View } from '@/components/kit/kit';
import { palette } from '@/components/theme/palette';
import { SvgIconSearchLight } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';

/** The search above a list. */
export function SearchField(input: Omit<ComponentProps<typeof Input>, 'inputStyle' | 'textStyle'>) {
  const sizes = useSizes(designValues);
  return (
    <View style={[styles.box, sizes.searchBoxSize]}>
      <Input
        accessibilityLabel={input.placeholder}
        inputStyle={styles.input}
        textStyle={sizes.searchTextSize}
        autoCorrect={false}
        returnKeyType="search"
        {...input}
      />
      <View style={[styles.icon, sizes.searchIconBoxSize]}>
        <SvgIconSearchLight />
      </View>
    </View>
  );
}

const designValues = [
  { variableName: 'searchBoxSize', values: { modelWidth: 336, modelHeight: 50, modelMarginBottom: 15 } },
  { variableName: 'searchIconBoxSize', values: { modelWidth: 54, modelHeight: 50 } },
  { variableName: 'searchTextSize', values: { modelFontSize: 12, modelMarginLeft: 54 } },
] as const;

const styles = StyleSheet.create({
  box: { alignSelf: 'center' },
  // A browser frames what has the focus: the picture stands in the field.
  icon: { position: 'absolute', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  input: { flex: 1, borderRadius: 5, backgroundColor: palette.box, color: palette.white },
});
