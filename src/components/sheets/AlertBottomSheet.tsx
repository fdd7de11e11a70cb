import { useEffect, type ComponentType } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { FilledButton } from '@/components/kit/FilledButton';
import { ActivityIndicator, StyleSheet, Text, View } from '@/components/kit/kit';
import { palette, secondary } from '@/components/theme/palette';
import { useAction } from '@/core/useAction';
import { useLatest } from '@/core/useLatest';
import { BottomSheetIcons, type BottomSheetIcon } from './icons';
import type { SheetProps } from './sheetControl';
import { SheetFrame } from './SheetFrame';

export const BottomSheetIconKeys = {
  question: 'questionIcon',
  success: 'checkIcon',
  publish: 'publishIcon',
  error: 'errorIcon',
  warning: 'warningIcon',
  delete: 'deleteIcon',
  biggerSuccess: 'bigCheckIcon',
  informationPurple: 'informationPurpleIcon',
} as const satisfies Record<string, BottomSheetIcon>;

export type BottomSheetProps = {
  BottomSheetIconKey?: BottomSheetIcon;
  /** Replaces the icon of `BottomSheetIconKey`. */
  customIcon?: ComponentType;
  title?: string;
  description?: string;
  FooterComponent?: ComponentType;
  acceptButtonText?: string;
  acceptHandler?: () => unknown;
  /** Closes the sheet at once. Otherwise it stays open, and can't be closed before `acceptHandler` has finished. */
  acceptCloses?: boolean;
  cancelButtonText?: string;
  cancelButtonHandler?: () => unknown;
  /** Runs once the sheet is gone, whatever closed it. */
  onClosed?: () => void;
  handleIndicatorStyle?: StyleProp<ViewStyle>;
  backgroundStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  acceptButtonStyle?: StyleProp<ViewStyle>;
  acceptButtonTextStyle?: StyleProp<TextStyle>;
  cancelButtonStyle?: StyleProp<ViewStyle>;
  cancelButtonTextStyle?: StyleProp<TextStyle>;
};

/** Asks a question or reports an outcome. */
export function AlertBottomSheet({ sheet, ...props }: BottomSheetProps & SheetProps) {
  const { title, description, acceptButtonText, FooterComponent } = props;
  const Icon = props.customIcon ?? BottomSheetIcons[props.BottomSheetIconKey ?? 'checkIcon'];
  // One lock for both buttons: while a deletion runs, no second one starts and nothing is cancelled.
  const { run } = useAction((handler?: () => unknown) => handler?.());
  // Only for a handler during which the sheet stays open: `busy` shows a spinner and stops the user from closing it.
  const { run: acceptInSheet, busy } = useAction(() => props.acceptHandler?.());

  const closed = useLatest(() => props.onClosed?.());
  useEffect(() => closed, [closed]);

  const accept = () => {
    if (!props.acceptCloses) return acceptInSheet();
    sheet.close();
    return props.acceptHandler?.();
  };
  const cancel = () => {
    const handled = props.cancelButtonHandler?.();
    sheet.close();
    return handled;
  };

  return (
    <SheetFrame
      sheet={sheet}
      held={busy}
      style={styles.container}
      backgroundStyle={props.backgroundStyle}
      handleIndicatorStyle={props.handleIndicatorStyle}
      footer={
        <>
          {acceptButtonText ? (
            <FilledButton
              buttonStyle={[styles.button, styles.acceptButton, props.acceptButtonStyle]}
              buttonText={acceptButtonText}
              buttonTextStyle={[styles.buttonText, props.acceptButtonTextStyle]}
              indicator={busy && <ActivityIndicator show size="small" />}
              disabled={busy}
              onPress={() => run(accept)}
            />
          ) : null}
          <FilledButton
            colors={secondary}
            buttonStyle={[styles.button, props.cancelButtonStyle, busy && styles.faded]}
            buttonText={props.cancelButtonText || (acceptButtonText ? 'İPTAL' : 'KAPAT')}
            buttonTextStyle={[styles.buttonText, props.cancelButtonTextStyle]}
            disabled={busy}
            onPress={() => run(cancel)}
          />
        </>
      }
    >
      <View style={styles.message}>
        {Icon && <Icon />}
        <Text text={title} style={[styles.title, props.titleStyle]} />
        {description ? (
          <Text text={description} style={[styles.description, props.descriptionStyle]} />
        ) : null}
        <View>{FooterComponent && <FooterComponent />}</View>
      </View>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  container: { paddingTop: 10, paddingBottom: 25, paddingHorizontal: 28 },
  message: { alignItems: 'center' },
  // A browser breaks a long word only where a width is set.
  title: {
    maxWidth: '100%',
    marginTop: 17,
    marginBottom: 10,
    fontSize: 24,
    color: palette.black,
    textAlign: 'center',
  },
  description: {
    maxWidth: '100%',
    marginTop: 10,
    marginBottom: 30,
    paddingHorizontal: 20,
    fontSize: 18,
    textAlign: 'center',
  },
  button: { width: '100%', padding: 17 },
  // As high as the spinner that replaces the caption, so that the sheet keeps its height.
  buttonText: { fontSize: 14, lineHeight: 20 },
  acceptButton: { marginBottom: 15 },
  faded: { opacity: 0.5 },
});
