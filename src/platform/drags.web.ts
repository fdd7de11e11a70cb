/** How many pixels the pointer may move during a press. Beyond that it drags rows, sheets and the drawer. */
const dragThreshold = 10;

/**
 * A browser fires a click after a drag that begins and ends on the same element: dragging a question away by its button
 * would answer it. On a phone a drag is never a press.
 */
export function keepDragsFromPressing() {
  let start = { x: 0, y: 0 };
  let dragged = false;

  const begin = ({ clientX: x, clientY: y }: PointerEvent) => {
    start = { x, y };
    dragged = false;
  };
  const follow = ({ clientX: x, clientY: y, buttons }: PointerEvent) => {
    if (buttons && Math.hypot(x - start.x, y - start.y) > dragThreshold) dragged = true;
  };
  const press = (event: MouseEvent) => {
    // A click by keyboard or screen reader has a `detail` of 0. It isn't the end of a drag.
    if (!dragged || event.detail === 0) return;
    event.preventDefault();
    event.stopPropagation();
  };

  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('pointermove', follow, true);
  window.addEventListener('click', press, true);
}
