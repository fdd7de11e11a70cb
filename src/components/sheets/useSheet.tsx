import { useEffect, useState, type ComponentType } from 'react';
import { drawSheet, newOwner } from './openSheets';
import { SheetBoundary } from './SheetBoundary';
import { sheetControl, type SheetProps } from './sheetControl';

function sheetOf<Props extends object>(Sheet: ComponentType<Props & SheetProps>) {
  const owner = newOwner();
  let gone = true;
  const control = sheetControl<Props>((shown) => {
    // What a closed screen still has to say would stand over another one.
    if (gone) return;
    drawSheet(
      owner,
      shown && (
        <SheetBoundary key={shown.turn} name={Sheet.name} sheet={control}>
          <Sheet {...shown.props} sheet={control} />
        </SheetBoundary>
      ),
    );
  });
  const live = () => {
    gone = false;
    return () => {
      gone = true;
      drawSheet(owner, null);
    };
  };
  return { control, live };
}

/**
 * A sheet of a screen: `show(props)` opens it, or changes what it shows. It goes with the screen. `show` and `close`
 * stay the same functions, so another screen may hold them.
 */
export function useSheet<Props extends object>(Sheet: ComponentType<Props & SheetProps>) {
  const [{ control, live }] = useState(() => sheetOf(Sheet));
  useEffect(live, [live]);
  return { show: control.show, close: control.close };
}
