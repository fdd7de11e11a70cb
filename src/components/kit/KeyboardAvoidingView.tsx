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
 * React Native's own component measures from the top of its parent. Below a header or a bar it therefore leaves part of
 * its children under the keyboard. This one doesn't, whatever the `behavior`.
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
