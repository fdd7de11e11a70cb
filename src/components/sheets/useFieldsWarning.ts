import { AlertBottomSheet, BottomSheetIconKeys } from './AlertBottomSheet';
import { useSheet } from './useSheet';

/** Says that fields are still empty or wrong, but not which. */
export function useFieldsWarning({ description, close }: { description: string; close: string }) {
  const { show } = useSheet(AlertBottomSheet);
  return () => show({ BottomSheetIconKey: BottomSheetIconKeys.error, description, cancelButtonText: close });
}
