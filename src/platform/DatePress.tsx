/*
 * Wraps its children in a button that opens the system's date or time picker and hands the result
 * to `onPick`. Android shows its own dialog through an imperative call, while iOS gets a bottom
 * sheet whose spinner edits a draft until the user confirms.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useState, type ReactNode } from 'react';
import {
  Modal,
  Platform,
  Pressable,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export type DatePressProps = {
  mode?: 'date' | 'time';
  value?: Date;
  /** The earliest day that may be picked. */
  minimum?: Date;
  /**
   * On iOS this runs only on confirmation. If the spinner wasn't moved, it receives the date at
   * which the picker started.
   */
  onPick: (value: Date) => void;
  disabled?: boolean;
  accessibilityLabel: string;
  /** Labels for iOS only: Android's dialog has buttons of its own. */
  buttons: { cancel: string; confirm: string };
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Opens a picker for a day or a time of day when the children are pressed. */
export function DatePress(props: DatePressProps) {
  const {
    mode = 'date',
    value,
    minimum,
    onPick,
    disabled,
    accessibilityLabel,
    buttons,
    style,
    children,
  } = props;
  // Undefined while the sheet is closed. A date both opens the sheet and sets the spinner. It
  // stays undefined on Android.
  const [draft, setDraft] = useState<Date>();

  const open = () => {
    const today = new Date();
    // An existing value wins, even over the minimum. Without one, on 10 May a minimum of 20 May
    // starts the picker at 20 May, and a minimum of 1 May starts it at 10 May.
    const start = value ?? (minimum && minimum > today ? minimum : today);
    if (Platform.OS !== 'android') {
      setDraft(start);
      return;
    }
    DateTimePickerAndroid.open({
      mode,
      value: start,
      minimumDate: minimum,
      is24Hour: true,
      onValueChange: (_, picked) => onPick(picked),
    });
  };
  const close = () => setDraft(undefined);

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      style={style}
      onPress={open}
    >
      {children}
      {draft && (
        <Modal transparent animationType="slide" onRequestClose={close}>
          <Pressable style={{ flex: 1 }} onPress={close} />
          <View style={{ padding: 20, paddingBottom: 40, backgroundColor: 'white' }}>
            <DateTimePicker
              mode={mode}
              display="spinner"
              themeVariant="light"
              value={draft}
              minimumDate={minimum}
              onValueChange={(_, picked) => setDraft(picked)}
            />
            <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
              <Text allowFontScaling={false} style={{ padding: 12, fontSize: 16 }} onPress={close}>
                {buttons.cancel}
              </Text>
              <Text
                allowFontScaling={false}
                style={{ padding: 12, fontSize: 16, fontWeight: '600' }}
                onPress={() => {
                  // `draft` is a constant of this render, so closing first doesn't clear the date
                  // passed on.
                  close();
                  onPick(draft);
                }}
              >
                {buttons.confirm}
              </Text>
            </View>
          </View>
        </Modal>
      )}
    </TouchableOpacity>
  );
}
