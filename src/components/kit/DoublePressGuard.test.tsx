import { act, fireEvent, render } from '@testing-library/react-native';
import { View } from 'react-native';
import { DoublePressGuard, guardLastPress, notePress } from './DoublePressGuard';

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
  act(() => jest.advanceTimersByTime(waited));
  act(guardLastPress);
  expect(toJSON()).toHaveProperty('children', isGuarded ? [expect.anything()] : null);
  act(() => jest.advanceTimersByTime(600));
  expect(toJSON()).toHaveProperty('children', null);
});
