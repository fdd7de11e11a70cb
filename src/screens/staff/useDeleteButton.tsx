import { useHeaderButton } from '@/components/kit/useHeaderButton';
import { BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useConfirmation } from '@/components/sheets/useConfirmation';
import { destructive } from '@/components/theme/palette';
import type { ServiceResult } from '@/core/backend/results';
import { SvgIconDeleteLight } from '@/core/icons/icons';

type Deletion = {
  /** False if the user may not delete the record, or while the page is busy. */
  shown: boolean;
  texts: {
    title: string;
    description: { beforeName: string; afterName: string };
    delete: string;
    cancel: string;
  };
  name?: string;
  send: () => Promise<ServiceResult>;
  onDeleted: () => void;
  /** Reloads the list that the page was opened from. */
  refreshCallback: () => void;
  /** Shown after a failure instead of the backend's reason. */
  refusal: string;
};

/** A header button that deletes the page's record after a confirmation. The page is `busy` until the reply. */
export function useDeleteButton(deletion: Deletion) {
  const { shown, texts, name, send, onDeleted, refreshCallback, refusal } = deletion;
  const confirmation = useConfirmation();
  const { beforeName, afterName } = texts.description;

  const ask = () =>
    confirmation.ask({
      question: {
        BottomSheetIconKey: BottomSheetIconKeys.delete,
        title: texts.title,
        description: [beforeName, name, afterName].filter(Boolean).join(' '),
        acceptButtonText: texts.delete,
        acceptButtonStyle: { backgroundColor: destructive.buttonColor },
        acceptCloses: true,
        cancelButtonText: texts.cancel,
      },
      send,
      reload: refreshCallback,
      onDone: onDeleted,
      refused: () => ({ description: refusal }),
    });

  useHeaderButton({ label: texts.title, Icon: Bin, onPress: ask }, shown && !confirmation.busy);
  return { busy: confirmation.busy };
}

const Bin = () => <SvgIconDeleteLight width={30} height={30} />;
