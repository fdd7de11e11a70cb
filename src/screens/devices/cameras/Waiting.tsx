import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from '@/components/kit/kit';
import { palette } from '@/components/theme/palette';
import { useSizes } from '@/core/sizes/sizes';

type Props = {
  /** Shown while the search or the upload runs. */
  busy?: { text: string; pleaseWait: string };
  /** Shown afterwards, with the icon. */
  outcome: string;
  icon?: ReactNode;
};

/** Shows that a bridge or the camera server is busy, and then the outcome. */
export function Waiting({ busy, outcome, icon }: Props) {
  const sizes = useSizes(designValues);
  return (
    <View style={styles.middle}>
      {busy ? <ActivityIndicator show size={sizes.ringSize.width} /> : icon}
      <Text text={busy ? busy.text : outcome} style={[styles.text, sizes.textSize]} />
      {busy && <Text text={busy.pleaseWait} style={[styles.text, sizes.pleaseWaitSize]} />}
    </View>
  );
}

const designValues = [
  { variableName: 'ringSize', values: { modelWidth: 60 } },
  { variableName: 'textSize', values: { modelFontSize: 16, modelMarginTop: 20, modelWidth: 276 } },
  { variableName: 'pleaseWaitSize', values: { modelFontSize: 16, modelMarginTop: 9 } },
] as const;

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center', color: palette.white },
});
