import { useState } from 'react';
import { KeyboardAvoidingView, SafeAreaView, StyleSheet } from '@/components/kit/kit';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useLostReply } from '@/components/sheets/useLostReply';
import { useSheet } from '@/components/sheets/useSheet';
import { ColorTheme } from '@/components/theme/theme';
import { _setNewDocument } from '@/core/backend/documents';
import { reasonOf } from '@/core/backend/results';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSend } from '@/core/navigation/useSend';
import { useAction } from '@/core/useAction';
import { pickFile, takePhoto, type ChosenFile } from '@/platform/files';
import { premiseDocuments } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { DocumentSelectionPage } from './DocumentSelectionPage';
import { DocumentUploadPage } from './DocumentUploadPage';

type Params = {
  premiseId: string;
  /** Loads the list of documents anew. */
  refreshCallback: () => void;
};

/** The file as Base64 text, and what the user has typed about it. */
type Draft = { content?: string; name: string; description?: string };

const nothing: Draft = { name: '' };

/** Takes a photo or a file, then asks for its name and sends it. */
export function ScreenPremiseDocumentAdd({ navigation, route }: ScreenProps<Params>) {
  const { premiseId, refreshCallback } = route.params;
  const texts = useTexts((table) => premiseDocuments(table).ScreenPremiseDocumentAdd);
  const notice = useSheet(AlertBottomSheet);
  const lostReply = useLostReply();
  const [draft, setDraft] = useState(nothing);
  const change = (changes: Partial<Draft>) => setDraft((now) => ({ ...now, ...changes }));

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

  const upload = useSend(async () => {
    const { content, name, description } = draft;
    if (!content) return;
    if (!name) {
      say('error', texts.fileNameErrorTitle, texts.fileNameErrorDescription);
      return;
    }

    const result = await _setNewDocument({ name, description, content, premiseId });
    if (result.status === 'succeed' || result.mayExist) refreshCallback();
    if (result.status === 'succeed') {
      setDraft(nothing);
      notice.show({
        BottomSheetIconKey: BottomSheetIconKeys.success,
        title: texts.newFileAddedTitle,
        description: texts.newFileAddedDescription,
        cancelButtonText: texts.okay,
        cancelButtonHandler: navigation.goBack,
      });
    } else if (result.error.message === 'file') {
      change({ content: undefined });
      sayTooLarge('warning');
    } else {
      const reason = reasonOf(result, texts.fileAddErrorDescription);
      say('warning', texts.fileAddErrorTitle, reason, lostReply(result, navigation.goBack));
    }
  });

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
            onCancel={() => setDraft(nothing)}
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

/** Nothing when the user changed their mind or the file can't be had. A file that is too large isn't even read. */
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
