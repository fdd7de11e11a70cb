import type { ReactNode } from 'react';
import { Button, StyleSheet, Text, View } from '@/components/kit/kit';
import { palette } from '@/components/theme/palette';
import { useSizes } from '@/core/sizes/sizes';

type Props = {
  title: string;
  /** `false` if the account may not use it. */
  button: { label: string; icon: ReactNode; onPress: () => void } | false;
};

/** The title of a tab's first screen, with its button. */
export function ListHeader({ title, button }: Props) {
  const sizes = useSizes(designValues);
  return (
    <View style={[styles.header, sizes.headerSize]}>
      <Text text={title} style={[styles.title, sizes.titleSize]} />
      {button && (
        <Button buttonStyle={styles.button} accessibilityLabel={button.label} onPress={button.onPress}>
          {button.icon}
        </Button>
      )}
    </View>
  );
}

const designValues = [
  {
    variableName: 'headerSize',
    values: { modelMarginTop: 15, modelMarginLeft: 20, modelMarginRight: 20 },
  },
  { variableName: 'titleSize', values: { modelFontSize: 30 } },
] as const;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontWeight: 'bold', color: palette.white },
  // Enlarges the touch target without moving the icon.
  button: { padding: 12, margin: -12 },
});
