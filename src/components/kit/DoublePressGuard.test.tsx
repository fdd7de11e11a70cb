/*
 * Checks both halves of the guard under fake timers: the answer of `notePress` and the view that
 * covers the place. The module's state outlives a test, so each one starts with a press of its own
 * and ends by letting the guard expire.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { View, type GestureResponderEvent } from 'react-native';
import { waits } from '@/core/waits';
import { DoublePressGuard, guardLastPress, notePress } from './DoublePressGuard';

test('a press on the guarded place reaches no button', () => {
  jest.useFakeTimers();
  const isTaken = (pageX: number, pageY: number) =>
    notePress({ nativeEvent: { pageX, pageY } } as GestureResponderEvent);
  expect(isTaken(100, 200)).toBe(false);
  guardLastPress();
  // 10 units off on both axes is within the reach of 40; the next press is 100 off vertically.
  // Neither moves the guard, which changes only through `guardLastPress` and its timer.
  expect(isTaken(110, 190)).toBe(true);
  expect(isTaken(110, 300)).toBe(false);
  jest.advanceTimersByTime(waits.doublePress);
  expect(isTaken(100, 200)).toBe(false);
});

test.each([
  ['at once', true, 0],
  ['after a second, when an impatient user may press again', true, 1000],
  ['after a slow reply', false, 3000],
])('if a screen opens %s, the place of the last press is guarded: %s', (_, isGuarded, waited) => {
  jest.useFakeTimers();
  const { getByTestId, toJSON } = render(
    <View testID="window" onStartShouldSetResponderCapture={notePress}>
      <DoublePressGuard />
    </View>,
  );
  const touch = { nativeEvent: { pageX: 100, pageY: 200 } };
  fireEvent(getByTestId('window'), 'startShouldSetResponderCapture', touch);
  // After 3000 ms the press has been forgotten, so `guardLastPress` finds nothing to guard.
  act(() => jest.advanceTimersByTime(waited));
  act(guardLastPress);
  expect(toJSON()).toHaveProperty('children', isGuarded ? [expect.anything()] : null);
  act(() => jest.advanceTimersByTime(waits.doublePress));
  expect(toJSON()).toHaveProperty('children', null);
});
