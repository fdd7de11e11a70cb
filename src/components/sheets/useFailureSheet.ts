import { useNavigation } from '@react-navigation/native';
import { failureText, type ServiceResult } from '@/core/backend/results';
import { useTexts } from '@/texts/texts';
import { AlertBottomSheet, BottomSheetIconKeys } from './AlertBottomSheet';
import { useLostReply } from './useLostReply';
import { useSheet } from './useSheet';

type Screen = { isFocused: () => boolean; addListener: (event: 'focus', listener: () => void) => () => void };

/**
 * A sheet lies over whatever is in front. Lists load behind a ticket and all of its tabs load at once, so what one of
 * them has to say waits until the user is there.
 */
export function whenShown(screen: Screen, say: () => void) {
  if (screen.isFocused()) {
    say();
    return;
  }
  const stop = screen.addListener('focus', () => {
    stop();
    say();
  });
}

type Options = {
  /** The screen's own words, where it has some. */
  texts?: { operationNotPerformed: string; okay: string };
  /** Names what failed, where that isn't plain. */
  title?: string;
};

/**
 * The sheet that says that a request failed, and why when it is given the failure. `show` is for what was loaded and
 * waits until its screen is in front; `answer` is for what the user did, who may have gone to another tab meanwhile.
 * `warn` says what is still wrong with a form. `close` takes back what was said.
 */
export function useFailureSheet({ texts: own, title }: Options = {}) {
  const screen = useNavigation();
  const usual = useTexts((table) => table.failure);
  const texts = own ?? usual;
  const { show, close } = useSheet(AlertBottomSheet);
  const lostReply = useLostReply();

  const warn = (description: string) =>
    show({ BottomSheetIconKey: BottomSheetIconKeys.warning, description, cancelButtonText: texts.okay });

  const answer = (result?: ServiceResult, toList?: () => void) =>
    show({
      BottomSheetIconKey: BottomSheetIconKeys.warning,
      title,
      description: result
        ? failureText(result, texts.operationNotPerformed, { serverErrors: true })
        : texts.operationNotPerformed,
      ...(result && lostReply(result, toList)),
      cancelButtonText: texts.okay,
    });
  return { show: (result?: ServiceResult) => whenShown(screen, () => answer(result)), answer, warn, close };
}
