import { useLayoutEffect } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { observable, useObservable } from '@/core/observable';
import { waits } from '@/core/waits';

type Place = { x: number; y: number };

/** The second press of a double press is at most this far from the first. */
const reach = 40;

let lastPress: Place | null = null;
let forgetting: ReturnType<typeof setTimeout>;

const guarded = observable<Place | null>(null);

/**
 * The `onStartShouldSetResponderCapture` of each window's root view. It keeps a press on the guarded place from all
 * buttons: Android chooses the pressed view before a slow phone has drawn the new page and the guard.
 */
export function notePress({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
  lastPress = { x, y };
  clearTimeout(forgetting);
  forgetting = setTimeout(() => (lastPress = null), waits.rememberedPress);
  const place = guarded.get();
  return place !== null && Math.abs(place.x - x) <= reach && Math.abs(place.y - y) <= reach;
}

let lifting: ReturnType<typeof setTimeout>;

/**
 * Call it when a new screen or sheet comes to the front. The place of the last press then ignores presses for a moment:
 * the second press of a double press would act on something that the user has not seen yet.
 */
export function guardLastPress() {
  if (!lastPress) return;
  guarded.set(lastPress);
  clearTimeout(lifting);
  lifting = setTimeout(() => guarded.set(null), waits.doublePress);
}

/** Guards the last press whenever `front` changes: the screen or the phase that the user sees. */
export const useDoublePressGuard = (front: unknown) => useLayoutEffect(() => guardLastPress(), [front]);

/** Otherwise a press in a browser takes the focus from the new field, and a double click selects the text beneath. */
const browserOnly = { onMouseDown: (press: Event) => press.preventDefault() };

type Props = {
  /** For a window that slides up: what lies above the place passes under the finger, so it is guarded too. */
  slides?: boolean;
};

/**
 * Covers the guarded place, as a click in a browser ignores `notePress`. It must be the last child of each window, to
 * lie above everything else.
 */
export function DoublePressGuard({ slides }: Props) {
  const place = useObservable(guarded);
  if (!place) return null;
  const above = slides ? place.y : reach;
  const area = { left: place.x - reach, top: place.y - above, height: above + reach };
  return <View {...browserOnly} style={[styles.guard, area]} />;
}

const styles = StyleSheet.create({
  guard: {
    position: 'absolute',
    width: 2 * reach,
    // Phones leave out a view that draws nothing, or let gestures through it: this one has a colour too faint to see.
    backgroundColor: '#00000001',
  },
});
