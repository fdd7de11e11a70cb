import { useNavigation } from '@react-navigation/native';
import { _getPackageInformations, type PackageCheck } from '@/core/backend/packages';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { isAnySheetOpen } from '@/components/sheets/openSheets';
import { useFailureSheet } from '@/components/sheets/useFailureSheet';
import { useSheet } from '@/components/sheets/useSheet';

type LimitTexts = { title: string; description: string; cancelButtonText?: string };

/**
 * Checks whether the customer's package allows one more, such as another premise. If it doesn't, a sheet explains the
 * limit; if the request failed, a sheet gives the reason. The check ends when the user leaves the screen.
 */
export function usePackageGate(limit: LimitTexts) {
  const screen = useNavigation();
  const notice = useSheet(AlertBottomSheet);
  const failure = useFailureSheet();

  return async (check: PackageCheck) => {
    let stop = () => {};
    const left = new Promise<undefined>((done) => {
      stop = screen.addListener('blur', () => done(undefined));
    });
    const result = await Promise.race([_getPackageInformations(check), left]);
    stop();
    // The user has left the screen or opened a sheet meanwhile, so nothing may open.
    if (!result || isAnySheetOpen()) return false;
    if (result.status === 'succeed') return true;
    // Only `success: false` means that the limit is reached. Any other failure has its own reason.
    if (result.response?.success === false)
      notice.show({ BottomSheetIconKey: BottomSheetIconKeys.warning, ...limit });
    else failure.showNow(result);
    return false;
  };
}
