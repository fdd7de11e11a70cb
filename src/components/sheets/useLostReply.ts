import { type ServiceResult, withBackendMessage } from '@/core/backend/results';
import { type TextTable, useTexts } from '@/texts/texts';
import type { BottomSheetProps } from './AlertBottomSheet';

/**
 * The content of a sheet about a new record that may or may not exist: the reply got lost, was a server error or lacked
 * the record. `toList` opens the list in which the user can look for it.
 */
export const lostReplyIn =
  (texts: TextTable['lostReply']) =>
  (result: ServiceResult, toList?: () => void): Partial<BottomSheetProps> => {
    const { unanswered, storedBefore = false } =
      result.status === 'failed' ? result : ({ unanswered: 'creation' } as const);
    if (unanswered === 'safeCreation') return { description: withBackendMessage(result, texts.tryAgain) };
    if (unanswered !== 'creation' && !storedBefore) return {};
    return {
      description: withBackendMessage(result, storedBefore ? texts.storedBefore : texts.text),
      ...(toList && { acceptButtonText: texts.toList, acceptCloses: true, acceptHandler: toList }),
    };
  };

export const useLostReply = () => lostReplyIn(useTexts((table) => table.lostReply));
