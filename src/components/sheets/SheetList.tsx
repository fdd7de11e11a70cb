import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native-gesture-handler';

/** Scrolls by itself inside a sheet, between what stays in place. */
export function SheetList(props: ComponentProps<typeof ScrollView>) {
  // A list often ends between two rows or fields: then only its bar tells that there are more.
  return (
    <ScrollView
      ref={keepTouches}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      persistentScrollbar
      {...props}
    />
  );
}

/** In a browser the sheet takes every finger that moves down for its own, also over a list that could scroll back. */
function keepTouches(list: ScrollView | null) {
  const node = list?.getScrollableNode();
  node?.addEventListener?.('touchmove', (event: Event) => {
    if (node.scrollTop > 0) event.stopPropagation();
  });
}
