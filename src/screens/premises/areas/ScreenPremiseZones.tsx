/*
 * Shows the areas of one premise as rows that swipe open to edit or delete, under a button that
 * adds another. A press on the button or the edit side opens the form screen; the delete side
 * first asks for confirmation, then sends the request. The handlers never reload the list
 * themselves: the load is given `areaChanges` for that.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { AddButton } from '@/components/lists/AddButton';
import { ListTab } from '@/components/lists/ListTab';
import { useLoad } from '@/components/loading/useLoad';
import { SwipeEditDeleteRow } from '@/components/rows/SwipeEditDeleteRow';
import { useConfirmation } from '@/components/sheets/useConfirmation';
import { palette, raised } from '@/components/theme/palette';
import { _deleteArea, _getPremiseAreas, areaChanges } from '@/core/backend/premises';
import type { Area, Premise } from '@/core/backend/records';
import { failureText, rows } from '@/core/backend/results';
import type { DetailParams, ScreenProps } from '@/core/navigation/screen';
import { useSizes } from '@/core/sizes/sizes';
import { getTextSection } from '@/texts/texts';
import type { ZoneFormParams } from './ScreenPremiseZoneForm';

/** The only row until the first reply. */
const areaTemplate: Area = { id: '', name: 'Giriş' };

/** Lists the areas of a premise, to edit them one by one. This tab is Turkish in every language. */
export function ScreenPremiseZones({ navigation, route }: ScreenProps<DetailParams<Premise>>) {
  // The default covers an undefined customer id only; null would pass through unchanged.
  const { id: premiseId, customerId = '' } = route.params.topComponentData.payload;
  const sizes = useSizes(designValues);

  const areas = useLoad(() => rows(_getPremiseAreas({ premiseId, customerId })), { changes: areaChanges });
  const deletion = useConfirmation();

  // Without an area the form gets `area: undefined`, which is how adding differs from editing. The
  // add button wraps this call so that nothing the button passes to its handler can be taken for
  // an area.
  const openForm = (area?: Area) => {
    const params: ZoneFormParams = { premiseId, area };
    navigation.navigate('ScreenPremiseZoneForm', params);
  };

  const askToRemove = ({ id: areaId }: Area) => {
    const { okay, pleaseTryAgainLater } = getTextSection('tr', 'failure');
    deletion.ask({
      question: {
        title: 'Alanı Sil',
        description: 'Alana ait tüm tanımlamalar silinecek, emin misiniz?',
        acceptButtonText: 'Sil',
        cancelButtonText: 'İptal',
      },
      // Wrapped in a function, so that the request starts when the confirmation calls it and not
      // when the question is put.
      send: () => _deleteArea({ areaId }),
      done: { title: 'Başarılı', description: 'Alan Silindi' },
      refused: (failure) => ({
        title: 'Alan Silme',
        description: failureText(failure, pleaseTryAgainLater),
        cancelButtonText: okay,
      }),
    });
  };

  // `??` replaces missing data only, so a reply with no areas stays an empty list. The swipe sides
  // are disabled by comparing with `areaTemplate` by identity: a copy of it here would become a
  // row that can be edited and deleted with no real id.
  return (
    <ListTab
      load={{ ...areas, data: areas.data ?? [areaTemplate] }}
      failure="Teknik Servis Detaylarına Ulaşılamadı."
      header={<AddButton text="YENİ ALAN EKLE" onPress={() => openForm()} />}
      renderRow={(area) => (
        <SwipeEditDeleteRow
          style={sizes.rowSize}
          content={() => <AreaCard area={area} />}
          leftComponentDisabled={area === areaTemplate}
          leftButtonOnPress={() => openForm(area)}
          rightComponentDisabled={area === areaTemplate}
          rightButtonOnPress={() => askToRemove(area)}
        />
      )}
    />
  );
}

/**
 * Uses the card and name sizes only. The outer width and margins stay on the swipe row around it,
 * so they aren't applied twice.
 */
function AreaCard({ area }: { area: Area }) {
  const sizes = useSizes(designValues);
  return (
    <View style={[styles.card, sizes.cardSize]}>
      <Text text={area.name} style={[styles.name, sizes.nameSize]} />
    </View>
  );
}

/**
 * Each `variableName` is the key under which the components above read the size, so a renamed
 * entry needs the same change there.
 */
const designValues = [
  {
    variableName: 'rowSize',
    values: { modelWidth: 335, modelMarginBottom: 10, modelMarginLeft: 20, modelMarginRight: 20 },
  },
  {
    variableName: 'cardSize',
    values: { modelPaddingTop: 30, modelPaddingBottom: 30, modelPaddingLeft: 20, modelPaddingRight: 20 },
  },
  { variableName: 'nameSize', values: { modelFontSize: 18 } },
] as const;

const styles = StyleSheet.create({
  card: { borderRadius: 5, backgroundColor: palette.card, ...raised },
  name: { color: palette.white },
});
