import { useState } from 'react';
import { View } from 'react-native';
import type { DatePressProps } from './DatePress';

const two = (number: number) => String(number).padStart(2, '0');
const day = (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
const clock = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

/** An invisible native input covers the children. A press on it opens the browser's picker. */
export function DatePress(props: DatePressProps) {
  const { mode = 'date', value, minimum, onPick, disabled, accessibilityLabel, style, children } = props;
  const write = mode === 'date' ? day : clock;
  const [draft, setDraft] = useState<string>();

  const pick = (text: string) => {
    const picked = new Date(mode === 'date' ? `${text}T00:00` : `${day(new Date())}T${text}`);
    // While a year is typed, the input holds years such as 2, 20 and 202. It also accepts days before `min`.
    const whole = picked.getFullYear() >= 1000;
    const allowed = whole && (!minimum || mode === 'time' || text >= day(minimum));
    setDraft(allowed ? undefined : text);
    if (allowed) onPick(picked);
  };

  return (
    <View style={style}>
      {children}
      <input
        type={mode}
        aria-label={accessibilityLabel}
        disabled={disabled}
        value={draft ?? (value ? write(value) : '')}
        min={minimum && write(minimum)}
        onChange={(event) => pick(event.target.value)}
        onBlur={() => setDraft(undefined)}
        onClick={(event) => event.currentTarget.showPicker?.()}
        style={{
          position: 'absolute',
          inset: 0,
          width: '100%',
          height: '100%',
          padding: 0,
          border: 0,
          opacity: 0,
        }}
      />
    </View>
  );
}
