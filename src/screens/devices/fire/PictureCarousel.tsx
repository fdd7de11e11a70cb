/*
 * Lays square pictures side by side in a paging scroller and marks the current one with a dot. The
 * scroller's layout supplies the width, which sizes the pictures and turns an index into a scroll
 * offset. A press only scrolls: the page, and with it the dots, follows from the scroll events.
 */
import { useRef, useState, type ComponentType } from 'react';
import type { ScrollView as NativeScrollView } from 'react-native';
import { FramedPicture, PictureText } from '@/components/installation/FramedPicture';
import { ScrollView, StyleSheet, TouchableOpacity, View } from '@/components/kit/kit';
import { ColorTheme } from '@/components/theme/theme';
import type { IconProps } from '@/core/icons/icon';

type Props = { pictures: ComponentType<IconProps>[]; text: string };

/** Framed pictures to swipe through, with dots that show the current one. */
export function PictureCarousel({ pictures, text }: Props) {
  const scroller = useRef<NativeScrollView>(null);
  const [page, setPage] = useState(0);
  // Stays 0 until a layout reports a real width, so the pictures have no size before that.
  const [width, setWidth] = useState(0);

  return (
    <FramedPicture
      picture={
        <ScrollView
          ref={scroller}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          // In the browser, the width is 0 while another screen covers this one.
          onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
          onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
            // Rounding switches the dot halfway between two pictures: at a width of 300, an offset
            // of 160 gives 0.53 and so page 1. A bounce past the start gives a negative offset,
            // which counts as page 0. Dividing by a width of 0 would give NaN or Infinity, which
            // matches no dot.
            if (layoutMeasurement.width > 0)
              setPage(Math.max(0, Math.round(contentOffset.x / layoutMeasurement.width)));
          }}
        >
          {pictures.map((Picture, index) => (
            // A mouse can't swipe: a click shows the next picture.
            <TouchableOpacity
              key={index}
              activeOpacity={1}
              onPress={() => scroller.current?.scrollTo({ x: ((index + 1) % pictures.length) * width })}
            >
              <Picture width={width} height={width} />
            </TouchableOpacity>
          ))}
        </ScrollView>
      }
    >
      <View style={styles.dots}>
        {pictures.map((_, index) => (
          <View
            key={index}
            style={[styles.dot, { backgroundColor: colors.carouselDot[`${index === page}`] }]}
          />
        ))}
      </View>
      <View style={styles.text}>
        <PictureText text={text} />
      </View>
    </FramedPicture>
  );
}

const colors = ColorTheme.ScreenDeviceFireFormNecessaryComponents;

/**
 * The dots are absolute and take no room, so the text makes it with its padding: they end at 3 + 8
 * = 11, and the padding is 18.
 */
const styles = StyleSheet.create({
  dots: { position: 'absolute', top: 3, alignSelf: 'center', flexDirection: 'row', gap: 6 },
  text: { paddingTop: 18 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
