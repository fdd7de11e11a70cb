/*
 * Adds a document in two steps and picks the page by whether the draft has content. A chosen
 * source is read by `contentFrom` and stored in the draft, which brings up the upload page;
 * cancelling empties the draft and brings the selection back. The draft and the upload belong to
 * `useDocumentDraft`, which gets `show` from here to report the outcome on this page.
 */
import { KeyboardAvoidingView, SafeAreaView, StyleSheet } from '@/components/kit/kit';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { ColorTheme } from '@/components/theme/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useAction } from '@/core/useAction';
import { type ChosenFile, pickFile, takePhoto } from '@/platform/files';
import { premiseDocuments } from '@/texts/sections';
import { useTexts } from '@/texts/texts';
import { DocumentSelectionPage } from './DocumentSelectionPage';
import { DocumentUploadPage } from './DocumentUploadPage';
import { useDocumentDraft } from './useDocumentDraft';

type Params = {
  premiseId: string;
  /** Reloads the list of documents. */
  refreshCallback: () => void;
};

/** Takes a photo or a file, then asks for its name and sends it. */
export function ScreenPremiseDocumentAdd({ route }: ScreenProps<Params>) {
  const texts = useTexts((table) => premiseDocuments(table).ScreenPremiseDocumentAdd);
  const { show } = useSheet(AlertBottomSheet);
  const { draft, change, upload, cancel } = useDocumentDraft({ ...route.params, show });

  const say = (icon: 'error' | 'warning', title: string, description: string) =>
    show({
      BottomSheetIconKey: BottomSheetIconKeys[icon],
      title,
      description,
      cancelButtonText: texts.okay,
    });

  // The size marker must be tested first: a symbol is truthy, so the next branch would store it as
  // content. `onNothing` is passed for a file but not for a photo, so leaving the camera without a
  // photo says nothing.
  const choose = useAction(async (source: Source, onNothing?: () => void) => {
    const content = await contentFrom(source);
    if (content === tooLarge) say('error', texts.fileSizeErrorTitle, texts.fileSizeErrorDescription);
    else if (content) change({ content });
    else onNothing?.();
  });

  // The name is trimmed for the test only: three spaces are refused, while " plan" is accepted and
  // stays as typed. `draft.sending` holds the running request, so `!!` turns it into the flag that
  // the page expects.
  return (
    <SafeAreaView style={styles.page}>
      <KeyboardAvoidingView style={styles.area}>
        {draft.content ? (
          <DocumentUploadPage
            texts={texts}
            name={draft.name}
            description={draft.description}
            onChange={change}
            busy={!!draft.sending}
            onUpload={() =>
              draft.name.trim()
                ? upload()
                : say('error', texts.fileNameErrorTitle, texts.fileNameErrorDescription)
            }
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

/**
 * 10 × 1024 × 1024 is 10,485,760. The comparison is strict, so a file of exactly this size passes.
 * A file of unknown size counts as 0 and passes too; the service can still refuse it, which
 * `useDocumentDraft` reports with the same size texts.
 */
const sizeLimit = 10 * 1024 * 1024;
/**
 * A symbol equals nothing but itself, so it can't be confused with the content of a file.
 */
const tooLarge = Symbol('too large');

/** Gives nothing if the user cancelled or the file can't be read. A file that is too large isn't even read. */
async function contentFrom(source: Source) {
  // The `await` before `read` keeps a failed read inside this `try`; returning the bare promise
  // would let the rejection escape the `catch`.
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
