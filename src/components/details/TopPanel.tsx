import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/components/kit/BackButton';
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';

type Props = {
  /** Both exclude the phone's status bar. `topSize` is the part above the buttons. */
  outerSize: ViewStyle;
  topSize: ViewStyle;
  /** Shown below `children`. */
  buttons: ReactNode;
  /** Given if the panel contains tabs. */
  role?: 'tablist';
  children: ReactNode;
};

/** The panel above a record: back button, description, and buttons for its tabs or actions. */
export function TopPanel({ outerSize, topSize, buttons, role, children }: Props) {
  const sizes = useSizes(designValues);
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={[styles.panel, styles.outer, { minHeight: Number(outerSize.height) + top, paddingTop: top }]}
    >
      <View style={[styles.back, { top }]}>
        <BackButton icon="left" style={sizes.leftArrowSize} />
      </View>
      <View role={role} style={styles.content}>
        {/* In split-screen mode the texts need more than the designed height. */}
        <View style={[styles.panel, styles.top, topSize, { height: 'auto', minHeight: topSize.height }]}>
          {children}
        </View>
        <View style={styles.buttons}>{buttons}</View>
      </View>
    </View>
  );
}

type ButtonProps = {
  icon: ReactNode;
  text: string;
  onPress: () => void;
  /** Given if the button is one of several tabs. */
  tab?: { active: boolean };
  style?: StyleProp<ViewStyle>;
};

export function PanelButton({ icon, text, onPress, tab, style }: ButtonProps) {
  const sizes = useSizes(designValues);
  return (
    <TouchableOpacity
      style={[styles.button, sizes.buttonSize, style]}
      accessibilityRole={tab ? 'tab' : 'button'}
      aria-selected={tab?.active}
      onPress={onPress}
    >
      <View style={styles.icon}>{icon}</View>
      <Text
        text={text}
        numberOfLines={1}
        style={[styles.buttonText, tab?.active && styles.activeText, sizes.buttonTextSize]}
      />
    </TouchableOpacity>
  );
}

const colors = ColorTheme.components.customTabBar;

const designValues = [
  { variableName: 'leftArrowSize', values: { modelMarginTop: 20 } },
  { variableName: 'buttonSize', values: { modelPaddingBottom: 10 } },
  { variableName: 'buttonTextSize', values: { modelFontSize: 10 } },
] as const;

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    backgroundColor: colors.background,
    borderBottomLeftRadius: 25,
    borderBottomRightRadius: 25,
    boxShadow: '0 10px 20px rgba(0, 0, 0, 0.25)',
  },
  outer: { zIndex: 1 },
  top: { flexDirection: 'row', justifyContent: 'center' },
  back: { position: 'absolute', left: 0, zIndex: 1 },
  content: { flexGrow: 1 },
  // Clips the buttons, which are higher than this row and would take presses meant for the page below.
  buttons: {
    flexGrow: 1,
    flexBasis: 60,
    flexDirection: 'row',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  // A premise has more buttons than a narrow phone has room for.
  button: { flexShrink: 1, width: 80, height: 80, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  buttonText: { marginTop: 4, color: colors.bottomText },
  activeText: { color: colors.activeItemColor },
});
