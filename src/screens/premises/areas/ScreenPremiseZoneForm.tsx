/*
 * Adds an area to a premise, or renames the one that the route carries. Whether there is an `area`
 * decides the wording, the first text of the field and the request; the rest is one common path
 * that trims the name, checks it, sends it, reports the outcome and returns to the list of zones.
 * The exported screen only sets the `key`, and the inner form holds the state.
 */
import { useEffect, useState } from 'react';
import { Alert, KeyboardAvoidingView, SafeAreaView, StyleSheet } from '@/components/kit/kit';
import { SaveButton } from '@/components/kit/SaveButton';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { lostReplyIn } from '@/components/sheets/useLostReply';
import { useSheet } from '@/components/sheets/useSheet';
import { ColorTheme } from '@/components/theme/theme';
import { _setArea, _updateArea, type AreaPayload } from '@/core/backend/premises';
import { connect } from '@/core/backend/query';
import type { Area } from '@/core/backend/records';
import { failureText } from '@/core/backend/results';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSend } from '@/core/navigation/useSend';
import { returnTo } from '@/core/navigation/ways';
import { premiseForm } from '@/texts/sections';
import { getTextSection, useTexts } from '@/texts/texts';
import { PremiseInputArea } from '../PremiseFields';

export type ZoneFormParams = { premiseId: string; /** The area to rename, if any. */ area?: Area };

// This screen is Turkish in every language.
const adding = { title: 'YENİ ALAN EKLE', save: 'EKLE', done: 'Alan Eklendi', failed: 'Alan Ekleme' };
/**
 * Must have the same keys as `adding`, since `words` is one or the other and is read without
 * asking which.
 */
const renaming = {
  title: 'ALAN DÜZENLE',
  save: 'KAYDET',
  done: 'Alan Güncellendi',
  failed: 'Alan Düzenleme',
};

/**
 * If a second area is pressed before this page is visible, it replaces the first: the new `key` starts the form anew.
 */
export function ScreenPremiseZoneForm(screen: ScreenProps<ZoneFormParams>) {
  // A changed key makes React discard the old form along with its typed text. `useState` only
  // looks at its initial value on the first render, so without the key the field would still show
  // the first area's name.
  return <ZoneForm key={screen.route.params.area?.id} {...screen} />;
}

function ZoneForm({ navigation, route }: ScreenProps<ZoneFormParams>) {
  const { premiseId, area } = route.params;
  const words = area ? renaming : adding;
  const { fillAllFields } = useTexts(premiseForm);
  const notice = useSheet(AlertBottomSheet);
  const [typed, setTyped] = useState(area?.name ?? '');

  // `words` is one of two constants of the module, so this doesn't run again at each keystroke.
  useEffect(() => navigation.setOptions({ title: words.title }), [navigation, words]);

  // Shared by the successful save and by `lostReplyIn`, so both lead back to the same screen.
  const toList = () => returnTo('ScreenPremiseZones');

  const save = useSend(async () => {
    // A name of spaces only becomes empty here and is turned down before anything is sent, while `
    // Depo ` goes out as `Depo`.
    const name = typed.trim();
    if (!name) {
      notice.show({ BottomSheetIconKey: BottomSheetIconKeys.error, description: fillAllFields });
      return;
    }
    // Both requests take the same payload, so a rename sends the status and the premise as well as
    // the name.
    const payload: AreaPayload = { name, status: 'ACTIVE', premise: connect(premiseId) };
    const result = await (area ? _updateArea({ areaId: area.id, payload }) : _setArea({ payload }));
    if (result.status === 'failed') {
      const { okay, pleaseTryAgainLater } = getTextSection('tr', 'failure');
      // The order of the properties matters: what `lostReplyIn` returns can replace the title and
      // the description above it, but not the button's text, which comes last.
      notice.show({
        BottomSheetIconKey: BottomSheetIconKeys.warning,
        title: words.failed,
        description: failureText(result, pleaseTryAgainLater),
        ...lostReplyIn(getTextSection('tr', 'lostReply'))(result, toList),
        cancelButtonText: okay,
      });
      // The form stays open after a failure and `typed` is untouched, so the same name can be sent
      // again.
      return;
    }
    // The alert isn't awaited, so the way back to the list starts without waiting for the user to
    // close it.
    Alert.alert('Başarılı', words.done);
    toList();
  });

  return (
    <SafeAreaView style={styles.page}>
      <KeyboardAvoidingView style={styles.form}>
        <PremiseInputArea title="Alan Adı" value={typed} editable={!save.busy} onChangeText={setTyped} />
        <SaveButton text={words.save} busy={save.busy} onPress={save.run} />
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: 10,
    paddingBottom: 25,
    backgroundColor: ColorTheme.ScreenCustomerEdit.background,
  },
  form: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
});
