/*
 * Draws a form from a table of rows and hands the checked values to its caller; the add and edit
 * wizards supply their own rows and initial values. Typed values are kept apart from the initial
 * ones and laid over them on each render, so values that finish loading late fill the untouched
 * fields and don't replace typed ones. Continuing trims the form, runs formFault and then either
 * opens the warning or calls onContinue.
 */
import { useState } from 'react';
import { LabelledDropdown } from '@/components/fields/LabelledDropdown';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { PhoneField } from '@/components/fields/PhoneField';
import type { Load } from '@/components/loading/useLoad';
import { withStored } from '@/components/sheets/ChoiceParts';
import { WarningModal } from '@/components/sheets/WarningModal';
import { WizardFields } from '@/components/wizard/WizardFields';
import { WizardStep } from '@/components/wizard/WizardStep';
import type { CustomerInfo } from './data';
import { formFault, withoutOuterBlanks, type FormRow, type FormTexts } from './form';

type Props<Info> = {
  texts: FormTexts;
  rows: FormRow<Info>[];
  /** The initial values, undefined while they are loading. */
  initial?: Info;
  /**
   * Left out where the initial values are at hand, as in the add wizard.
   */
  load?: Pick<Load<unknown>, 'state' | 'reload'>;
  onContinue: (form: Info) => void;
};

/** The step that asks for a customer's general information. */
export function GeneralInfo<Info extends CustomerInfo>({
  texts,
  rows,
  initial,
  load,
  onContinue,
}: Props<Info>) {
  const [typed, setTyped] = useState<Partial<Info> & { emailAgain?: string }>({});
  const [warning, setWarning] = useState<{ description: string; okay: string }>();
  const [warned, setWarned] = useState(false);

  const locked = rows.some((row) => row.field === 'emailAgain' && row.locked);
  // Later parts win: initial, then emailAgain, then typed. A locked repetition copies the stored
  // email, as the user can't type it; otherwise it starts empty and has to be filled in.
  const form = { ...initial, emailAgain: locked ? initial?.email : '', ...typed } as Info & {
    emailAgain: string;
  };
  // Merges into the latest state, so two changes in a row don't lose the first.
  const change = (changes: object) => setTyped((before) => ({ ...before, ...changes }));

  const check = () => {
    const filled = withoutOuterBlanks(form);
    const fault = formFault(rows, filled);
    if (fault) {
      setWarning(texts.warningModal[fault]);
      setWarned(true);
      return;
    }
    // The repeated email only serves the check, so it isn't passed on.
    const { emailAgain, ...info } = filled;
    onContinue(info as unknown as Info);
  };

  return (
    <>
      <WizardStep progress={20} texts={texts} load={load} onContinue={check}>
        <WizardFields>
          {rows
            .filter(({ shown }) => !shown || shown(form))
            .map(({ field, caption, choices, tall, locked: fixed }) => {
              // A missing value becomes an empty text; String(undefined) would show the word
              // "undefined".
              const value = String(form[field] ?? '');
              // Gets the whole form instead of value, because the number belongs with its
              // phoneCode.
              if (field === 'phoneNumber')
                return (
                  <PhoneField
                    key={field}
                    texts={texts}
                    value={form}
                    storedCode={initial?.phoneCode}
                    onChange={change}
                  />
                );
              // Rows with choices become dropdowns. Among the inputs, the prefix "email" covers
              // both email and emailAgain.
              return choices ? (
                <LabelledDropdown
                  key={field}
                  title={texts[caption]}
                  placeholder={texts.choose}
                  choices={withStored(choices(texts), String(initial?.[field as keyof Info] ?? ''))}
                  value={value}
                  onChoose={(chosen) => change({ [field]: chosen })}
                />
              ) : (
                <LabelledInput
                  key={field}
                  title={texts[caption]}
                  placeholder={texts.enter}
                  value={value}
                  editable={!fixed}
                  multiline={tall}
                  autoCapitalize={field.startsWith('email') ? 'none' : undefined}
                  keyboardType={field.startsWith('email') ? 'email-address' : undefined}
                  onChangeText={(text) => change({ [field]: text })}
                />
              );
            })}
        </WizardFields>
      </WizardStep>
      <WarningModal modalVisible={warned} setModalVisible={setWarned} texts={warning} />
    </>
  );
}
