import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Alert } from '@/components/kit/kit';
import { BottomSheetIconKeys, type BottomSheetProps } from '@/components/sheets/AlertBottomSheet';
import { useLostReply } from '@/components/sheets/useLostReply';
import { _setNewDocument } from '@/core/backend/documents';
import { failureText, type ServiceFailure } from '@/core/backend/results';
import { useBack } from '@/core/navigation/useBack';
import { returnTo } from '@/core/navigation/ways';
import { observable, useObservable } from '@/core/observable';
import { watchSession } from '@/core/session/endSession';
import { type DocumentDraft, unconfirmedDocuments } from '@/core/stores';
import { showToast } from '@/core/toast';
import { premiseDocuments } from '@/texts/sections';
import { useTexts } from '@/texts/texts';

type Show = (message: BottomSheetProps) => void;

/** By premise id, opens a sheet on the page that adds a document, while it is in front. */
const pagesInFront = new Map<string, Show>();

const nothing: DocumentDraft = { name: '' };

const toList = () => returnTo('ScreenPremiseDocuments');

type Options = {
  premiseId: string;
  /** Reloads the list of documents. */
  refreshCallback: () => void;
  /** Opens a sheet on the page. */
  show: Show;
};

/**
 * A new document and its upload. The upload goes on when the user leaves the page, which is still busy if it is opened
 * again. The outcome is reported once, wherever the user is by then.
 */
export function useDocumentDraft({ premiseId, refreshCallback, show }: Options) {
  const texts = useTexts((table) => premiseDocuments(table).ScreenPremiseDocumentAdd);
  const lostReply = useLostReply();
  const [store] = useState(() => unconfirmedDocuments.get(premiseId) ?? observable(nothing));
  const draft = useObservable(store);
  const change = (changes: Partial<DocumentDraft>) => store.set({ ...store.get(), ...changes });
  const discard = () => {
    unconfirmedDocuments.delete(premiseId);
    store.set(nothing);
  };

  useFocusEffect(
    useCallback(() => {
      pagesInFront.set(premiseId, show);
      return () => void pagesInFront.delete(premiseId);
    }, [premiseId, show]),
  );
  useBack(toList, !!draft.sending);

  const reportSuccess = (name: string, showOnPage?: Show) => {
    if (!showOnPage) {
      showToast(`${texts.newFileAddedTitle}: ${name}`);
      return;
    }
    showOnPage({
      BottomSheetIconKey: BottomSheetIconKeys.success,
      title: texts.newFileAddedTitle,
      description: texts.newFileAddedDescription,
      cancelButtonText: texts.okay,
      cancelButtonHandler: toList,
    });
  };

  const reportFailure = (name: string, failure: ServiceFailure, showOnPage?: Show) => {
    const reason = failureText(failure, texts.fileAddErrorDescription, { serverErrors: true });
    const { title, description, ...button } = isTooLarge(failure)
      ? { title: texts.fileSizeErrorTitle, description: texts.fileSizeErrorDescription }
      : { title: texts.fileAddErrorTitle, description: reason, ...lostReply(failure, toList) };
    if (!showOnPage) {
      Alert.alert(title, `${name}\n\n${description}`, [{ text: texts.okay }]);
      return;
    }
    showOnPage({
      BottomSheetIconKey: BottomSheetIconKeys.warning,
      title,
      description,
      ...button,
      cancelButtonText: texts.okay,
    });
  };

  const upload = async () => {
    const { content, name, description, sending } = store.get();
    if (!content || sending) return;
    const isOpen = watchSession();
    const request = _setNewDocument({ name, description, content, premiseId });
    unconfirmedDocuments.set(premiseId, store);
    change({ sending: request });
    const result = await request;
    if (!isOpen()) return;

    const cancelled = unconfirmedDocuments.get(premiseId)?.get().sending !== request;
    // After a cancellation, the page may show the next file. The notices for other pages name the file that was sent.
    const showOnPage = cancelled ? undefined : pagesInFront.get(premiseId);
    if (result.status === 'succeed' || result.unanswered) refreshCallback();
    if (result.status === 'succeed') {
      if (!cancelled) discard();
      reportSuccess(name, showOnPage);
      return;
    }
    if (!cancelled) {
      change({ sending: undefined });
      if (isTooLarge(result)) {
        // The name and description are kept for a smaller copy of the file, but not for the next visit.
        unconfirmedDocuments.delete(premiseId);
        change({ content: undefined });
      }
    }
    reportFailure(name, result, showOnPage);
  };

  const cancel = () => {
    if (draft.sending) refreshCallback();
    discard();
  };

  return { draft, change, upload, cancel };
}

const isTooLarge = ({ error }: ServiceFailure) => error.message === 'file';
