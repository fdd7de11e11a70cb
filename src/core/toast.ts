import { observable } from './observable';

/** A short notice that the root draws above everything and that leaves by itself. */
export const toastTitle = observable('');

let timer: ReturnType<typeof setTimeout>;

/** The returned function takes the notice away before its time, unless another one has taken its place. */
export function showToast(title: string) {
  clearTimeout(timer);
  toastTitle.set(title);
  const own = setTimeout(() => toastTitle.set(''), 3000);
  timer = own;
  return () => {
    if (timer !== own) return;
    clearTimeout(own);
    toastTitle.set('');
  };
}
