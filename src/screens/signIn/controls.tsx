/*
 * Supplies the building blocks of the sign-in screens: a scrolling page frame, a text field with
 * an e-mail variant, and a button that can show a spinner. Fixed looks come from `styles`, while
 * `useSizes` supplies the dimensions under the names listed in `designValues`. None of the
 * components keeps state: values, handlers and the busy flag arrive through props from the screen
 * that uses them.
 */
import type { ComponentProps, ReactNode } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import {
  ActivityIndicator,
  Input,
  KeyboardAvoidingView,
  SafeAreaView,
  ScrollView,
  StyleSheet,
} from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';

/** Scrolls if the window is too low, or the keyboard covers part of it. */
export function SignInPage({ children }: { children: ReactNode }) {
  // With "handled", a tap on a button inside the page counts while the keyboard is open, instead
  // of only closing the keyboard.
  return (
    <SafeAreaView style={styles.page}>
      <KeyboardAvoidingView style={styles.scroll}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

/** A text field of the sign-in and password screens. */
export function SignInInput(input: Omit<ComponentProps<typeof Input>, 'inputStyle' | 'textStyle'>) {
  // The caller's props are spread last, so they can override the capitalisation and correction
  // settings. For the same reason the two style props are left out of the type: passed in, they
  // would replace the styles set here.
  const sizes = useSizes(designValues);
  return (
    <Input
      inputStyle={[styles.input, sizes.inputBoxSizes]}
      textStyle={[styles.inputText, sizes.inputTextSize]}
      autoCapitalize="none"
      // The keyboard treats a visible password as ordinary text and would learn it.
      autoCorrect={false}
      {...input}
    />
  );
}

/**
 * Here too the caller's props come last and win over the e-mail defaults.
 */
export const EmailInput = (input: ComponentProps<typeof SignInInput>) => (
  <SignInInput keyboardType="email-address" autoComplete="email" {...input} />
);

type ButtonProps = { text: string; busy: boolean; onPress: () => void };

export function SignInButton({ text, busy, onPress }: ButtonProps) {
  // While `busy` is false, the indicator prop is `false` and not an element.
  const sizes = useSizes(designValues);
  return (
    <FilledButton
      colors={{ buttonColor: ColorTheme.blueButton, buttonText: ColorTheme.defaultTextInputFont }}
      buttonStyle={sizes.blueButtonSize}
      buttonText={text}
      buttonTextStyle={[styles.buttonText, sizes.blueButtonTextSize]}
      indicator={busy && <ActivityIndicator show size="large" />}
      onPress={onPress}
    />
  );
}

/**
 * `as const` keeps the names as literal types rather than plain strings.
 */
const designValues = [
  { variableName: 'inputBoxSizes', values: { modelWidth: 335, modelHeight: 60, modelMarginBottom: 20 } },
  { variableName: 'inputTextSize', values: { modelFontSize: 16, modelMarginLeft: 20 } },
  { variableName: 'blueButtonSize', values: { modelWidth: 335, modelHeight: 60 } },
  { variableName: 'blueButtonTextSize', values: { modelFontSize: 14 } },
] as const;

/**
 * `flexGrow` on the content lets a short form fill the window, and a long one grow past it and
 * scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorTheme.background },
  scroll: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center' },
  input: {
    borderRadius: 5,
    color: ColorTheme.defaultTextInputFont,
    backgroundColor: ColorTheme.defaultTextInputBackground,
  },
  inputText: { color: ColorTheme.defaultTextInputFont },
  buttonText: { fontWeight: 'normal' },
});
