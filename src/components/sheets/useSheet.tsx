import { useEffect, useState, type ComponentType } from 'react';
import { drawSheet, newOwner } from './openSheets';
import { SheetBoundary } from './SheetBoundary';
import { sheetControl, type SheetProps } from './sheetControl';

function sheetOf<Props extends object>(Sheet: ComponentType<Props & SheetProps>) {
  const owner = newOwner();
  const control = sheetControl<Props>((shown) =>
    drawSheet(
      owner,
      shown && (
        <SheetBoundary key={shown.turn} name={Sheet.name} sheet={control}>
          <Sheet {...shown.props} sheet={control} />
        </SheetBoundary>
      ),
      control.isOpen,
    ),
  );
  return control;
}

/**
 * A sheet of a screen: `show(props)` opens it, or replaces its content. It closes with the screen. `show` and `close`
 * stay the same functions, so other screens can keep them.
 */
export function useSheet<Props extends object>(Sheet: ComponentType<Props & SheetProps>) {
  const [{ show, close, bindToScreen }] = useState(() => sheetOf(Sheet));
  useEffect(bindToScreen, [bindToScreen]);
  return { show, close };
}
