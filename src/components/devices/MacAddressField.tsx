/*
 * A controlled input for a MAC address. Each edit is formatted with the help of the value before
 * it, and the parent gets only the formatted text, which it must hand back as `value`.
 */
import type { ComponentProps } from 'react';
import { LabelledInput } from '@/components/fields/LabelledInput';
import { formatMacAddressInput } from '@/core/devices/macAddress';
import { keepCaret } from '@/platform/caret';

type Props = Pick<ComponentProps<typeof LabelledInput>, 'title' | 'placeholder'> & {
  value: string;
  onChangeText: (address: string) => void;
};

export const MacAddressField = ({ value, onChangeText, ...field }: Props) => (
  <LabelledInput
    {...field}
    autoCapitalize="characters"
    autoCorrect={false}
    value={value}
    onChange={keepCaret}
    onChangeText={(text) => onChangeText(formatMacAddressInput(text, value))}
  />
);
