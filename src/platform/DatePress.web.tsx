import { View } from 'react-native';
import type { DatePressProps } from './DatePress';

const two = (number: number) => String(number).padStart(2, '0');
const day = (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
const clock = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

/** The browser's own field lies unseen over the children and opens its picker at a press. */
export function DatePress(props: DatePressProps) {
  const { mode = 'date', value, minimum, onPick, disabled, accessibilityLabel, style, children } = props;
  const write = mode === 'date' ? day : clock;

  const pick = (text: string) => {
    if (!text) return;
    const picked = new Date(mode === 'date' ? `${text}T00:00` : `${day(new Date())}T${text}`);
    // A typed day may lie before the earliest one, which the browser only marks.
    if (!minimum || mode === 'time' || text >= day(minimum)) onPick(picked);
  };

  return (
    <View style={style}>
      {children}
      <input
        type={mode}
        aria-label={accessibilityLabel}
        disabled={disabled}
        value={value ? write(value) : ''}
        min={minimum && write(minimum)}
        onChange={(event) => pick(event.target.value)}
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
