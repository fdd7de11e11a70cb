import { useEffect } from 'react';
import { Modal, Pressable, View } from 'react-native';
import { DoublePressGuard, notePress, useDoublePressGuard } from '@/components/kit/DoublePressGuard';
import { FilledButton } from '@/components/kit/FilledButton';
import { StyleSheet, Text } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import { onBackPress } from '@/platform/back';
import { appWidth } from '@/platform/appWindow';

type Props = {
  modalVisible: boolean;
  setModalVisible: (visible: boolean) => void;
  texts?: { description?: string; okay?: string };
};

/** A message over the screen. It closes with its button or a press beside it, not with the phone's back button. */
export function WarningModal({ modalVisible, setModalVisible, texts }: Props) {
  const sizes = useSizes(designValues);
  const close = () => setModalVisible(false);
  useDoublePressGuard(modalVisible);

  // In the browser the back button would otherwise act on the screen below.
  useEffect(() => (modalVisible ? onBackPress(() => true) : undefined), [modalVisible]);

  return (
    <Modal
      animationType="slide"
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={modalVisible}
    >
      <View style={styles.window} onStartShouldSetResponderCapture={notePress}>
        <Pressable accessible={false} tabIndex={-1} style={styles.backdrop} onPress={close}>
          {/* Catches the presses on the box, which would otherwise close the modal. */}
          <Pressable accessible={false} tabIndex={-1} style={[styles.box, sizes.modalSize]}>
            <Text text={texts?.description} style={[styles.description, sizes.modalDescriptionSize]} />
            <FilledButton
              colors={colors.okayButton}
              buttonStyle={sizes.modalOkayButtonSize}
              buttonText={texts?.okay}
              buttonTextStyle={sizes.modalOkayButtonTextSize}
              onPress={close}
            />
          </Pressable>
        </Pressable>
        {/* The modal opens in a window of its own, above the application's window and its guard. */}
        <DoublePressGuard slides />
      </View>
    </Modal>
  );
}

const designValues = [
  {
    variableName: 'modalSize',
    values: { modelMarginLeft: 20, modelMarginRight: 20, modelPaddingLeft: 30, modelPaddingRight: 30 },
  },
  { variableName: 'modalDescriptionSize', values: { modelFontSize: 16, modelMarginTop: 45 } },
  {
    variableName: 'modalOkayButtonSize',
    values: { modelPaddingTop: 16, modelPaddingBottom: 16, modelMarginTop: 34, modelMarginBottom: 30 },
  },
  { variableName: 'modalOkayButtonTextSize', values: { modelFontSize: 14 } },
] as const;

const colors = ColorTheme.ScreenDeviceIPCSubscriptionPackages.modal;

const styles = StyleSheet.create({
  window: { flex: 1 },
  backdrop: {
    flex: 1,
    alignSelf: 'center',
    ...appWidth,
    justifyContent: 'center',
    backgroundColor: colors.backgroundColor,
  },
  box: { borderRadius: 10, backgroundColor: colors.boxBackgroundColor },
  description: { textAlign: 'center' },
});
