import { fireEvent, render } from '@testing-library/react-native';
import { useState } from 'react';
import { PasswordInput } from './PasswordInput';

function Code({ told }: { told: (code: string) => void }) {
  const [value, setValue] = useState('');
  told(value);
  return <PasswordInput title="Code" value={value} onChange={setValue} />;
}

test.each([
  ['four digits, and no fifth', '12345', '1234'],
  ['a digit taken back, and another one', '12<3', '13'],
  ['nothing to take back', '<1', '1'],
])('an iPhone has a box for each digit: %s', (_, keys, code) => {
  const told = jest.fn();
  const { getAllByLabelText } = render(<Code told={told} />);
  for (const key of keys) {
    const box = getAllByLabelText(/^Code \d$/).findLast(({ props }) => props.editable)!;
    fireEvent(box, 'keyPress', { nativeEvent: { key: key === '<' ? 'Backspace' : key } });
  }
  expect(told).toHaveBeenLastCalledWith(code);
});
