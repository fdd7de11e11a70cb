import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FirstMoment, slowPress } from '@/components/kit/FirstMoment';
import { useObservable } from '@/core/observable';
import { notePress, openSheets, uncovered } from './openSheets';

/** Stands above the navigation. What sheets are made of is heavy, and loads with the first one. */
export function SheetHost() {
  const sheets = useObservable(openSheets);
  const { turn, pressedAt } = useObservable(uncovered);
  const [used, setUsed] = useState(false);
  if (sheets.length > 0 && !used) setUsed(true);
  if (!used) return null;

  return (
    <View
      style={styles.host}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        notePress(nativeEvent.pageY);
        return false;
      }}
    >
      <BottomSheetModalProvider>
        {sheets.map(({ owner, element }) => (
          <Fragment key={owner}>{element}</Fragment>
        ))}
      </BottomSheetModalProvider>
      {/* Only where the press was: who goes on elsewhere, or scrolls, needn't wait. */}
      {turn > 0 && (
        <FirstMoment key={turn} lasts={slowPress} place={{ top: pressedAt - finger, height: 2 * finger }} />
      )}
    </View>
  );
}

/** So far from the first press the second may be. */
const finger = 40;

const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
