import { useRoute } from '@react-navigation/native';
import type { RouteName } from '@/core/navigation/routes';
import type { WizardStepColors } from './palette';
import { ColorTheme } from './theme';

type PageColors = Partial<WizardStepColors>;

const sections: Partial<Record<RouteName, PageColors>> = {
  ...ColorTheme,
  ...ColorTheme.ScreenCustomerAddWizard,
  ...ColorTheme.ScreenCustomerEditWizard,
};

/** Colours and styles of a page frame. The section of the current screen overrides the `usual` colours. */
export function usePageLook<Colors extends PageColors, Styles>(
  usual: Colors,
  stylesIn: (colors: Colors) => Styles,
) {
  const { name } = useRoute();
  const colors: Colors = { ...usual, ...sections[name as RouteName] };
  return { colors, styles: stylesIn(colors) };
}
