import { failureText, type ServiceFailure, type ServiceResult } from '@/core/backend/results';
import { useSend } from '@/core/navigation/useSend';
import { useTexts } from '@/texts/texts';
import { AlertBottomSheet, BottomSheetIconKeys, type BottomSheetProps } from './AlertBottomSheet';
import { useSheet } from './useSheet';

type Says = Omit<BottomSheetProps, 'acceptHandler'>;

export type Deletion = {
  /** Asks before anything is deleted: its texts, and an icon of its own if it has one. */
  question: Says;
  /** Without it nothing but the application knows of it yet. */
  send?: () => Promise<ServiceResult>;
  /** Says that it is done; without it the sheet just closes. */
  deleted?: Says & Pick<BottomSheetProps, 'acceptHandler'>;
  /** Runs as soon as it is deleted, while the sheet still says so. */
  onDeleted: () => void;
  /** What a failure shows in place of "later" and the backend's reason. */
  refused?: (failure: ServiceFailure) => Says;
};

/** Asks, deletes and reports the outcome, in one sheet that changes. */
export function useDelete() {
  const { show, close } = useSheet(AlertBottomSheet);
  const texts = useTexts((table) => table.failure);

  const { run: remove } = useSend(async ({ send, deleted, onDeleted, refused }: Deletion) => {
    const result = await send?.();
    if (result?.status === 'failed') {
      show({
        BottomSheetIconKey: BottomSheetIconKeys.warning,
        description: failureText(result, texts.pleaseTryAgainLater),
        cancelButtonText: texts.okay,
        ...refused?.(result),
      });
      return;
    }
    if (deleted) show({ BottomSheetIconKey: BottomSheetIconKeys.success, ...deleted });
    else close();
    onDeleted();
  });

  return {
    ask: (deletion: Deletion) =>
      show({
        BottomSheetIconKey: BottomSheetIconKeys.question,
        ...deletion.question,
        acceptHandler: () => remove(deletion),
      }),
    close,
  };
}
