import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useObservable } from '@/core/observable';
import { openSheets } from './openSheets';

/** Draws the open sheets above the navigation. The sheet library is large, and only loads with the first sheet. */
export function SheetHost() {
  const sheets = useObservable(openSheets);
  const [used, setUsed] = useState(false);
  if (sheets.length > 0 && !used) setUsed(true);
  if (!used) return null;

  return (
    <View style={styles.host}>
      <BottomSheetModalProvider>
        {sheets.map(({ owner, element }) => (
          <Fragment key={owner}>{element}</Fragment>
        ))}
      </BottomSheetModalProvider>
    </View>
  );
}

const styles = StyleSheet.create({ host: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
