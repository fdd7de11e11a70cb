import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native-gesture-handler';

/** The part of a sheet that scrolls while the rest stays in place. */
export function SheetList(props: ComponentProps<typeof ScrollView>) {
  return (
    <ScrollView
      ref={keepTouches}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      // If the visible part ends between two rows, only the scroll bar shows that there are more.
      persistentScrollbar
      {...props}
    />
  );
}

/** In a browser, a finger that moves down would drag the whole sheet, even if the list could scroll back up. */
function keepTouches(list: ScrollView | null) {
  const node = list?.getScrollableNode();
  node?.addEventListener?.('touchmove', (event: Event) => {
    if (node.scrollTop > 0) event.stopPropagation();
  });
}
