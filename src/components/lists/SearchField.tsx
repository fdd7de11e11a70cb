import type { ComponentProps } from 'react';
import { Input, StyleSheet, View } from '@/components/kit/kit';
import { palette } from '@/components/theme/records';
import { SvgIconSearchLight } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';

/** The search above a list. */
export function SearchField(input: Omit<ComponentProps<typeof Input>, 'inputStyle' | 'textStyle'>) {
  const sizes = useSizes(designValues);
  return (
    <View style={[styles.box, sizes.searchBoxSize]}>
      <View style={[styles.icon, sizes.searchIconBoxSize]}>
        <SvgIconSearchLight />
      </View>
      <Input
        accessibilityLabel={input.placeholder}
        inputStyle={styles.input}
        textStyle={sizes.searchTextSize}
        autoCorrect={false}
        returnKeyType="search"
        {...input}
      />
    </View>
  );
}

const designValues = [
  { variableName: 'searchBoxSize', values: { modelWidth: 336, modelHeight: 50, modelMarginBottom: 15 } },
  // The field begins a little before its text: a browser frames it while it has the focus.
  { variableName: 'searchIconBoxSize', values: { modelWidth: 54, modelHeight: 50, modelMarginRight: -8 } },
  { variableName: 'searchTextSize', values: { modelFontSize: 12, modelMarginLeft: 8 } },
] as const;

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignSelf: 'center', borderRadius: 5, backgroundColor: palette.box },
  icon: { alignItems: 'center', justifyContent: 'center' },
  input: { flex: 1, color: palette.white },
});
