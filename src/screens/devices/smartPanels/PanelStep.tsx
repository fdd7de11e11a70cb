/*
 * Lays out a page of the panel set-up, for which a step passes in its texts, content and handlers.
 * The handlers decide which buttons appear: a button whose handler is missing is left out. While
 * `busy` is set, Continue shows a spinner. Measures come from `useSizes` and colours from
 * `usePageLook`.
 */
import type { ReactNode } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import {
  ActivityIndicator,
  Button,
  KeyboardAvoidingView,
  SafeAreaView,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { usePageLook } from '@/components/theme/usePageLook';
import { useSizes } from '@/core/sizes/sizes';

type Props = {
  /**
   * The button texts are optional because a step may lack the buttons, as the list of panels does.
   * A step that passes a handler has to bring the matching text.
   */
  texts: { title: string; description: string; continue?: string; cancel?: string };
  /** A request to the panel is running. Only the cancel button stays enabled. */
  busy?: boolean;
  /** `false` shows a button that can't be pressed. */
  onContinue?: (() => void) | false;
  /**
   * Can be called while a request is still running, so the handler has to cope with that.
   */
  onCancel?: () => void;
  /** Leads to another step instead, such as from Wi-Fi to Ethernet. */
  alternative?: { text: string; onPress: () => void };
  children?: ReactNode;
};

/** The layout of a step in a panel's set-up: the texts, what the step asks for, and the buttons. */
export function PanelStep({ texts, busy, onContinue, onCancel, alternative, children }: Props) {
  const sizes = useSizes(designValues);
  const { colors, styles } = usePageLook(usual, stylesIn);
  // Continue is compared with `undefined` because a plain truth test would also drop the button
  // for `false`. With "handled", a button reacts to the first tap even while the keyboard is open;
  // by default that tap would only close the keyboard. The body grows to fill the page, which
  // keeps the buttons at the bottom when there is little content.
  return (
    <SafeAreaView style={styles.page}>
      <KeyboardAvoidingView style={styles.area}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <Text text={texts.title} style={[styles.title, sizes.title]} />
          <Text text={texts.description} style={[styles.description, sizes.description]} />
          <View style={styles.body}>{children}</View>
          {alternative && (
            <Button
              buttonStyle={[styles.alternative, sizes.alternative]}
              buttonText={alternative.text}
              buttonTextStyle={[styles.alternativeText, sizes.alternativeText]}
              disabled={busy}
              onPress={alternative.onPress}
            />
          )}
          {onContinue !== undefined && (
            <FilledButton
              colors={colors.blueButton}
              buttonStyle={[sizes.button, !onContinue && styles.waiting]}
              buttonText={texts.continue}
              disabled={busy || !onContinue}
              indicator={busy && <ActivityIndicator show />}
              onPress={onContinue || undefined}
            />
          )}
          {onCancel && (
            <FilledButton
              colors={colors.cancelButton}
              buttonStyle={sizes.button}
              buttonText={texts.cancel}
              onPress={onCancel}
            />
          )}
        </ScrollView>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

const side = { modelMarginLeft: 20, modelMarginRight: 20 };

const designValues = [
  { variableName: 'title', values: { ...side, modelFontSize: 30, modelMarginTop: 20 } },
  { variableName: 'description', values: { ...side, modelFontSize: 14, modelMarginTop: 10 } },
  { variableName: 'alternative', values: { modelHeight: 40 } },
  { variableName: 'alternativeText', values: { modelFontSize: 14 } },
  { variableName: 'button', values: { ...side, modelHeight: 60, modelMarginTop: 10 } },
] as const;

/**
 * The colours of the Wi-Fi step serve all steps with this layout, so a change to that theme
 * section shows on each of them.
 */
const usual = ColorTheme.ScreenOstra365SetWifi;

/**
 * A function and not a finished sheet, so that the styles can be built from the colours that
 * `usePageLook` works with.
 */
const stylesIn = (colors: typeof usual) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    area: { flex: 1 },
    content: { flexGrow: 1, paddingBottom: 10 },
    title: { color: colors.title },
    description: { color: colors.description },
    body: { flexGrow: 1 },
    alternative: { alignItems: 'center', justifyContent: 'center' },
    alternativeText: { color: colors.changeModeText },
    waiting: { opacity: 0.5 },
  });
