const handlers: (() => boolean)[] = [];

/** The browser's back button stands for the phone's, and so does Escape. The newest handler goes first. */
export function onBackPress(handler: () => boolean) {
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
}

const press = () => [...handlers].reverse().some((handler) => handler());

/**
 * Addresses never change, so the browser would leave the page. One spare entry in its history catches the press; it is
 * laid anew as long as there is a screen to go back to.
 */
export function followBackButton(goBack: () => boolean) {
  handlers.unshift(goBack);
  const keepEntry = () => history.pushState(null, '');
  keepEntry();
  window.addEventListener('popstate', () => {
    if (press()) {
      keepEntry();
      return;
    }
    history.back();
    // With no page before this one the user is still here, and the next press needs an entry again.
    window.addEventListener('pointerdown', keepEntry, { once: true });
  });
  const onKey = ({ key }: KeyboardEvent) => {
    if (key !== 'Escape') return;
    // As on a phone, where the first press only puts the keyboard away. What is typed in would be lost with the screen.
    const field = document.querySelector<HTMLElement>(':read-write:focus');
    if (field) field.blur();
    else press();
  };
  // Text fields let no key get beyond them.
  window.addEventListener('keydown', onKey, { capture: true });
}
