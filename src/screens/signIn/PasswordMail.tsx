/*
 * Lays out the page that the two password screens share: an information text, an optional address
 * field and one button. It keeps no state of its own, so the caller holds the address, tracks the
 * request and decides what a press does.
 */
import { StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { useSizes } from '@/core/sizes/sizes';
import { EmailInput, SignInButton, SignInPage } from './controls';

type Props = {
  information: string;
  /** The field for the address; none once the mail is sent. */
  address?: { placeholder: string; value: string; onChange: (email: string) => void };
  button: string;
  /**
   * While this is true the address can't be edited.
   */
  busy: boolean;
  /**
   * Runs for the button and also when the user submits the address field from the keyboard.
   */
  onPress: () => void;
};

/** Requests an e-mail for changing the password. */
export function PasswordMail({ information, address, button, busy, onPress }: Props) {
  const sizes = useSizes(designValues);
  return (
    <SignInPage>
      <View style={[styles.information, sizes.informationTextViewSize]}>
        <Text text={information} style={[styles.informationText, sizes.informationTextSize]} />
      </View>
      {address && (
        <EmailInput
          placeholder={address.placeholder}
          value={address.value}
          editable={!busy}
          onChangeText={address.onChange}
          onSubmitEditing={() => onPress()}
        />
      )}
      <SignInButton text={button} busy={busy} onPress={onPress} />
    </SignInPage>
  );
}

/**
 * Each `variableName` is the key under which the component reads the result from `sizes`, so both
 * must be renamed together.
 */
const designValues = [
  {
    variableName: 'informationTextViewSize',
    values: { modelWidth: 306, modelHeight: 64, modelMarginBottom: 29, modelMarginTop: 29 },
  },
  { variableName: 'informationTextSize', values: { modelFontSize: 14 } },
] as const;

const styles = StyleSheet.create({
  information: { alignItems: 'center', justifyContent: 'center' },
  informationText: { textAlign: 'center', color: ColorTheme.ScreenForgetPassword.informationText },
});
