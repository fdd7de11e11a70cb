const handlers: (() => boolean)[] = [];

/** The browser's back button and Escape act as the phone's back button. The newest handler runs first. */
export function onBackPress(handler: () => boolean) {
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
}

const press = () => [...handlers].reverse().some((handler) => handler());

/**
 * The address never changes, so the browser's back button would leave the page. An extra history entry catches the
 * press, and is added again as long as there is a screen to go back to.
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
    // If the history has no page before this one, the user stays here, and the next press needs an entry again.
    window.addEventListener('pointerdown', keepEntry, { once: true });
  });
  const onKey = ({ key }: KeyboardEvent) => {
    if (key !== 'Escape') return;
    // As on a phone, the first press only leaves the text field. Closing the screen would lose what was typed.
    const field = document.querySelector<HTMLElement>(':read-write:focus');
    if (field) field.blur();
    else press();
  };
  // Text fields stop the propagation of key events.
  window.addEventListener('keydown', onKey, { capture: true });
}
