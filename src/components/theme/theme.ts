import { customers } from './customers';
import { deviceEdits } from './deviceEdits';
import { devices } from './devices';
import { mainScreens } from './mainScreens';
import { palette } from './palette';
import { premises } from './premises';
import { products } from './products';
import { service } from './service';
import { smartPanels } from './smartPanels';
import { staff } from './staff';

/**
 * Every colour of the application: shared keys, the top bar of the detail stacks, and a section for each screen.
 * A screen adds the keys it needs to its own section, in the file of its area. Wizard pages and steps take their
 * colours from the section of the current screen, forms only the `background` (`usePageLook`). Some keys are unused.
 */
export const ColorTheme = {
  background: palette.page,
  tabBarLine: palette.line,
  navigationHeaderShadowColor: '#FFFFFF1A',
  navigationHeaderShadowTintColor: palette.white,
  defaultTopDrawerBackgroundColor: palette.page,
  defaultTextInputBackground: palette.box,
  blueButton: palette.accent,
  tabBarButtonActive: palette.accent,
  defaultTextInputFont: palette.white,
  defaultTextColor: palette.white,
  defaultTitleText: palette.dim,
  korvaneLightBlueFont: palette.link,
  defaultHorizontalRuler: palette.rule,
  korvaneErrorText: palette.error,
  components: {
    customTabBar: {
      background: palette.page,
      circleColor: palette.white,
      circleLetters: palette.white,
      titleText: palette.white,
      lowerText: palette.white,
      bottomText: palette.track,
      activeItemColor: palette.accent,
      inactiveItemColor: palette.track,
      serviceCircleBackground: '#ffffff33',
      serviceIcon: palette.white,
      serviceTitleText: palette.white,
    },
  },
  ...mainScreens,
  ...service,
  ...customers,
  ...premises,
  ...products,
  ...smartPanels,
  ...devices,
  ...deviceEdits,
  ...staff,
};
