import { observable } from './observable';
import { waits } from './waits';

/** A short notice that the root draws above everything and that disappears by itself. */
export const toastTitle = observable('');

let timer: ReturnType<typeof setTimeout>;

/** The returned function removes the notice early, unless another notice has replaced it. */
export function showToast(title: string) {
  clearTimeout(timer);
  toastTitle.set(title);
  const own = setTimeout(() => toastTitle.set(''), waits.toast);
  timer = own;
  return () => {
    if (timer !== own) return;
    clearTimeout(own);
    toastTitle.set('');
  };
}
