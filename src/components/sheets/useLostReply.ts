import { type ServiceResult, withBackendMessage } from '@/core/backend/results';
import { type TextTable, useTexts } from '@/texts/texts';
import type { BottomSheetProps } from './AlertBottomSheet';

/**
 * What a sheet says of something new that may or may not be there: the reply is lost, lacks what was made, or tells of a
 * fault of the backend's. `toList` leads to where it shows.
 */
export const lostReplyIn =
  (texts: TextTable['lostReply']) =>
  (result: ServiceResult, toList?: () => void): Partial<BottomSheetProps> => {
    if (result.status === 'failed' && !result.mayExist) return {};
    if (result.status === 'failed' && result.retryLooksFirst)
      return { description: withBackendMessage(result, texts.tryAgain) };
    return {
      description: withBackendMessage(result, texts.text),
      ...(toList && { acceptButtonText: texts.toList, acceptCloses: true, acceptHandler: toList }),
    };
  };

export const useLostReply = () => lostReplyIn(useTexts((table) => table.lostReply));
