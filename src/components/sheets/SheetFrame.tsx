import {
  BottomSheetBackdrop,
  BottomSheetHandle,
  BottomSheetModal,
  BottomSheetScrollView,
  BottomSheetTextInput,
  useBottomSheetInternal,
  useBottomSheetTimingConfigs,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import { useEffect, useLayoutEffect, useRef, useState, type ReactNode } from 'react';
import {
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { Easing, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { DrawFieldInSheet, SheetIsOpen } from '@/components/kit/inSheet';
import { palette } from '@/components/theme/palette';
import { observable, useObservable, type Observable } from '@/core/observable';
import { onBackPress } from '@/platform/back';
import { trapFocus } from '@/platform/focus';
import { appWindow, useWindowHeight } from '@/platform/appWindow';
import type { SheetProps } from './sheetControl';
import { SheetList } from './SheetList';

type Props = SheetProps & {
  children: ReactNode;
  /** The buttons. They are pinned: in a low window only the content above them scrolls. */
  footer?: ReactNode;
  /** The box around the content: its paddings, for instance. */
  style?: StyleProp<ViewStyle>;
  /** The sheet itself: its corners, for instance. */
  backgroundStyle?: StyleProp<ViewStyle>;
  handleIndicatorStyle?: StyleProp<ViewStyle>;
  /** Set while a request runs. The user can't close the sheet then: it would look as if that cancelled the request. */
  held?: boolean;
};

/**
 * A modal sheet as high as its content; content higher than the window scrolls. It closes by a drag, a press beside it
 * or the phone's back button. It is drawn outside the navigation container, so navigation hooks don't work in it: pass
 * route parameters to it as properties.
 */
export function SheetFrame(props: Props) {
  const { sheet, children, footer, style, backgroundStyle, handleIndicatorStyle } = props;
  const modal = useRef<BottomSheetModal>(null);
  // The sheet library passes new children on with a delay. A letter typed in that time would be lost.
  const [content] = useState(() => observable<Inside>({ children, footer }));
  useLayoutEffect(() => content.set({ children, footer }));
  const { top, bottom } = useSafeAreaInsets();
  // The default spring animation continues long after the sheet is out of sight, and its backdrop would block presses.
  const animationConfigs = useBottomSheetTimingConfigs({ duration: 250, easing: slide });

  useEffect(() => {
    if (modal.current) sheet.modalEvents.attached(modal.current);
    return onBackPress(() => {
      sheet.close();
      return true;
    });
  }, [sheet]);

  // `onAnimate` isn't called if the user catches a closing sheet, or if the system reduces motion.
  const index = useSharedValue(-1);
  const { slides } = sheet.modalEvents;
  useAnimatedReaction(
    () => index.get() === 0,
    (isOpen, wasOpen) => {
      if (isOpen && !wasOpen) scheduleOnRN(slides, 'open');
    },
  );

  useEffect(() => (props.held ? onBackPress(() => true) : undefined), [props.held]);

  return (
    <BottomSheetModal
      ref={modal}
      // A dropdown field in a sheet opens its list on top of that sheet.
      stackBehavior="push"
      keyboardBlurBehavior="restore"
      enablePanDownToClose={!props.held}
      // As a single accessible element, the sheet would hide its buttons from screen readers.
      {...silent}
      // Keeps the sheet below the phone's upper bar, even if it is high or pushed up by the keyboard.
      topInset={top}
      animationConfigs={animationConfigs}
      backdropComponent={Backdrop}
      backgroundComponent={Background}
      handleComponent={Handle}
      backgroundStyle={[styles.background, backgroundStyle]}
      handleIndicatorStyle={[styles.handleIndicator, handleIndicatorStyle]}
      animatedIndex={index}
      onAnimate={(_, to) => slides(to < 0 ? 'closed' : 'open')}
      onDismiss={sheet.modalEvents.closed}
    >
      <BottomSheetScrollView bounces={false} keyboardShouldPersistTaps="handled">
        <DrawFieldInSheet value={drawField}>
          <SheetIsOpen value={sheet.isOpen}>
            <Content style={[style, { marginBottom: bottom }]} content={content} />
          </SheetIsOpen>
        </DrawFieldInSheet>
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}

// The library's field breaks in browsers. The cast hides that its `ref` has another type, for the same native field.
const drawField =
  Platform.OS === 'web' ? null : (field: TextInputProps) => <BottomSheetTextInput {...(field as object)} />;

const usualCurve = Easing.out(Easing.exp);

/** The first frame may be older than the animation. Before 0 the usual curve is steep: the sheet would hop upwards. */
const slide = (progress: number) => {
  'worklet';
  return usualCurve(Math.max(progress, 0));
};

type Inside = Pick<Props, 'children' | 'footer'>;

const handleHeight = 24;

/**
 * Below this height the buttons are no longer pinned: the whole sheet scrolls. Buttons are scaled to the height that
 * the window had at start: if it was low, the buttons are lower, and so is this limit.
 */
const leastHeight = Math.min(400, appWindow.height * 0.6);

/** How high the content can be before the whole sheet scrolls. */
export function useSheetRoom() {
  const windowHeight = useWindowHeight();
  // The sheet ends below the phone's upper bar. It reaches behind the lower one, but its content doesn't.
  const { top, bottom } = useSafeAreaInsets();
  return Math.max(windowHeight - top - bottom - handleHeight, leastHeight);
}

type ContentProps = Pick<Props, 'style'> & { content: Observable<Inside> };

function Content({ style, content }: ContentProps) {
  const box = useRef<View>(null);
  const { children, footer } = useObservable(content);
  const maxHeight = useSheetRoom();

  useEffect(() => trapFocus(box.current), []);

  return (
    <View ref={box} role="dialog" aria-modal style={[style, footer !== undefined && { maxHeight }]}>
      {footer === undefined ? (
        children
      ) : (
        <>
          <SheetList bounces={false} style={styles.above} contentContainerStyle={styles.inside}>
            {children}
          </SheetList>
          {footer}
        </>
      )}
    </View>
  );
}

/** Removes the sheet library's own labels for screen readers, which are always in English. */
const silent = {
  accessible: false,
  accessibilityLabel: null,
  accessibilityHint: null,
  accessibilityRole: null,
};

const Background = ({ style }: BottomSheetBackgroundProps) => <View style={[style, styles.untouchable]} />;

const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...silent} style={styles.handle} />
);

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    {...silent}
    opacity={1}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    pressBehavior={useBottomSheetInternal().enablePanDownToClose ? 'close' : 'none'}
    style={[props.style, styles.backdrop]}
  />
);

const styles = StyleSheet.create({
  // Only the upper corners are round: not every sheet reaches below the window, so the lower ones may be visible.
  background: { borderTopLeftRadius: 50, borderTopRightRadius: 50, backgroundColor: palette.white },
  untouchable: { pointerEvents: 'none' },
  handle: { height: handleHeight },
  handleIndicator: { opacity: 0 },
  // Leaves room for the outline that a browser draws around the focused field: a scrolling area clips it.
  above: { flexGrow: 0, margin: -4 },
  inside: { padding: 4 },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
