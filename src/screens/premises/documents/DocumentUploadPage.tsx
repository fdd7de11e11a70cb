/*
 * Draws the form for a file that is already chosen: its name, its description, and the buttons to
 * upload or cancel. The fields are controlled, so what is typed goes up through `onChange` and
 * comes back as `name` or `description`. While `busy` is set the fields and the upload button are
 * disabled, but cancelling stays possible.
 */
import { LabelledInput } from '@/components/fields/LabelledInput';
import { FilledButton } from '@/components/kit/FilledButton';
import { ActivityIndicator } from '@/components/kit/kit';
import { secondary } from '@/components/theme/palette';
import { ColorTheme } from '@/components/theme/theme';
import { WizardFields } from '@/components/wizard/WizardFields';
import { useSizes } from '@/core/sizes/sizes';

type Props = {
  texts: Record<'documentName' | 'description' | 'upload' | 'cancel', string>;
  name: string;
  description?: string;
  /**
   * Each call carries just the field that was edited, so the receiver must merge it into what it
   * has; replacing the whole would lose the other field.
   */
  onChange: (changes: { name?: string; description?: string }) => void;
  /** The upload is running: the fields can't be edited. */
  busy: boolean;
  onUpload: () => void;
  onCancel: () => void;
};

export function DocumentUploadPage(props: Props) {
  const { texts, name, description, onChange, busy, onUpload, onCancel } = props;
  const sizes = useSizes(designValues);
  // Shared by both inputs and spread first, so a property written after it wins. `look` and
  // `placeholder` are declared further down, which works because they are read at render, after
  // the module has run.
  const field = {
    titleInside: true,
    look,
    placeholderTextColor: placeholder,
    editable: !busy,
    style: sizes.fieldSize,
  };
  const button = { buttonStyle: sizes.buttonSize, buttonTextStyle: sizes.buttonTextSize };

  // With `blurAndSubmit` the return key leaves the multiline field instead of adding a line. A
  // missing description becomes an empty string, which keeps that input controlled.
  return (
    <WizardFields>
      <LabelledInput
        {...field}
        title={texts.documentName}
        value={name}
        onChangeText={(text) => onChange({ name: text })}
      />
      <LabelledInput
        {...field}
        title={texts.description}
        multiline
        submitBehavior="blurAndSubmit"
        value={description ?? ''}
        onChangeText={(text) => onChange({ description: text })}
      />
      <FilledButton
        {...button}
        buttonText={texts.upload}
        indicator={busy && <ActivityIndicator show />}
        disabled={busy}
        onPress={onUpload}
      />
      <FilledButton {...button} colors={secondary} buttonText={texts.cancel} onPress={onCancel} />
    </WizardFields>
  );
}

/**
 * `text` is a colour here; the `text` parameters of the handlers above hide it and hold what was
 * typed. The titles take the placeholder's colour.
 */
const { text, placeholder, background } = ColorTheme.ScreenPremiseDocumentAdd.inputArea;
const look = { title: placeholder, text, borderColor: 'transparent', background };

const designValues = [
  { variableName: 'fieldSize', values: { modelMarginTop: 15 } },
  { variableName: 'buttonSize', values: { modelHeight: 50, modelMarginTop: 15 } },
  { variableName: 'buttonTextSize', values: { modelFontSize: 14 } },
] as const;
