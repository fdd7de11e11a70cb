import { useNavigation } from '@react-navigation/native';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { defaultErrorText, type ServiceResult } from '@/core/backend/results';

/** The backend's own words for a refusal, whatever its code. */
export const reasonOf = (result: ServiceResult, fallback: string) =>
  result.status === 'failed' && result.error.message !== defaultErrorText
    ? result.error.message || fallback
    : fallback;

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

/** The sheet that says that a request failed, and why when it is given the failure. */
export function useFailureSheet(texts: { operationNotPerformed: string; okay: string }) {
  const screen = useNavigation();
  const { show } = useSheet(AlertBottomSheet);
  return {
    show: (result?: ServiceResult) =>
      whenShown(screen, () =>
        show({
          BottomSheetIconKey: BottomSheetIconKeys.warning,
          description: result ? reasonOf(result, texts.operationNotPerformed) : texts.operationNotPerformed,
          cancelButtonText: texts.okay,
        }),
      ),
  };
}
