import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** So long after the first press a slow double press may end. Whatever could do harm waits for it. */
export const slowPress = 550;

type Props = {
  inFront?: boolean;
  lasts?: number;
  /** Where it lies, if not over everything. */
  place?: Pick<ViewStyle, 'top' | 'height'>;
};

/**
 * Lies over what has come to the front until it has been there for a moment: the second half of a double press would
 * act on something that nobody has seen.
 */
export function FirstMoment({ inFront = true, lasts = 300, place }: Props) {
  const [over, setOver] = useState(false);

  useEffect(() => {
    if (!inFront) return;
    const timer = setTimeout(() => setOver(true), lasts);
    return () => {
      clearTimeout(timer);
      setOver(false);
    };
  }, [inFront, lasts]);
  return over ? null : <View style={[styles.cover, place]} />;
}

// Phones leave out a view that draws nothing, or let gestures through it: this one draws what nobody sees. A double
// click in a browser would also mark the words beneath.
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: '#00000001', userSelect: 'none' },
});
