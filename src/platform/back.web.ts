const handlers: (() => boolean)[] = [];

/** The browser's back button and Escape act as the phone's back button. The newest handler runs first. */
export function onBackPress(handler: () => boolean) {
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
}

const press = () => [...handlers].reverse().some((handler) => handler());

/**
 * The address never changes, so the browser's back button would leave the page. An extra history entry catches the
 * press. It is the only one with a state. As long as there is a screen to go back to, the page returns to it.
 */
export function followBackButton(goBack: () => boolean) {
  handlers.unshift(goBack);
  // Safari's back button skips entries that a script adds by itself, so a click or a key has to add this one. If the user
  // has left the entry and stays on the page, the next click or key adds it again.
  const keepEntry = () => {
    if (!history.state) history.pushState('inside', '');
  };
  window.addEventListener('click', keepEntry, { capture: true });
  window.addEventListener('popstate', () => {
    if (history.state) return;
    if (press()) history.forward();
    else history.back();
  });
  const onKey = ({ key }: KeyboardEvent) => {
    if (key !== 'Escape') {
      keepEntry();
      return;
    }
    // As on a phone, the first press only leaves the text field. Closing the screen would lose what was typed.
    const field = document.querySelector<HTMLElement>(':read-write:focus');
    if (field) field.blur();
    else press();
  };
  // Text fields stop the propagation of key events.
  window.addEventListener('keydown', onKey, { capture: true });
}
