/*
 * Shows an alert in the browser through a modal `dialog` element, built anew for each call.
 * Buttons and the back handler merely close it. The cleanup hangs on the dialog's close event, so
 * it happens whichever way the dialog closes.
 */
import type { AlertButton } from 'react-native';
import { palette, primary, secondary } from '@/components/theme/palette';
import { onBackPress } from '@/platform/back';
import { appWindow } from '@/platform/appWindow';

/**
 * Text is set through `textContent`, so markup in a title or message appears literally. `style` is
 * spread last and can override the font.
 */
function element(tag: string, text: string, style: Partial<CSSStyleDeclaration>) {
  const node = document.createElement(tag);
  node.textContent = text;
  Object.assign(node.style, { font: '16px system-ui, sans-serif', ...style });
  return node;
}

/** The browser's own dialog element: it lies above every sheet and keeps the focus. */
export const Alert = {
  alert(title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]) {
    const dialog = element('dialog', '', {
      width: `${appWindow.width - 40}px`,
      boxSizing: 'border-box',
      padding: '24px',
      border: 'none',
      borderRadius: '10px',
      textAlign: 'center',
      color: palette.black,
    }) as HTMLDialogElement;
    dialog.setAttribute('aria-label', title);
    dialog.append(
      element('div', title, { fontSize: '20px', fontWeight: '600' }),
      element('div', message, { margin: '16px 0 24px', whiteSpace: 'pre-line' }),
      ...buttons.map(({ text = 'OK', style, onPress }) => {
        // A destructive button takes its text colour from `primary`; just its background differs.
        const colors = style === 'cancel' ? secondary : primary;
        const button = element('button', text, {
          width: '100%',
          marginTop: '8px',
          padding: '16px',
          border: 'none',
          borderRadius: '5px',
          background: style === 'destructive' ? palette.danger : colors.buttonColor,
          color: colors.buttonText,
          cursor: 'pointer',
        });
        // `close` hides the dialog at once but queues its close event, so `onPress` runs before
        // the cleanup in `onclose`.
        button.onclick = () => {
          dialog.close();
          onPress?.();
        };
        return button;
      }),
    );
    // Going back closes the alert without calling any button's `onPress`.
    const releaseBack = onBackPress(() => {
      dialog.close();
      return true;
    });
    dialog.onclose = () => {
      releaseBack();
      dialog.remove();
    };
    document.body.append(dialog);
    // `showModal` throws for an element outside the document, so the dialog is appended first.
    dialog.showModal();
  },
};
