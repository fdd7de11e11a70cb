import { useEffect, useRef, type ComponentProps } from 'react';
import { Input, Keyboard, StyleSheet, View } from '@/components/kit/kit';
import { palette } from '@/components/theme/palette';
import { SvgIconSearchLight } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';

/** The search above a list. */
export function SearchField(input: Omit<ComponentProps<typeof Input>, 'inputStyle' | 'textStyle'>) {
  const sizes = useSizes(designValues);
  const field = useRef<{ blur: () => void } | null>(null);

  // The phone's back button closes the keyboard but leaves the field focused, and some screens search on blur.
  useEffect(() => {
    const hidden = Keyboard.addListener('keyboardDidHide', () => field.current?.blur());
    return () => hidden.remove();
  }, []);

  return (
    <View style={[styles.box, sizes.searchBoxSize]}>
      <Input
        ref={(input) => void (field.current = input)}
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
  // Lies on top of the field, so that the browser's focus outline includes the icon.
  icon: { position: 'absolute', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  input: { flex: 1, borderRadius: 5, backgroundColor: palette.box, color: palette.white },
});
