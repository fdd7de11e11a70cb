import { useState } from 'react';
import { FieldRows } from '@/components/details/FieldRows';
import { FilledButton } from '@/components/kit/FilledButton';
import { ScrollView, StyleSheet, View } from '@/components/kit/kit';
import { PositionMap } from '@/components/map/PositionMap';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts } from '@/texts/texts';
import { getTicketPremiseRows } from './ticketRows';
import type { TicketTabProps } from './ticketTab';

export function ScreenTechnicServicePremise({ route }: TicketTabProps) {
  const texts = useTexts((table) => table.ScreenTechnicService.ScreenTechnicServicePremise);
  const sizes = useSizes(designValues);
  const { premise } = route.params.topComponentData.payload;
  const [mode, setMode] = useState<'detail' | 'location'>('detail');
  const other = mode === 'detail' ? 'location' : 'detail';

  return (
    <View style={styles.tab}>
      <FilledButton
        buttonStyle={sizes.buttonSize}
        buttonText={texts[other]}
        buttonTextStyle={sizes.buttonTextSize}
        onPress={() => setMode(other)}
      />
      {mode === 'detail' ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={sizes.listSize}>
          <FieldRows rows={getTicketPremiseRows(premise, texts.premiseDetailItems)} />
        </ScrollView>
      ) : (
        <PositionMap latitude={premise?.address?.lat} longitude={premise?.address?.lng} />
      )}
    </View>
  );
}

const designValues = [
  {
    variableName: 'buttonSize',
    values: {
      modelHeight: 44,
      modelMarginTop: 20,
      modelMarginBottom: 10,
      modelMarginLeft: 20,
      modelMarginRight: 20,
    },
  },
  { variableName: 'buttonTextSize', values: { modelFontSize: 14 } },
  { variableName: 'listSize', values: { modelPaddingBottom: 20 } },
] as const;

const styles = StyleSheet.create({ tab: { flex: 1 } });
