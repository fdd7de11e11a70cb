import { useContext } from 'react';
import { StyleSheet, View } from '@/components/kit/kit';
import { SvgIconTrFlag } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { keepCaret } from '@/platform/caret';
import { LabelledDropdown } from './LabelledDropdown';
import { LabelledInput } from './LabelledInput';
import { UsualLook, type FieldLook } from './look';
import { groupedNumber, homeCode, typedAtHome, type Phone } from './phone';

type Props = {
  texts: { countryCode: string; phoneNumber: string };
  value: Phone;
  /** The code that the number came with. */
  storedCode?: string;
  onChange: (phone: Phone) => void;
  /** Shows the number in its groups, and takes no other. */
  disabled?: boolean;
  look?: FieldLook;
};

/** A calling code beside the number. Beside the home code only the one that a number came with can be chosen. */
export function PhoneField(props: Props) {
  const usual = useContext(UsualLook);
  const { texts, value, storedCode = homeCode, onChange, disabled, look = usual } = props;
  const sizes = useSizes(designValues);
  const codes = [...new Set([homeCode, storedCode])];
  const atHome = value.phoneCode === homeCode;

  return (
    <View style={[styles.row, sizes.rowSize]}>
      <LabelledDropdown
        title={texts.countryCode}
        choices={codes.map((code) => ({ label: code, value: code }))}
        value={value.phoneCode}
        disabled={disabled}
        onChoose={(phoneCode) => onChange({ ...value, phoneCode })}
        look={look}
        fieldSize={styles.codeField}
        style={{ minWidth: sizes.phoneCodeSize.width }}
      >
        {/* Any other code is drawn like every choice. */}
        {atHome ? (
          <View style={[styles.code, sizes.codeSize]}>
            <SvgIconTrFlag />
          </View>
        ) : undefined}
      </LabelledDropdown>
      <LabelledInput
        title={texts.phoneNumber}
        placeholder="5*********"
        value={disabled ? groupedNumber(value) : value.phoneNumber}
        editable={!disabled}
        onChange={keepCaret}
        onChangeText={(text) =>
          onChange({ ...value, phoneNumber: atHome ? typedAtHome(text, value.phoneNumber) : text })
        }
        keyboardType="phone-pad"
        look={look}
        fieldSize={styles.numberField}
        style={styles.number}
      />
    </View>
  );
}

const designValues = [
  { variableName: 'rowSize', values: { modelWidth: 335 } },
  { variableName: 'phoneCodeSize', values: { modelWidth: 83 } },
  { variableName: 'codeSize', values: { modelMarginLeft: 12 } },
] as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 15 },
  // As wide as its title, which is long in some languages. The number takes the rest.
  codeField: { width: 'auto' },
  number: { flex: 1 },
  numberField: { width: '100%' },
  code: { justifyContent: 'center' },
});
