import { useState, type ComponentType } from 'react';
import { sheetControl, type SheetProps } from './sheetControl';

/**
 * A sheet of a screen: draw `element` last, open it with `show(props)`. Shown while open, it changes its content.
 * `show` and `close` stay the same functions, so another screen may hold them.
 */
export function useSheet<Props extends object>(Sheet: ComponentType<Props & SheetProps>) {
  const [shown, setShown] = useState<{ props: Props; turn: number } | null>(null);
  const [sheet] = useState(() => sheetControl<Props>(setShown));

  return {
    element: shown && <Sheet key={shown.turn} {...shown.props} sheet={sheet} />,
    show: sheet.show,
    close: sheet.close,
  };
}
