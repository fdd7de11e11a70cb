import { failureText, type ServiceFailure, type ServiceResult } from '@/core/backend/results';
import { useSend } from '@/core/navigation/useSend';
import { useTexts } from '@/texts/texts';
import { AlertBottomSheet, BottomSheetIconKeys, type BottomSheetProps } from './AlertBottomSheet';
import { useSheet } from './useSheet';

type Says = Omit<BottomSheetProps, 'acceptHandler'>;

export type Confirmation = {
  /** Asks before anything is done: its texts, and an icon of its own if it has one. */
  question: Says;
  /** Without it nothing but the application knows of it yet. */
  send?: () => Promise<ServiceResult>;
  /** Says that it is done; without it the sheet just closes. */
  done?: Says & Pick<BottomSheetProps, 'acceptHandler'>;
  /** Runs as soon as it is done, while the sheet still says so. */
  onDone: () => void;
  /** What a failure shows in place of "later" and the backend's reason. */
  refused?: (failure: ServiceFailure) => Says;
};

/**
 * Asks, then deletes or saves, and reports the outcome, all in one sheet that changes. With `acceptCloses` the question
 * closes at once, and the screen shows in its own way that it is `busy`.
 */
export function useConfirmation() {
  const { show, close } = useSheet(AlertBottomSheet);
  const texts = useTexts((table) => table.failure);

  const { run: carryOut, busy } = useSend(async ({ send, done, onDone, refused }: Confirmation) => {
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
    if (done) show({ BottomSheetIconKey: BottomSheetIconKeys.success, ...done });
    else close();
    onDone();
  });

  return {
    ask: (confirmation: Confirmation) =>
      show({
        BottomSheetIconKey: BottomSheetIconKeys.question,
        ...confirmation.question,
        acceptHandler: () => carryOut(confirmation),
      }),
    busy,
  };
}
