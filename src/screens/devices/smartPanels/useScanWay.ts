import { useNavigation } from '@react-navigation/native';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { smartPanelDevicePassword } from '@/core/config';
import type { Navigation } from '@/core/navigation/screen';
import { useTexts } from '@/texts/texts';
import type { SmartPanelSelection } from './panel';
import { stepRoute, type Variant } from './variants';

/** Opens the scan, or goes back to it. A build that can't register a panel doesn't begin to set one up. */
export function useScanWay() {
  const navigation = useNavigation<Navigation>();
  const { show } = useSheet(AlertBottomSheet);
  const texts = useTexts((table) => table.missingSetting);

  return (variant: Variant, selection: SmartPanelSelection) => {
    if (smartPanelDevicePassword) navigation.navigate(stepRoute(variant, 'Scan'), selection, { pop: true });
    else
      show({
        BottomSheetIconKey: BottomSheetIconKeys.error,
        description: texts.smartPanelDevicePassword,
        cancelButtonText: texts.close,
      });
  };
}
