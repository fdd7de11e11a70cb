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
    if (press()) keepEntry();
    else history.back();
  });
  window.addEventListener('keydown', (event) => {
    if (event.key === 'Escape') press();
  });
}
