/*
 * Types keys into the input one by one and checks the code that its parent ends up with.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { useState } from 'react';
import { PasswordInput } from './PasswordInput';

/**
 * Keeps the value as a real step does, and reports it on each render, so the last call holds the
 * final code.
 */
function Code({ onCode }: { onCode: (code: string) => void }) {
  const [value, setValue] = useState('');
  onCode(value);
  return <PasswordInput title="Code" value={value} onChange={setValue} />;
}

// In the keys, `<` stands for Backspace: '12<3' makes the code 1, 12, 1 and then 13.
test.each([
  ['a fifth digit is ignored', '12345', '1234'],
  ['Backspace deletes the last digit', '12<3', '13'],
  ['Backspace in an empty field does nothing', '<1', '1'],
])('on an iPhone, with a box for each digit: %s', (_, keys, code) => {
  const onCode = jest.fn();
  const { getAllByLabelText } = render(<Code onCode={onCode} />);
  for (const key of keys) {
    // After '12' the second and third boxes are editable, and the key goes to the third.
    const box = getAllByLabelText(/^Code \d$/).findLast(({ props }) => props.editable)!;
    fireEvent(box, 'keyPress', { nativeEvent: { key: key === '<' ? 'Backspace' : key } });
  }
  expect(onCode).toHaveBeenLastCalledWith(code);
});
