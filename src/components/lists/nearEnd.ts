import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** For pages whose rows stand in a plain scroll view: asks for more once less than `distance` is left below. */
export const nearEnd =
  (distance: number, next: () => void) =>
  ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    if (contentOffset.y + layoutMeasurement.height >= contentSize.height - distance) next();
  };
