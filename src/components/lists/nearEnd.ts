import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** The `onScroll` of a plain scroll view with paged rows: calls `next` within `distance` of the end. */
export const nearEnd =
  (distance: number, next: () => void) =>
  ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    if (contentOffset.y + layoutMeasurement.height >= contentSize.height - distance) next();
  };
