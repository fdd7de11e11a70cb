/** The `onChange` of a field that reformats what is typed: the browser would move the caret to the end. */
export function keepCaret({ target }: { target: unknown }) {
  const field = target as HTMLInputElement;
  const behind = field.value.length - field.selectionEnd!;
  queueMicrotask(() => {
    const place = field.value.length - behind;
    if (field.selectionEnd !== place) field.setSelectionRange(place, place);
  });
}
