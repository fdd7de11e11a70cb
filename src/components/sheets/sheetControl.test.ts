/*
 * Drives the sheet control without a real sheet library. The test plays the modal: it attaches a
 * fake one and reports the slides by hand, so `show` and `close` can fall between any two steps.
 * What was drawn is recorded as turn and text, which tells replaced content (same turn) from a new
 * sheet (next turn).
 */
import { sheetControl } from './sheetControl';

/** A sheet whose opening and closing animations are triggered by the test. */
function sheet() {
  const drawn: (string | null)[] = [];
  const dismiss = jest.fn();
  const { show, close, modalEvents } = sheetControl<{ text: string }>((shown) =>
    drawn.push(shown && `${shown.turn} ${shown.props.text}`),
  );
  const open = () => {
    modalEvents.attached({ present: () => {}, dismiss });
    modalEvents.slides('open');
  };
  // `slides` only marks the sheet as closing. `closed` then ends the turn and draws either the
  // waiting message or null.
  const slideAway = () => {
    modalEvents.slides('closed');
    modalEvents.closed();
  };
  return { drawn, dismiss, show: (text: string) => show({ text }), close, modalEvents, open, slideAway };
}

test('a message shown while the sheet is closing opens in a new sheet afterwards', () => {
  const { drawn, show, open, close, slideAway } = sheet();
  show('question');
  open();
  close();
  show('result');
  expect(drawn).toEqual(['1 question']);
  slideAway();
  expect(drawn).toEqual(['1 question', '2 result']);
});

test('a message shown while the sheet is open replaces its content', () => {
  const { drawn, show, open } = sheet();
  show('question');
  open();
  show('result');
  expect(drawn).toEqual(['1 question', '1 result']);
});

test('closing a closed sheet does not swallow the next one', () => {
  const { drawn, dismiss, show, close } = sheet();
  close();
  show('question');
  // `close` leaves nothing pending when the phase is already closed, so the sheet has no reason to
  // dismiss itself later.
  expect(dismiss).not.toHaveBeenCalled();
  expect(drawn).toEqual(['1 question']);
});

test('a sheet that is closed while it is opening closes as soon as it is open', () => {
  const { drawn, dismiss, show, close, open, slideAway } = sheet();
  show('question');
  close();
  expect(dismiss).not.toHaveBeenCalled();
  open();
  expect(dismiss).toHaveBeenCalledTimes(1);
  slideAway();
  expect(drawn).toEqual(['1 question', null]);
});

test('if the user drags the sheet away but catches it again, it shows the waiting message', () => {
  const { drawn, show, open, modalEvents } = sheet();
  show('question');
  open();
  modalEvents.slides('closed');
  show('result');
  modalEvents.slides('open');
  // The turn stays 1 because `closed` was never reported.
  expect(drawn).toEqual(['1 question', '1 result']);
});

test('a sheet that was closed by a button closes again if the user catches it, and the waiting message follows', () => {
  const { drawn, dismiss, show, open, close, modalEvents, slideAway } = sheet();
  show('question');
  open();
  close();
  show('result');
  modalEvents.slides('open');
  // The first dismissal comes from `close`. The second comes from the catch, as a message that
  // only waits doesn't cancel the pending close.
  expect(dismiss).toHaveBeenCalledTimes(2);
  slideAway();
  expect(drawn).toEqual(['1 question', '2 result']);
});
