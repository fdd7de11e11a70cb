/** How many pixels the pointer may move during a press. Beyond that it drags rows, sheets and the drawer. */
const dragThreshold = 10;

/**
 * A browser fires a click after a drag that begins and ends on the same element: dragging a sheet away by one of its
 * buttons would also press that button. On a phone a drag is never a press.
 */
export function keepDragsFromPressing() {
  let start = { x: 0, y: 0 };
  let dragged = false;
  let touched: Node = document;

  const begin = ({ clientX: x, clientY: y, target }: PointerEvent) => {
    start = { x, y };
    dragged = false;
    touched = target as Node;
  };
  const follow = ({ clientX: x, clientY: y, buttons }: PointerEvent) => {
    if (buttons && Math.hypot(x - start.x, y - start.y) > dragThreshold) dragged = true;
  };
  const press = (event: MouseEvent) => {
    // A click by keyboard or screen reader has a `detail` of 0. No pointer is involved.
    if (event.detail === 0) return;
    // A touch clicks the element under the finger when it lifts. If the touched element has been removed by then, that
    // is the element beneath it.
    if (!dragged && touched.isConnected) return;
    event.preventDefault();
    event.stopPropagation();
  };

  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('pointermove', follow, true);
  window.addEventListener('click', press, true);
}
