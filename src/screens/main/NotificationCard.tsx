/*
 * Draws one row of the notification log: an icon for the level, up to two lines of text and the
 * time, all inside one touchable card. The list that renders the card decides through
 * withDateHeader whether the day stands above it, so the card knows nothing of its neighbours. A
 * press goes straight to onSelect, and the card keeps no state of its own.
 */
import { StyleSheet, Text, TouchableOpacity, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { toDateTimeParts } from '@/core/dates';
import {
  SvgIconNotificationErrorLight,
  SvgIconNotificationInfoLight,
  SvgIconNotificationWarnLight,
} from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import type { Notification } from './notifications';

/**
 * The keys are the level values as they arrive in a notification, so a new level needs an entry
 * here to get an icon of its own.
 */
const notificationLevelIcons = {
  info: SvgIconNotificationInfoLight,
  err: SvgIconNotificationErrorLight,
  warn: SvgIconNotificationWarnLight,
};

type Props = { notification: Notification; withDateHeader: boolean; onSelect: () => void };

export function NotificationCard({ notification, withDateHeader, onSelect }: Props) {
  const sizes = useSizes(designValues);
  const { level, text, time, day } = notification;
  // A level without an entry gives undefined, which React can't render as a component, so the info
  // icon steps in.
  const Icon = notificationLevelIcons[level] ?? SvgIconNotificationInfoLight;

  return (
    <View>
      {withDateHeader && <Text text={day} style={[styles.day, sizes.daySize]} />}
      <TouchableOpacity accessibilityRole="button" style={[styles.card, sizes.cardSize]} onPress={onSelect}>
        <Icon />
        <Text text={text} numberOfLines={2} style={[styles.text, sizes.textSize]} />
        <Text text={toDateTimeParts(time).time} style={[styles.time, sizes.timeSize]} />
      </TouchableOpacity>
    </View>
  );
}

const designValues = [
  { variableName: 'daySize', values: { modelFontSize: 12, modelMarginTop: 10, modelMarginBottom: 15 } },
  { variableName: 'cardSize', values: { modelWidth: 335, modelMarginBottom: 10, modelPadding: 15 } },
  { variableName: 'textSize', values: { modelFontSize: 14 } },
  { variableName: 'timeSize', values: { modelFontSize: 12 } },
] as const;

const colors = ColorTheme.ScreenNotifications;

/**
 * The text's flex of 1 takes the width left between icon and time, which keeps the time at the
 * right edge however short the text is.
 */
const styles = StyleSheet.create({
  day: { textAlign: 'center', color: ColorTheme.defaultTitleText },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 12,
    borderRadius: 5,
    backgroundColor: colors.card,
  },
  text: { flex: 1, color: ColorTheme.defaultTextColor },
  time: { color: ColorTheme.defaultTitleText },
});
