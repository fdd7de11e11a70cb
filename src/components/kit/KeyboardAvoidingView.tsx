import { useEffect, useRef, useState, type RefObject } from 'react';
import { Keyboard, Platform, View, type KeyboardAvoidingViewProps } from 'react-native';

const ios = Platform.OS === 'ios';

/** How much of a view the keyboard covers, wherever in the window the view stands. */
function useKeyboardSpace(view: RefObject<View | null>) {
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

/**
 * The toolkit's own measures from the top of its parent, and so leaves hidden as much as the headers and the phone's
 * bars above take up. This one keeps clear of the keyboard whatever the `behavior`.
 */
export function KeyboardAvoidingView({ style, children }: KeyboardAvoidingViewProps) {
  const view = useRef<View>(null);
  const paddingBottom = useKeyboardSpace(view);
  return (
    <View ref={view} style={[style, { paddingBottom }]}>
      {children}
    </View>
  );
}
