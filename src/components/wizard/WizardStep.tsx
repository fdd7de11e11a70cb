import { useNavigation } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { FilledButton } from '@/components/kit/FilledButton';
import { Keyboard, KeyboardAvoidingView, SafeAreaView, StyleSheet, Text, View } from '@/components/kit/kit';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { Loading } from '@/components/loading/Loading';
import type { Load } from '@/components/loading/useLoad';
import { destructive, wizardStep, type WizardStepColors } from '@/components/theme/palette';
import { usePageLook } from '@/components/theme/usePageLook';
import { useSizes } from '@/core/sizes/sizes';

type Props = {
  /** How far the wizard has come, in per cent. A short one doesn't tell. */
  progress?: number;
  texts: { title: string; description?: string; cancel?: string; continue?: string };
  /** What the step can't do without: the body and the buttons wait for it. */
  load?: Pick<Load<unknown>, 'state' | 'reload'>;
  /**
   * Something is being sent: the body and the buttons aren't seen until it is answered. They stay as they were, also as
   * far as they were scrolled.
   */
  busy?: boolean;
  /** Back one screen unless the step has another way. */
  onCancel?: () => void;
  /** Without it there is nothing to continue with, and no button. `false` shows one that can't be pressed. */
  onContinue?: (() => void) | false;
  /** The way on is another attempt. */
  again?: boolean;
  /** Stays between the text and the body, whatever the body does. */
  header?: ReactNode;
  children?: ReactNode;
};

/** One step of a wizard: how far it is, what it asks for, and the two ways on. Sheets stand beside it, not in it. */
export function WizardStep(props: Props) {
  const { progress, texts, load, busy, onCancel, onContinue, again, header, children } = props;
  const navigation = useNavigation();
  const sizes = useSizes(designValues);
  const { colors, styles } = usePageLook(wizardStep, stylesIn);
  const state = load?.state ?? 'ready';

  // A field that isn't seen mustn't be typed into.
  useEffect(() => {
    if (busy) Keyboard.dismiss();
  }, [busy]);

  return (
    <SafeAreaView style={styles.page}>
      {progress !== undefined && (
        <View style={[styles.track, sizes.progressBarMainSize]}>
          <View style={[styles.done, { width: `${progress}%` }]} />
        </View>
      )}
      <Text text={texts.title} style={[styles.title, sizes.titleSize]} />
      <Text text={texts.description} style={[styles.description, sizes.descriptionSize]} />
      {header}
      {state === 'loading' ? (
        <View style={styles.area}>
          <Loading />
        </View>
      ) : (
        <KeyboardAvoidingView style={styles.area}>
          <View aria-hidden={busy} style={[styles.area, busy && styles.unseen]}>
            <View style={[styles.area, sizes.bodySize]}>
              {load && state === 'failed' ? <LoadFailure onRetry={load.reload} /> : children}
            </View>
            <View style={[styles.buttons, sizes.buttonsRowSize]}>
              {texts.cancel && (
                <FilledButton
                  colors={colors.cancelButton}
                  buttonStyle={[styles.button, sizes.buttonSize]}
                  buttonText={texts.cancel}
                  buttonTextStyle={sizes.cancelButtonTextSize}
                  onPress={onCancel ?? navigation.goBack}
                />
              )}
              {onContinue !== undefined && state === 'ready' && (
                <FilledButton
                  colors={again ? destructive : colors.blueButton}
                  buttonStyle={[styles.button, sizes.buttonSize, !onContinue && styles.waiting]}
                  buttonText={texts.continue}
                  buttonTextStyle={sizes.continueButtonTextSize}
                  disabled={!onContinue}
                  onPress={onContinue || undefined}
                />
              )}
            </View>
          </View>
          {busy && <Loading />}
        </KeyboardAvoidingView>
      )}
    </SafeAreaView>
  );
}

const designValues = [
  {
    variableName: 'progressBarMainSize',
    values: { modelHeight: 4, modelMarginRight: 20, modelMarginLeft: 20, modelMarginTop: 20 },
  },
  {
    variableName: 'titleSize',
    values: { modelMarginTop: 20, modelMarginLeft: 20, modelMarginRight: 20, modelFontSize: 24 },
  },
  {
    variableName: 'descriptionSize',
    values: { modelFontSize: 14, modelMarginLeft: 20, modelMarginRight: 20, modelMarginTop: 10 },
  },
  { variableName: 'bodySize', values: { modelMarginTop: 10 } },
  {
    variableName: 'buttonsRowSize',
    values: { modelMarginTop: 20, modelMarginBottom: 20, modelMarginRight: 10, modelMarginLeft: 10 },
  },
  { variableName: 'buttonSize', values: { modelMarginRight: 10, modelMarginLeft: 10, modelHeight: 50 } },
  { variableName: 'cancelButtonTextSize', values: { modelFontSize: 14 } },
  { variableName: 'continueButtonTextSize', values: { modelFontSize: 16 } },
] as const;

const stylesIn = (colors: WizardStepColors) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    track: { borderRadius: 5, backgroundColor: colors.progressBar.mainColor },
    done: { height: '100%', borderRadius: 5, backgroundColor: colors.progressBar.progressColor },
    title: { fontWeight: '600', color: colors.title },
    description: { fontWeight: '500', color: colors.description },
    area: { flex: 1 },
    unseen: { opacity: 0, pointerEvents: 'none' },
    buttons: { flexDirection: 'row' },
    button: { flex: 1 },
    waiting: { opacity: 0.5 },
  });
