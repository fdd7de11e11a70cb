/*
 * Sends a request for a password e-mail to the typed address and reports the outcome in a sheet.
 * The address stays in the field afterwards, so the user can send it again.
 */
import { useState } from 'react';
import { Keyboard } from '@/components/kit/kit';
import { AlertBottomSheet, BottomSheetIconKeys } from '@/components/sheets/AlertBottomSheet';
import { useSheet } from '@/components/sheets/useSheet';
import { _postEmailToChangePassword } from '@/core/backend/auth';
import { statefulResponses } from '@/core/backend/results';
import { lowerCaseEmail } from '@/core/email';
import { useSend } from '@/core/navigation/useSend';
import { useTexts } from '@/texts/texts';
import { PasswordMail } from './PasswordMail';

const emailPattern = /\w@\w+([-.]\w+)*\.\w/;

// These texts are Turkish in every language.
const sent = {
  title: 'E-Posta Gönderildi',
  description: 'Gönderilen e-posta içerisindeki yönergeleri izleyerek yeni şifrenizi oluşturabilirsiniz.',
  cancelButtonText: 'KAPAT',
};
const notSent = {
  BottomSheetIconKey: BottomSheetIconKeys.error,
  title: 'E-Posta Gönderilemedi.',
  description: 'İşlem Tamamlanamadı',
  cancelButtonText: 'KAPAT',
};

/** The user sets the new password as described in the e-mail. */
export function ScreenChangePassword() {
  const texts = useTexts((table) => table.ScreenChangePassword);
  const [email, setEmail] = useState('');
  const outcome = useSheet(AlertBottomSheet);

  const send = useSend(async () => {
    Keyboard.dismiss();
    // The trimmed, lower-case form is what gets tested and sent; the field keeps the text as
    // typed.
    const address = lowerCaseEmail(email.trim());
    // No request is made and no sheet appears for an address that doesn't match.
    if (!emailPattern.test(address)) return;
    const result = await _postEmailToChangePassword(address);
    // Any result other than SUCCEED counts as not sent.
    outcome.show(result === statefulResponses.SUCCEED ? sent : notSent);
  });

  return (
    <PasswordMail
      information={texts.directives.waiting}
      address={{ placeholder: texts.inputFieldPlaceHolder, value: email, onChange: setEmail }}
      button={texts.sendButtonText}
      busy={send.busy}
      onPress={send.run}
    />
  );
}
