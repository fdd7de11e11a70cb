import { guardLastPress } from '@/components/kit/DoublePressGuard';

type Shown<Props> = { props: Props; turn: number };
type Modal = { present: () => void; dismiss: () => void };

/**
 * What a sheet is doing. The sheet library loses a sheet that is shown during the closing slide, and one that is shown
 * after a closed sheet was closed once more; so the next one waits here until the slide is over, and is a new one.
 */
export function sheetControl<Props>(draw: (shown: Shown<Props> | null) => void) {
  let phase: 'closed' | 'opening' | 'open' | 'closing' = 'closed';
  let modal: Modal | null = null;
  let turn = 0;
  let waiting: { props: Props } | null = null;
  let closesWhenOpen = false;
  let screenGone = false;

  const show = (props: Props) => {
    // What a closed screen still has to say would stand over another one.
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
    closesWhenOpen = false;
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

  const close = () => {
    waiting = null;
    if (phase === 'opening') closesWhenOpen = true;
    if (phase !== 'open') return;
    slideTo('closing');
    modal?.dismiss();
  };

  return {
    show,
    close,
    /** Binds the sheet to its screen, until the returned function says that the screen has gone. */
    live() {
      screenGone = false;
      return () => {
        screenGone = true;
        waiting = null;
        // Taken away before its first slide, the library's sheet would stay for good.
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
        if (phase !== 'open' || showWaiting()) return;
        if (closesWhenOpen) close();
      },
      closed() {
        slideTo('closing');
        phase = 'closed';
        if (!showWaiting()) draw(null);
      },
    },
  };
}

type SheetControl = Pick<ReturnType<typeof sheetControl>, 'close' | 'modalEvents'>;

/** Every sheet hands `sheet` on to its `SheetFrame`, and closes itself with `sheet.close`. */
export type SheetProps = { sheet: SheetControl };
