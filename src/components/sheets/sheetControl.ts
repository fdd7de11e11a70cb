import { guardLastPress } from '@/components/kit/DoublePressGuard';

type Shown<Props> = { props: Props; turn: number };
type Modal = { present: () => void; dismiss: () => void };

/**
 * Opens and closes a sheet. The sheet library loses a sheet that is shown during the closing animation, or after a
 * closed sheet was dismissed again. So new content waits here until the sheet has closed, and then opens in a new one.
 */
export function sheetControl<Props>(draw: (shown: Shown<Props> | null) => void) {
  let phase: 'closed' | 'opening' | 'open' | 'closing' = 'closed';
  let modal: Modal | null = null;
  let turn = 0;
  let waiting: { props: Props } | null = null;
  /** `close` was called. The sheet can't close before it is open, and the user may catch it while it is closing. */
  let mustClose = false;
  let screenGone = false;

  const show = (props: Props) => {
    // The sheet of a closed screen would cover another screen.
    if (screenGone) return;
    if (phase === 'closing') {
      waiting = { props };
      return;
    }
    if (phase === 'closed') {
      phase = 'opening';
      turn += 1;
    }
    guardLastPress();
    mustClose = false;
    draw({ props, turn });
  };

  const slideTo = (next: 'open' | 'closing') => {
    if ((next === 'open') !== (phase === 'open')) guardLastPress();
    phase = next;
  };

  const showWaiting = () => {
    const next = waiting;
    waiting = null;
    if (next) show(next.props);
    return next !== null;
  };

  const dismiss = () => {
    slideTo('closing');
    modal?.dismiss();
  };

  const close = () => {
    waiting = null;
    mustClose = phase !== 'closed';
    if (phase === 'open') dismiss();
  };

  return {
    show,
    close,
    /** False from the moment when it begins to close. */
    isOpen: () => !mustClose && (phase === 'opening' || phase === 'open'),
    /** Ties the sheet to its screen. The returned function must run when the screen closes. */
    bindToScreen() {
      screenGone = false;
      return () => {
        screenGone = true;
        waiting = null;
        // A sheet removed before its first animation would stay open forever, so `slides` removes it later.
        if (phase !== 'opening') draw(null);
      };
    },
    /** Only for `SheetFrame`, which reports here what its modal does. */
    modalEvents: {
      attached(next: Modal) {
        modal = next;
        next.present();
      },
      slides(to: 'open' | 'closed') {
        slideTo(to === 'open' ? 'open' : 'closing');
        if (screenGone) {
          draw(null);
          return;
        }
        if (phase !== 'open') return;
        if (mustClose) dismiss();
        else showWaiting();
      },
      closed() {
        slideTo('closing');
        phase = 'closed';
        mustClose = false;
        if (!showWaiting()) draw(null);
      },
    },
  };
}

type SheetControl = Pick<ReturnType<typeof sheetControl>, 'close' | 'isOpen' | 'modalEvents'>;

/** Every sheet passes `sheet` to its `SheetFrame`, and closes itself with `sheet.close`. */
export type SheetProps = { sheet: SheetControl };
