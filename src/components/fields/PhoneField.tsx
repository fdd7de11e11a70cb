import { useContext } from 'react';
import { StyleSheet, View } from '@/components/kit/kit';
import { SvgIconTrFlag } from '@/core/icons/icons';
import { useSizes } from '@/core/sizes/sizes';
import { keepCaret } from '@/platform/caret';
import { LabelledDropdown } from './LabelledDropdown';
import { LabelledInput } from './LabelledInput';
import { UsualLook, type FieldLook } from './look';
import { groupedNumber, homeCode, typedDomesticNumber, type Phone } from './phone';

type Props = {
  texts: { countryCode: string; phoneNumber: string };
  value: Phone;
  /** The calling code of the stored number. */
  storedCode?: string;
  onChange: (phone: Phone) => void;
  /** Read-only: shows the number in groups of digits. */
  disabled?: boolean;
  look?: FieldLook;
};

/** A phone number with its calling code. The user can only choose the home code or that of the stored number. */
export function PhoneField(props: Props) {
  const usual = useContext(UsualLook);
  const { texts, value, storedCode = homeCode, onChange, disabled, look = usual } = props;
  const sizes = useSizes(designValues);
  const codes = [...new Set([homeCode, storedCode])];
  const domestic = value.phoneCode === homeCode;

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
        {/* Other codes are shown as text. */}
        {domestic ? (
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
          onChange({ ...value, phoneNumber: domestic ? typedDomesticNumber(text, value.phoneNumber) : text })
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
