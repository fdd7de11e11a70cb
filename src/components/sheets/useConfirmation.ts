import { failureText, type ServiceFailure, type ServiceResult } from '@/core/backend/results';
import { useSend } from '@/core/navigation/useSend';
import { useTexts } from '@/texts/texts';
import { AlertBottomSheet, BottomSheetIconKeys, type BottomSheetProps } from './AlertBottomSheet';
import { useSheet } from './useSheet';

type Message = Omit<BottomSheetProps, 'acceptHandler'>;

export type Confirmation = {
  question: Message;
  /** Left out if the change isn't sent yet, such as in the steps of a wizard. */
  send?: () => Promise<ServiceResult>;
  /** Reports the success. Without it the sheet just closes. */
  done?: Message & Pick<BottomSheetProps, 'acceptHandler'>;
  /**
   * Loads the list again that the change concerns, if no service counts its changes. Also runs if no reply came, as the
   * change may have been made.
   */
  reload?: () => void;
  /** Runs right after the success, while the sheet still shows `done`. */
  onDone?: () => void;
  /** Replaces the default message of a failure, which is the backend's reason or a request to try again later. */
  refused?: (failure: ServiceFailure) => Message;
};

/**
 * Asks, then deletes or saves, and reports the outcome, all in the same sheet. With `acceptCloses` the question closes
 * at once, and the screen itself has to show that it is `busy`.
 */
export function useConfirmation() {
  const { show, close } = useSheet(AlertBottomSheet);
  const texts = useTexts((table) => table.failure);

  const { run: carryOut, busy } = useSend(async ({ send, done, reload, onDone, refused }: Confirmation) => {
    const result = await send?.();
    if (result?.status !== 'failed' || result.unanswered) reload?.();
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
    onDone?.();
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
