import { useNavigation } from '@react-navigation/native';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { smartPanelDevicePassword } from '@/core/config';
import type { Navigation } from '@/core/navigation/screen';
import { useTexts } from '@/texts/texts';
import type { SmartPanelSelection } from './panel';
import { stepRoute, type Variant } from './variants';

/** Opens the scan, or goes back to it. Shows an error instead if the build lacks the password that panels need. */
export function useOpenScan() {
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
