/*
 * Shows a list of buttons, each of which leads to another settings screen. The list is data: an
 * entry's name selects the button's text and its route is the target of the press.
 */
import { Button, SafeAreaView, StyleSheet } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import type { RouteName } from '@/core/navigation/routes';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSizes } from '@/core/sizes/sizes';
import { useTexts, type TextTable } from '@/texts/texts';

/**
 * A new setting needs an entry here and a text of the same name in the ScreenAccountSettings
 * table. The name is also the React key, so it must be unique.
 */
const settings: { name: keyof TextTable['ScreenAccountSettings']; route: RouteName }[] = [
  { name: 'changePassword', route: 'ScreenChangePassword' },
];

export function ScreenAccountSettings({ navigation }: ScreenProps) {
  const texts = useTexts((table) => table.ScreenAccountSettings);
  const sizes = useSizes(designValues);
  return (
    <SafeAreaView style={styles.page}>
      {settings.map(({ name, route }) => (
        <Button
          key={name}
          buttonStyle={[styles.setting, sizes.settingSize]}
          buttonText={texts[name]}
          buttonTextStyle={[styles.text, sizes.settingTextSize]}
          onPress={() => navigation.navigate(route)}
        />
      ))}
    </SafeAreaView>
  );
}

/**
 * Each variableName becomes the key under which useSizes returns the sizes, such as
 * sizes.settingSize.
 */
const designValues = [
  { variableName: 'settingSize', values: { modelHeight: 62 } },
  { variableName: 'settingTextSize', values: { modelFontSize: 16, modelMarginLeft: 21 } },
] as const;

const colors = ColorTheme.ScreenAccountSettings;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  setting: { justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: colors.fieldBorder },
  text: { color: ColorTheme.defaultTextColor },
});
