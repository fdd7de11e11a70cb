import { useNavigation } from '@react-navigation/native';
import { _getPackageInformations, type PackageCheck } from '@/core/backend/packages';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { useSheet } from '@/components/sheets/useSheet';

type LimitTexts = { title: string; description: string; cancelButtonText?: string };

/**
 * Asks whether the customer's package allows one more. A no shows the limit; a request that failed says why and blames no
 * package.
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
    // Only a plain no speaks of the package: an error, also one of the request itself, has its own reason.
    if (result.response?.success === false)
      notice.show({ BottomSheetIconKey: BottomSheetIconKeys.warning, ...limit });
    else failure.answer(result);
    return false;
  };
}
