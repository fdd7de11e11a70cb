/*
 * Shows one notification in full in a bottom sheet, as a column of titled values with a close
 * button beneath. The notification is flattened into a list of title and value pairs first, and a
 * single loop then draws them all alike. Closing goes through the sheet control that the caller's
 * sheet hook supplies.
 */
import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet, Text, View } from '@/components/kit/kit';
import type { SheetProps } from '@/components/sheets/sheetControl';
import { SheetFrame } from '@/components/sheets/SheetFrame';
import { palette, secondary } from '@/components/theme/palette';
import { toDateTimeParts } from '@/core/dates';
import { useSizes } from '@/core/sizes/sizes';
import { textFor, useTexts } from '@/texts/texts';
import type { Notification } from './notifications';

export function NotificationDetailSheet({
  sheet,
  notification,
}: { notification: Notification } & SheetProps) {
  // The level names come from the same text table as the titles, so both follow one language.
  const { levelTypes, notificationDetailBottomSheet: texts } = useTexts((table) => table.ScreenNotifications);
  const sizes = useSizes(designValues);
  const { text, level, source, time, day } = notification;

  // The order here is the order on the screen. Each title also serves as the React key of its row,
  // so no two titles may be equal. The last value joins two fields: a day "Monday" and a time part
  // "10:30" would read "Monday - 10:30".
  const items = [
    { title: texts.descriptionTitle, value: text },
    { title: texts.typeTitle, value: textFor(levelTypes, level) },
    { title: texts.sourceTitle, value: source },
    { title: texts.timeTitle, value: `${day} - ${toDateTimeParts(time).time}` },
  ];

  return (
    <SheetFrame sheet={sheet} style={styles.sheet}>
      {items.map(({ title, value }) => (
        <View key={title} style={sizes.itemSize}>
          <Text text={title} style={[styles.title, sizes.titleSize]} />
          <Text text={value} style={[styles.value, sizes.valueSize]} />
        </View>
      ))}
      <FilledButton
        colors={secondary}
        buttonStyle={sizes.buttonSize}
        buttonText={texts.closeButtonText}
        buttonTextStyle={sizes.buttonTextSize}
        onPress={sheet.close}
      />
    </SheetFrame>
  );
}

const designValues = [
  { variableName: 'itemSize', values: { modelMarginBottom: 17 } },
  { variableName: 'titleSize', values: { modelFontSize: 12 } },
  { variableName: 'valueSize', values: { modelFontSize: 16, modelMarginTop: 2 } },
  { variableName: 'buttonSize', values: { modelHeight: 44, modelMarginTop: 10 } },
  { variableName: 'buttonTextSize', values: { modelFontSize: 12 } },
] as const;

/**
 * The paddings of the sheet are fixed, while the font sizes and margins in designValues pass
 * through useSizes.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: 20, paddingBottom: 30, paddingHorizontal: 28 },
  title: { color: palette.dim },
  value: { fontWeight: '500', color: palette.black },
});
