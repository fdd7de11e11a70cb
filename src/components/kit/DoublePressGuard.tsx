import { useLayoutEffect } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { observable, useObservable } from '@/core/observable';

type Place = { x: number; y: number };

/** The second half of a double press comes up to this long after the first, and up to this far beside it. */
const longestGap = 550;
const reach = 40;

/**
 * A user who sees nothing happen presses again within this time, and may hit what comes up just then. Later the last press
 * is forgotten, so that the next one counts at once after a slow reply.
 */
const patience = 1800;

let lastPress: Place | null = null;
let forgetting: ReturnType<typeof setTimeout>;

/** The `onStartShouldSetResponderCapture` of each window's root view. It lets all presses through. */
export function notePress({ nativeEvent }: GestureResponderEvent) {
  lastPress = { x: nativeEvent.pageX, y: nativeEvent.pageY };
  clearTimeout(forgetting);
  forgetting = setTimeout(() => (lastPress = null), patience);
  return false;
}

const guarded = observable<Place | null>(null);
let lifting: ReturnType<typeof setTimeout>;

/**
 * Call it when something else comes to the front. The place of the last press then ignores presses for a moment: the
 * second half of a double press would act on what the user has not seen yet.
 */
export function guardLastPress() {
  if (!lastPress) return;
  guarded.set(lastPress);
  clearTimeout(lifting);
  lifting = setTimeout(() => guarded.set(null), longestGap);
}

/** Guards the last press whenever `front` changes: the screen or the phase that the user sees. */
export const useDoublePressGuard = (front: unknown) => useLayoutEffect(() => guardLastPress(), [front]);

type Props = {
  /** The window slides up: all that lies above the guarded place passes the finger. */
  slides?: boolean;
};

/** Lies over the guarded place, and stands at the end of each window: above everything else. */
export function DoublePressGuard({ slides }: Props) {
  const place = useObservable(guarded);
  if (!place) return null;
  const above = slides ? place.y : reach;
  const area = { left: place.x - reach, top: place.y - above, height: above + reach };
  return <View style={[styles.guard, area]} />;
}

const styles = StyleSheet.create({
  guard: {
    position: 'absolute',
    width: 2 * reach,
    // Phones leave out a view that draws nothing, or let gestures through it: this one has a colour too faint to see.
    backgroundColor: '#00000001',
    // A double click in a browser would also mark the words beneath.
    userSelect: 'none',
  },
});
