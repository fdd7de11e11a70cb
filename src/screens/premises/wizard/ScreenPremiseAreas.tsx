/*
 * Edits the list of areas in the shared draft and then sends what the whole wizard has collected.
 * The areas live in draft.areas, not in this component, so they outlast a step back to the form.
 * An edited premise gets its areas from the backend first, while a new one starts with an empty
 * list. Saving goes through draft.saver: the address and premise first, then the areas, which need
 * the id of the premise.
 */
import { Alert } from '@/components/kit/kit';
import { ItemList } from '@/components/lists/ItemList';
import { useLoad } from '@/components/loading/useLoad';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { WizardStep } from '@/components/wizard/WizardStep';
import { _getPremiseAreas } from '@/core/backend/premises';
import { failureText, rows } from '@/core/backend/results';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSend } from '@/core/navigation/useSend';
import { returnTo } from '@/core/navigation/ways';
import { useObservable } from '@/core/observable';
import { premiseForm } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { AreaItemBottomSheet } from './AreaItemBottomSheet';
import { numbered, type AreaItem, type PremiseAreasParams } from './data';

/** The last step: names the areas, and saves the address, the premise and the areas. */
export function ScreenPremiseAreas({ route }: ScreenProps<PremiseAreasParams>) {
  const { addressPayload, premise, draft } = route.params;
  const texts = useTexts((table) => premiseForm(table).ScreenPremiseAreas);
  const notice = useSheet(AlertBottomSheet);
  const editor = useSheet(AreaItemBottomSheet);
  const failure = useFailureSheet();
  const title = texts.networkingProcessTitles.addPremise;
  const saveFailure = useFailureSheet({ title });

  const areas = useObservable(draft.areas) ?? {};
  // Objects list whole-number keys in ascending order, so the names follow the numbers of the
  // areas, whatever order they were saved in.
  const names = Object.values(areas).map(({ areaName }) => areaName);
  const load = useLoad(
    async (watch) => {
      // The backend's areas carry no number here, so they are numbered by position: two stored
      // names become areas 1 and 2. A failed answer is passed on as it is and isn't turned into an
      // empty list.
      const customerId = addressPayload.customer.connect.id;
      const stored = await rows(watch(_getPremiseAreas({ premiseId: premise.id!, customerId })));
      return stored && numbered(stored.map(({ name = '' }) => name));
    },
    { held: draft.areas.get(), onLoaded: draft.areas.set, onFailure: failure.show },
  );

  // Serves both adding and renaming. A number that isn't in the list yet marks the item as new.
  const edit = (item: AreaItem) =>
    editor.show({
      item,
      isNew: !areas[item.areaNo],
      // The number is the key: saving area 2 again replaces it, and saving an unused number adds
      // an area.
      onSave: (saved) => draft.areas.set({ ...areas, [saved.areaNo]: saved }),
    });

  // A failure of the first call is carried over into done, so the areas aren't sent without a
  // premise id.
  const save = useSend(async () => {
    const { name, type, securityType } = premise;
    const stored = await draft.saver.savePremise(addressPayload, { name, type, securityType });
    const done = stored.status === 'failed' ? stored : await draft.saver.saveAreas(stored.data, names);
    // The order of the cases matters. An unanswered creation is handled first, whichever request
    // it came from. After that, a stored premise means that the areas failed, and the last case is
    // left for a failed address or premise.
    if (done.status === 'succeed') returnTo('ScreenCustomerPremises');
    else if (done.unanswered === 'safeCreation') saveFailure.showNow(done);
    else if (stored.status === 'succeed') Alert.alert('Bir hata oluştu.');
    else
      notice.show({
        BottomSheetIconKey: BottomSheetIconKeys.warning,
        title,
        description: failureText(done, texts.pleaseTryAgainLater),
        cancelButtonText: texts.okay,
      });
  });

  return (
    <WizardStep
      texts={{ ...texts, cancel: 'GERİ', continue: 'KAYDET' }}
      load={load}
      busy={save.busy}
      onContinue={names.length > 0 && save.run}
    >
      <ItemList
        items={Object.values(areas)}
        row={({ areaName }) => ({ title: areaName })}
        onOpen={edit}
        add={{
          text: texts.addPartition,
          // Nothing here removes an area, so the numbers run from 1 without gaps and the count
          // plus one is free: after areas 1 and 2 comes 3.
          onPress: () => edit({ areaNo: Object.keys(areas).length + 1, areaName: '' }),
        }}
      />
    </WizardStep>
  );
}
