/*
 * Signs the user in with an e-mail address and password, or restores a stored session when the
 * page opens. Both ways receive `registerPush`, which registers the device using the push token
 * requested at the same time. The result of a sign-in goes into `state`, which selects the message
 * below the password field. Texts and labels are read once, so they don't change while the page is
 * open.
 */
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { Button, Keyboard, StyleSheet, Text, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import { statefulResponses } from '@/core/backend/results';
import {
  SvgIconKorvaneLogo,
  SvgIconKorvaneTextLight,
  SvgIconVisibilityHidden,
  SvgIconVisibilityVisible,
} from '@/core/icons/icons';
import type { ScreenProps } from '@/core/navigation/screen';
import { log } from '@/core/reporting/log';
import type { SessionUser } from '@/core/session/session';
import { registerPushDevice, restoreSession, signIn } from '@/core/session/signIn';
import { useSizes } from '@/core/sizes/sizes';
import { useAction } from '@/core/useAction';
import { useLatest } from '@/core/useLatest';
import { setPageLanguage } from '@/platform/page';
import { requestPushToken } from '@/platform/push';
import { currentTexts, deviceLanguage, getCurrentLanguage } from '@/texts/texts';
import { EmailInput, SignInButton, SignInInput, SignInPage } from './controls';

/**
 * Removes whitespace inside the text too: "a b " becomes "ab". Both fields use it on each change,
 * so input of blanks alone counts as missing.
 */
const withoutBlanks = (text: string) => text.replace(/\s/g, '');

export function ScreenLogin({ navigation, route }: ScreenProps<{ signedOut?: boolean }>) {
  // This `Platform` is a route parameter, not React Native's module of the same name.
  const { Platform, signedOut } = route.params;
  const [texts] = useState(() => currentTexts((table) => table.ScreenLogin));
  const [labels] = useState(() => currentTexts((table) => table.iconLabels));
  const sizes = useSizes(designValues);

  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [passwordVisible, setPasswordVisible] = useState(false);
  // Undefined means that there is no message to show.
  const [state, setState] = useState<keyof typeof texts.states>();
  // A ref, because nothing on the page displays the token and its arrival needs no render.
  const pushToken = useRef('');
  const passwordField = useRef<ComponentRef<typeof SignInInput>>(null);

  // Reads the token when it is called, so one that arrives while the sign-in is still waiting for
  // its reply is used.
  const registerPush = useLatest((user: SessionUser) =>
    registerPushDevice(pushToken.current, Platform, user),
  );

  // `registerPush` has to keep its identity between renders. If it changed, this effect would
  // request the token and restore the session again.
  useEffect(() => {
    // Not awaited, so restoring starts at once. A failed token request is only logged and doesn't
    // block signing in.
    requestPushToken().then(
      (token) => (pushToken.current = token),
      (error) => log('error', error),
    );
    // A session that has ended may still be stored when its removal failed.
    if (!signedOut) restoreSession(registerPush);
  }, [registerPush, signedOut]);

  // The page takes the language of the current texts while the login is shown, and goes back to
  // the device's language when it closes.
  useEffect(() => {
    setPageLanguage(getCurrentLanguage());
    return () => setPageLanguage(deviceLanguage);
  }, []);

  const login = useAction(async () => {
    if (!email || !password) {
      setState(statefulResponses.MISSING_INPUTS);
      return;
    }
    Keyboard.dismiss();
    // Clears the old message before the wait, so it isn't shown during the new attempt and the
    // same failure visibly appears again.
    setState(undefined);
    setState(await signIn({ email, password }, registerPush));
  });

  // The icons get width and height as props and the whole size object as style, which also brings
  // their margins.
  const { logoIconSize: logo, textIconSize: name } = sizes;
  // The icon shows what a press will do, not the present state, and so matches the button's
  // accessibility label.
  const VisibilityIcon = passwordVisible ? SvgIconVisibilityHidden : SvgIconVisibilityVisible;

  // `submitBehavior="submit"` keeps the e-mail field from losing focus by itself on submit, so
  // focus passes straight to the password field. Submitting there runs the same login as the
  // button.
  return (
    <SignInPage>
      <View style={styles.form}>
        <SvgIconKorvaneLogo width={logo.width} height={logo.height} style={logo} />
        <SvgIconKorvaneTextLight width={name.width} height={name.height} style={name} />
        <Text text="INTEGRATOR" style={[styles.integrator, sizes.integratorTextSize]} />
        <EmailInput
          placeholder={texts.emailPlaceholder}
          value={email}
          onChangeText={(text) => setEmail(withoutBlanks(text))}
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <View>
          <SignInInput
            ref={passwordField}
            placeholder={texts.passwordPlaceholder}
            value={password}
            onChangeText={(text) => setPassword(withoutBlanks(text))}
            secureTextEntry={!passwordVisible}
            autoComplete="current-password"
            onSubmitEditing={() => login.run()}
          />
          <Button
            accessibilityLabel={passwordVisible ? labels.hidePassword : labels.showPassword}
            buttonStyle={[styles.visibility, sizes.visibilityButtonSize]}
            onPress={() => setPasswordVisible(!passwordVisible)}
          >
            <VisibilityIcon
              {...sizes.visibilityIconSize}
              fill={ColorTheme.ScreenLogin.visibilityIconFillColor}
            />
          </Button>
        </View>
        <View style={sizes.stateTextViewSize}>
          <Text text={state && texts.states[state]} style={[styles.state, sizes.stateTextSize]} />
        </View>
        <SignInButton text={texts.login} busy={login.busy} onPress={login.run} />
        <View style={[styles.gap, { maxHeight: sizes.gapSize.marginBottom }]} />
        <Button
          buttonText={texts.forgotPassword}
          buttonTextStyle={styles.forgotPassword}
          onPress={() => navigation.navigate('ScreenForgetPassword')}
        />
      </View>
    </SignInPage>
  );
}

/**
 * `gapSize` isn't applied as a margin: the page uses its `marginBottom` as the greatest height of
 * the gap above the forgotten password button. The message's box is sized separately from its
 * text, so it is there even when no message is.
 */
const designValues = [
  {
    variableName: 'logoIconSize',
    values: { modelWidth: 74.51, modelHeight: 85.65, modelMarginBottom: 17.4 },
  },
  {
    variableName: 'textIconSize',
    values: { modelWidth: 201.27, modelHeight: 46.25, modelMarginBottom: 15.54 },
  },
  { variableName: 'integratorTextSize', values: { modelFontSize: 18, modelMarginBottom: 28 } },
  {
    variableName: 'stateTextViewSize',
    values: { modelWidth: 335, modelHeight: 32, modelMarginLeft: 7, modelMarginTop: -5 },
  },
  { variableName: 'stateTextSize', values: { modelFontSize: 16 } },
  { variableName: 'gapSize', values: { modelMarginBottom: 174 } },
  { variableName: 'visibilityIconSize', values: { modelWidth: 30, modelHeight: 30 } },
  { variableName: 'visibilityButtonSize', values: { modelMarginTop: 15, modelMarginRight: 15 } },
] as const;

/**
 * `visibility` lies over the password field's top right corner; it is positioned within the `View`
 * that wraps the two.
 */
const styles = StyleSheet.create({
  form: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  // Shrinks in a low window.
  gap: { flexGrow: 1, minHeight: 20 },
  integrator: { color: ColorTheme.korvaneLightBlueFont },
  visibility: { position: 'absolute', top: 0, right: 0 },
  state: { color: ColorTheme.korvaneErrorText },
  forgotPassword: { color: ColorTheme.defaultTextInputFont },
});
