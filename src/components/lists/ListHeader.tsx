import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { palette } from '@/components/theme/records';
import { useSizes } from '@/core/sizes/sizes';

/** The title of a tab's first screen, with its button at the right. */
export function ListHeader({ title, children }: { title: string; children?: ReactNode }) {
  const sizes = useSizes(designValues);
  return (
    <View style={[styles.header, sizes.headerSize]}>
      <Text text={title} style={[styles.title, sizes.titleSize]} />
      {children}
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
});
