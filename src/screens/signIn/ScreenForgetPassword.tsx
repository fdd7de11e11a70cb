/*
 * Requests the e-mail for setting a new password, then turns into a confirmation whose button
 * leads back to the login. `state` drives this: it picks the information text, hides the field and
 * changes what the button does.
 */
import { useLayoutEffect, useState } from 'react';
import { _postEmailToSetNewPassword } from '@/core/backend/auth';
import type { ScreenProps } from '@/core/navigation/screen';
import { useSend } from '@/core/navigation/useSend';
import { currentTexts } from '@/texts/texts';
import { PasswordMail } from './PasswordMail';

export function ScreenForgetPassword({ navigation }: ScreenProps) {
  const [texts] = useState(() => currentTexts((table) => table.ScreenForgetPassword));

  // Unlike other headers, this one is in the last account's language.
  useLayoutEffect(() => {
    navigation.setOptions({ title: currentTexts((table) => table.routes.ScreenForgetPassword) });
  }, [navigation]);

  const [email, setEmail] = useState('');
  // The reply's status is stored here as it is, so `directives` needs a text for each status.
  const [state, setState] = useState<keyof typeof texts.directives>('waiting');

  const send = useSend(async () => {
    const address = email.trim();
    // Checked before the address, which no longer matters by then. The reset replaces the history,
    // so going back from the login doesn't return here.
    if (state === 'succeed') navigation.reset({ index: 0, routes: [{ name: 'ScreenLogin' }] });
    else if (address) setState((await _postEmailToSetNewPassword(address)).status);
  });

  return (
    <PasswordMail
      information={texts.directives[state]}
      address={
        state === 'succeed'
          ? undefined
          : { placeholder: texts.emailPlaceholder, value: email, onChange: setEmail }
      }
      button={texts.send}
      busy={send.busy}
      onPress={send.run}
    />
  );
}
