import { useNavigation } from '@react-navigation/native';
import { failureText, type ServiceResult } from '@/core/backend/results';
import { useTexts } from '@/texts/texts';
import { AlertBottomSheet, BottomSheetIconKeys } from './AlertBottomSheet';
import { useLostReply } from './useLostReply';
import { useSheet } from './useSheet';

type Screen = { isFocused: () => boolean; addListener: (event: 'focus', listener: () => void) => () => void };

/**
 * Waits until the screen is in front, since its sheet would cover any other screen: the user may have gone on before the
 * reply, and a record's tabs also load behind the pages that change it.
 */
export function whenInFront(screen: Screen, show: () => void) {
  if (screen.isFocused()) {
    show();
    return;
  }
  const stop = screen.addListener('focus', () => {
    stop();
    show();
  });
}

type Options = {
  /** The screen's own texts, if it doesn't use the default ones. */
  texts?: { operationNotPerformed: string; okay: string };
  /** Names what failed, if the user couldn't tell otherwise. */
  title?: string;
};

/**
 * Reports that a request failed, and why if it gets the failure. `show` is for data that failed to load, and waits
 * until the screen is in front. `showNow` is for an action of the user, who may have gone to another tab meanwhile.
 * `warn` says what is wrong with a form.
 */
export function useFailureSheet({ texts: own, title }: Options = {}) {
  const screen = useNavigation();
  const usual = useTexts((table) => table.failure);
  const texts = own ?? usual;
  const { show, close } = useSheet(AlertBottomSheet);
  const lostReply = useLostReply();

  const warn = (description: string) =>
    show({ BottomSheetIconKey: BottomSheetIconKeys.warning, description, cancelButtonText: texts.okay });

  const showNow = (result?: ServiceResult, toList?: () => void) =>
    show({
      BottomSheetIconKey: BottomSheetIconKeys.warning,
      title,
      description: result
        ? failureText(result, texts.operationNotPerformed, { serverErrors: true })
        : texts.operationNotPerformed,
      ...(result && lostReply(result, toList)),
      cancelButtonText: texts.okay,
    });
  return {
    show: (result?: ServiceResult) => whenInFront(screen, () => showNow(result)),
    showNow,
    warn,
    close,
  };
}
