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
  /** How far the wizard has come, in per cent. Short wizards don't show it. */
  progress?: number;
  texts: { title: string; description?: string; cancel?: string; continue?: string };
  /** Data that the step needs. Until it has loaded, there is neither a body nor a button to continue. */
  load?: Pick<Load<unknown>, 'state' | 'reload'>;
  /**
   * A request is being sent. The body and the buttons are invisible until the reply, but stay mounted to keep their
   * state and their scroll position.
   */
  busy?: boolean;
  /** By default, goes back one screen. */
  onCancel?: () => void;
  /** Without it there is no button to continue. `false` disables the button. */
  onContinue?: (() => void) | false;
  /** The button to continue repeats a failed attempt, and has another colour. */
  again?: boolean;
  /** Stays visible between the text and the body, even while the body is loading or `busy`. */
  header?: ReactNode;
  children?: ReactNode;
};

/** One step of a wizard: its progress, its texts, the body, and the buttons to cancel and to continue. */
export function WizardStep(props: Props) {
  const { progress, texts, load, busy, onCancel, onContinue, again, header, children } = props;
  const navigation = useNavigation();
  const sizes = useSizes(designValues);
  const { colors, styles } = usePageLook(wizardStep, stylesIn);
  const state = load?.state ?? 'ready';

  // Otherwise the user could go on typing into an invisible field.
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
