import { useState } from 'react';
import { KeyboardAvoidingView, SafeAreaView, StyleSheet } from '@/components/kit/kit';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useLostReply } from '@/components/sheets/useLostReply';
import { useSheet } from '@/components/sheets/useSheet';
import { ColorTheme } from '@/components/theme/theme';
import { _setNewDocument } from '@/core/backend/documents';
import { failureText, type ServiceResult } from '@/core/backend/results';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLongSend } from '@/core/navigation/useLongSend';
import { returnTo } from '@/core/navigation/ways';
import { observable, useObservable } from '@/core/observable';
import { type DocumentDraft, unconfirmedDocuments } from '@/core/stores';
import { useAction } from '@/core/useAction';
import { type ChosenFile, pickFile, takePhoto } from '@/platform/files';
import { premiseDocuments } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { DocumentSelectionPage } from './DocumentSelectionPage';
import { DocumentUploadPage } from './DocumentUploadPage';

type Params = {
  premiseId: string;
  /** Reloads the list of documents. */
  refreshCallback: () => void;
};

const nothing: DocumentDraft = { name: '' };

/** Takes a photo or a file, then asks for its name and sends it. */
export function ScreenPremiseDocumentAdd({ navigation, route }: ScreenProps<Params>) {
  const { premiseId, refreshCallback } = route.params;
  const texts = useTexts((table) => premiseDocuments(table).ScreenPremiseDocumentAdd);
  const notice = useSheet(AlertBottomSheet);
  const lostReply = useLostReply();
  const [draftStore] = useState(() => unconfirmedDocuments.get(premiseId) ?? observable(nothing));
  const draft = useObservable(draftStore);
  const change = (changes: Partial<DocumentDraft>) => draftStore.set({ ...draftStore.get(), ...changes });
  const discard = () => {
    unconfirmedDocuments.delete(premiseId);
    draftStore.set(nothing);
  };

  const say = (icon: 'error' | 'warning', title: string, description: string, rest?: object) =>
    notice.show({
      BottomSheetIconKey: BottomSheetIconKeys[icon],
      title,
      description,
      cancelButtonText: texts.okay,
      ...rest,
    });
  const sayTooLarge = (icon: 'error' | 'warning') =>
    say(icon, texts.fileSizeErrorTitle, texts.fileSizeErrorDescription);

  const choose = useAction(async (source: Source, onNothing?: () => void) => {
    const content = await contentFrom(source);
    if (content === tooLarge) sayTooLarge('error');
    else if (content) change({ content });
    else onNothing?.();
  });

  /** Also runs after the user has cancelled the upload: the draft may then be that of another file. */
  const handleResult = (result: ServiceResult, content: string) => {
    const isSameFile = draftStore.get().content === content;
    if (result.status === 'succeed' || result.mayExist) refreshCallback();
    // The failure of a cancelled upload isn't shown: it would look like that of the next file.
    if (result.status === 'failed' && !isSameFile) return;
    if (result.status === 'succeed') {
      if (isSameFile) discard();
      notice.show({
        BottomSheetIconKey: BottomSheetIconKeys.success,
        title: texts.newFileAddedTitle,
        description: texts.newFileAddedDescription,
        cancelButtonText: texts.okay,
        cancelButtonHandler: () => !draftStore.get().content && navigation.goBack(),
      });
    } else if (result.error.message === 'file') {
      // The name and description are kept for a smaller copy of the file, but not for the next visit.
      unconfirmedDocuments.delete(premiseId);
      change({ content: undefined });
      sayTooLarge('warning');
    } else {
      const reason = failureText(result, texts.fileAddErrorDescription, { serverErrors: true });
      say('warning', texts.fileAddErrorTitle, reason, lostReply(result, navigation.goBack));
    }
  };

  const upload = useLongSend(
    async (wait) => {
      const { content, name, description } = draft;
      if (!content) return;
      if (!name) {
        say('error', texts.fileNameErrorTitle, texts.fileNameErrorDescription);
        return;
      }
      unconfirmedDocuments.set(premiseId, draftStore);
      const sent = _setNewDocument({ name, description, content, premiseId });
      await wait(sent.then((result) => handleResult(result, content)));
    },
    () => {
      refreshCallback();
      returnTo('ScreenPremiseDocuments');
    },
  );

  const cancel = () => {
    discard();
    if (upload.giveUp()) refreshCallback();
  };

  return (
    <SafeAreaView style={styles.page}>
      <KeyboardAvoidingView style={styles.area}>
        {draft.content ? (
          <DocumentUploadPage
            texts={texts}
            name={draft.name}
            description={draft.description}
            onChange={change}
            busy={upload.busy}
            onUpload={upload.run}
            onCancel={cancel}
          />
        ) : (
          <DocumentSelectionPage
            texts={texts}
            onTakePhoto={() => choose.run(takePhoto)}
            onSelectFile={() =>
              choose.run(pickFile, () =>
                say('warning', texts.fileSelectErrorTitle, texts.fileSelectErrorDescription),
              )
            }
          />
        )}
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

type Source = () => Promise<ChosenFile | undefined>;

const sizeLimit = 10 * 1024 * 1024;
const tooLarge = Symbol('too large');

/** Gives nothing if the user cancelled or the file can't be read. A file that is too large isn't even read. */
async function contentFrom(source: Source) {
  try {
    const file = await source();
    return file && (file.size ?? 0) > sizeLimit ? tooLarge : await file?.read();
  } catch {
    return undefined;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.ScreenPremiseDocumentAdd.background },
  area: { flex: 1 },
});
