/** How far the pointer may slip during a press. From there on rows, sheets and the drawer follow it. */
const slack = 10;

/**
 * A browser counts a drag that ends on the element where it began as a press of it: whoever pushes a question away
 * would answer it. On a phone a drag is never a press, and so it is here.
 */
export function keepDragsFromPressing() {
  let start = { x: 0, y: 0 };
  let dragged = false;

  const begin = ({ clientX: x, clientY: y }: PointerEvent) => {
    start = { x, y };
    dragged = false;
  };
  const follow = ({ clientX: x, clientY: y, buttons }: PointerEvent) => {
    if (buttons && Math.hypot(x - start.x, y - start.y) > slack) dragged = true;
  };
  const press = (event: MouseEvent) => {
    // Presses of the keyboard and of a screen reader come without a pointer, and count no clicks.
    if (!dragged || event.detail === 0) return;
    event.preventDefault();
    event.stopPropagation();
  };

  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('pointermove', follow, true);
  window.addEventListener('click', press, true);
}
