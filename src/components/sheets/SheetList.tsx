import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native-gesture-handler';

/** The part of a sheet that scrolls while the rest stays in place. */
export function SheetList(props: ComponentProps<typeof ScrollView>) {
  // The visible part may end between two rows. Then only the scroll bar shows that there are more.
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

/** In a browser, a finger that moves down would drag the whole sheet, even if the list could scroll back up. */
function keepTouches(list: ScrollView | null) {
  const node = list?.getScrollableNode();
  node?.addEventListener?.('touchmove', (event: Event) => {
    if (node.scrollTop > 0) event.stopPropagation();
  });
}
