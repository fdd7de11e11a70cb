import { useNavigation } from '@react-navigation/native';
import { _getPackageInformations, type PackageCheck } from '@/core/backend/packages';
import { AlertBottomSheet, BottomSheetIconKeys } from './AlertBottomSheet';
import { useFailureSheet } from './useFailureSheet';
import { useSheet } from './useSheet';

type LimitTexts = { title: string; description: string; cancelButtonText?: string };

/**
 * Asks whether the customer's package allows one more. A no shows the limit; a request that came to nothing says so and
 * blames no package.
 */
export function usePackageGate(limit: LimitTexts) {
  const screen = useNavigation();
  const notice = useSheet(AlertBottomSheet);
  const failure = useFailureSheet();

  return async (check: PackageCheck) => {
    const result = await _getPackageInformations(check);
    // Who has gone elsewhere meanwhile isn't called back.
    if (!screen.isFocused()) return false;
    if (result.status === 'succeed') return true;
    if (result.unanswered) failure.answer(result);
    else notice.show({ BottomSheetIconKey: BottomSheetIconKeys.warning, ...limit });
    return false;
  };
}
