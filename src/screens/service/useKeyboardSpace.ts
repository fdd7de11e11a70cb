import { useEffect, useState, type RefObject } from 'react';
import type { View } from 'react-native';
import { Keyboard, Platform } from '@/components/kit/kit';

const ios = Platform.OS === 'ios';

/**
 * How much of a view the keyboard covers. The view keeps its place below the ticket's top bar and above the tabs,
 * which a view that avoids the keyboard by itself takes no notice of.
 */
export function useKeyboardSpace(view: RefObject<View | null>) {
  const [space, setSpace] = useState(0);

  useEffect(() => {
    const shown = Keyboard.addListener(ios ? 'keyboardWillShow' : 'keyboardDidShow', ({ endCoordinates }) =>
      view.current?.measureInWindow((_x, y, _width, height) =>
        setSpace(Math.max(0, y + height - endCoordinates.screenY)),
      ),
    );
    const hidden = Keyboard.addListener(ios ? 'keyboardWillHide' : 'keyboardDidHide', () => setSpace(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [view]);

  return space;
}
