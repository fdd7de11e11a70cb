/**
 * The `onChange` of a field that shows something else than what was typed: the browser would put the caret at the end.
 */
export function keepCaret({ target }: { target: unknown }) {
  const field = target as HTMLInputElement;
  const behind = field.value.length - field.selectionEnd!;
  queueMicrotask(() => {
    const place = field.value.length - behind;
    if (field.selectionEnd !== place) field.setSelectionRange(place, place);
  });
}
