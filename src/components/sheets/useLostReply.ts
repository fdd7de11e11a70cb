import type { ServiceResult } from '@/core/backend/results';
import { useTexts, type TextTable } from '@/texts/texts';
import type { BottomSheetProps } from './AlertBottomSheet';

/**
 * What a sheet says of something new that may or may not be there: the reply is lost, or lacks what was made. `toList`
 * leads to where it shows.
 */
export const lostReplyIn =
  (texts: TextTable['lostReply']) =>
  (result: ServiceResult, toList?: () => void): Partial<BottomSheetProps> =>
    toList && (result.status === 'succeed' || result.mayExist)
      ? {
          description: texts.text,
          acceptButtonText: texts.toList,
          acceptCloses: true,
          acceptHandler: toList,
        }
      : {};

export const useLostReply = () => lostReplyIn(useTexts((table) => table.lostReply));
