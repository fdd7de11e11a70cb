/*
 * Draws a back button that leaves the current screen through the navigation it finds in context,
 * either in the place its parent gives it or floating over a screen.
 */
import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';
import { Button, StyleSheet, View } from '@/components/kit/kit';
import { SvgIconArrowLeftLight } from '@/core/icons/icons';
import { useTexts } from '@/texts/texts';

const icons = { left: SvgIconArrowLeftLight };

type Props = { icon: keyof typeof icons; style?: StyleProp<ViewStyle> };

export function BackButton({ icon, style }: Props) {
  const navigation = useNavigation();
  const label = useTexts((texts) => texts.iconLabels.back);
  // JSX treats a lower-case name as a built-in element, hence the capital.
  const Icon = icons[icon];

  return (
    <Button buttonStyle={style} onPress={() => navigation.goBack()} accessibilityLabel={label}>
      <View style={styles.icon}>
        <Icon />
      </View>
    </Button>
  );
}

/** For screens that are shown without a header. */
export function FloatingBackButton() {
  return (
    <View style={styles.floating}>
      <BackButton icon="left" />
    </View>
  );
}

/**
 * The icon's box takes up 70 by 70 units with its margins: 30 + 2 * 20. The floating button is out
 * of the layout's flow, so the content beneath doesn't move down for it.
 */
const styles = StyleSheet.create({
  icon: { width: 30, height: 30, margin: 20, alignItems: 'center', justifyContent: 'center' },
  floating: { position: 'absolute', top: 50, left: 0, zIndex: 1 },
});
