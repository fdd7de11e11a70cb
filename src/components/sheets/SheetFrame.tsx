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
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DrawFieldInSheet } from '@/components/kit/fieldInSheet';
import { palette } from '@/components/theme/palette';
import { observable, useObservable, type Observable } from '@/core/observable';
import { onBackPress } from '@/platform/back';
import { trapFocus } from '@/platform/focus';
import { appWindow, useWindowHeight } from '@/platform/appWindow';
import type { SheetProps } from './sheetControl';
import { SheetList } from './SheetList';

type Props = SheetProps & {
  children: ReactNode;
  /** The buttons. They stay in sight: where the window is too low for all, what stands above them scrolls. */
  footer?: ReactNode;
  /** The box around the content: its paddings, for instance. */
  style?: StyleProp<ViewStyle>;
  /** The sheet itself: its corners, for instance. */
  backgroundStyle?: StyleProp<ViewStyle>;
  handleIndicatorStyle?: StyleProp<ViewStyle>;
  /** Keeps the user from closing it while a request runs: the request would seem to be cancelled. */
  held?: boolean;
};

/**
 * A modal sheet as high as its content; content higher than the window scrolls. It closes by a drag, a press beside it
 * or the phone's back button. It is drawn above the navigation, whose hooks don't work in it: what the content needs of
 * the route is handed in.
 */
export function SheetFrame(props: Props) {
  const { sheet, children, footer, style, backgroundStyle, handleIndicatorStyle } = props;
  const modal = useRef<BottomSheetModal>(null);
  // The library hands a change on a moment later: a letter that is typed meanwhile would be lost.
  const [content] = useState(() => observable<Inside>({ children, footer }));
  useLayoutEffect(() => content.set({ children, footer }));
  const { top, bottom } = useSafeAreaInsets();
  // The default spring goes on long after the sheet is out of sight, and its backdrop would take the next press.
  const animationConfigs = useBottomSheetTimingConfigs({ duration: 250 });

  useEffect(() => {
    if (modal.current) sheet.modalEvents.attached(modal.current);
    return onBackPress(() => {
      sheet.close();
      return true;
    });
  }, [sheet]);

  useEffect(() => (props.held ? onBackPress(() => true) : undefined), [props.held]);

  return (
    <BottomSheetModal
      ref={modal}
      // A list opened from a sheet lies on top of it.
      stackBehavior="push"
      keyboardBlurBehavior="restore"
      enablePanDownToClose={!props.held}
      // As one accessible element it would hide its buttons from screen readers.
      {...silent}
      // However high it is, and wherever a keyboard pushes it, it ends below the phone's upper bar.
      topInset={top}
      animationConfigs={animationConfigs}
      backdropComponent={Backdrop}
      backgroundComponent={Background}
      handleComponent={Handle}
      backgroundStyle={[styles.background, backgroundStyle]}
      handleIndicatorStyle={[styles.handleIndicator, handleIndicatorStyle]}
      onAnimate={(_, to) => sheet.modalEvents.slides(to < 0 ? 'closed' : 'open')}
      // Where the system reduces motion, a sheet is open without having slid.
      onChange={(index) => index >= 0 && sheet.modalEvents.slides('open')}
      onDismiss={sheet.modalEvents.closed}
    >
      <BottomSheetScrollView bounces={false} keyboardShouldPersistTaps="handled">
        <DrawFieldInSheet value={drawField}>
          <Content style={[style, { marginBottom: bottom }]} content={content} />
        </DrawFieldInSheet>
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}

// Its reference is typed by the gesture library, but leads to the same native field. In the browser this field breaks.
const drawField =
  Platform.OS === 'web' ? null : (field: TextInputProps) => <BottomSheetTextInput {...(field as object)} />;

type Inside = Pick<Props, 'children' | 'footer'>;

const handleHeight = 24;

/**
 * With less, the buttons would leave nothing of the rest: then all scrolls, the buttons too. In a window that was low from
 * the start they are low as well.
 */
const leastHeight = Math.min(400, appWindow.height * 0.6);

/** How high the content can be before all of it scrolls. */
export function useSheetRoom() {
  const windowHeight = useWindowHeight();
  // The sheet ends below the upper one of the phone's bars; it lies over the lower one, and its content doesn't.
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

/** The sheet library announces each of its parts, and always in English. */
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
  // Not every sheet reaches below the window: its lower corners would be seen.
  background: { borderTopLeftRadius: 50, borderTopRightRadius: 50, backgroundColor: palette.white },
  untouchable: { pointerEvents: 'none' },
  handle: { height: handleHeight },
  handleIndicator: { opacity: 0 },
  // What scrolls is cut at its edges, and a browser frames what has the focus.
  above: { flexGrow: 0, margin: -4 },
  inside: { padding: 4 },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
