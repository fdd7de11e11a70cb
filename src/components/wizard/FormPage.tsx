import type { ReactNode } from 'react';
import { darkLook, readingLook, UsualLook } from '@/components/fields/look';
import { FilledButton } from '@/components/kit/FilledButton';
import { Inactive } from '@/components/kit/Inactive';
import { KeyboardAvoidingView, SafeAreaView, StyleSheet, View } from '@/components/kit/kit';
import { Loading } from '@/components/loading/Loading';
import { page } from '@/components/theme/palette';
import { usePageLook } from '@/components/theme/usePageLook';
import { useSizes } from '@/core/sizes/sizes';
import { WizardFields } from './WizardFields';

type Props = {
  /** A request is being sent, or the fields need data that is still loading: a spinner replaces them. */
  busy?: boolean;
  /** For a form with a `SaveButton`, which shows the spinner: the fields stay, but can't be changed until the reply. */
  saving?: boolean;
  /** Some data is still loading, but the user can already fill in the other fields. */
  loading?: boolean;
  /** The fields are read-only. */
  reading?: boolean;
  /** Stays below the fields, however far they scroll. A `SaveButton` at their end scrolls with them. */
  footer?: ReactNode;
  children: ReactNode;
};

/** A form that fills a page of its own. */
export function FormPage({ busy, saving = false, loading, reading, footer, children }: Props) {
  const { styles } = usePageLook(page, stylesIn);
  return (
    <SafeAreaView style={styles.page}>
      {busy ? (
        <View style={styles.form}>
          <Loading />
        </View>
      ) : (
        <KeyboardAvoidingView style={styles.form}>
          <WizardFields>
            <UsualLook value={reading ? readingLook : darkLook}>
              <Inactive when={saving}>{children}</Inactive>
            </UsualLook>
          </WizardFields>
          {loading && <Loading />}
        </KeyboardAvoidingView>
      )}
      {footer}
    </SafeAreaView>
  );
}

export function FormButton({ text, onPress }: { text: string; onPress: () => void }) {
  const sizes = useSizes(designValues);
  return (
    <FilledButton
      buttonStyle={sizes.buttonSize}
      buttonText={text}
      buttonTextStyle={sizes.buttonTextSize}
      onPress={onPress}
    />
  );
}

const designValues = [
  {
    variableName: 'buttonSize',
    values: {
      modelHeight: 50,
      modelMarginTop: 10,
      modelMarginBottom: 20,
      modelMarginLeft: 20,
      modelMarginRight: 20,
    },
  },
  { variableName: 'buttonTextSize', values: { modelFontSize: 16 } },
] as const;

const stylesIn = (colors: typeof page) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    form: { flex: 1 },
  });
