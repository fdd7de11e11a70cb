import { act, fireEvent, render } from '@testing-library/react-native';
import { View } from 'react-native';
import { DoublePressGuard, guardLastPress, notePress } from './DoublePressGuard';

test.each([
  ['at once', 0, true],
  ['after a second, when the user may press once more', 1000, true],
  ['after a slow reply', 3000, false],
])('what comes up %s takes no press where the last one was: %s', (_, waited, isGuarded) => {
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
