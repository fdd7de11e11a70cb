import { observable } from './observable';

/** A short notice that the root draws above everything and that leaves by itself. */
export const toastTitle = observable('');

let timer: ReturnType<typeof setTimeout>;

export function showToast(title: string) {
  toastTitle.set(title);
  clearTimeout(timer);
  timer = setTimeout(() => toastTitle.set(''), 3000);
}
