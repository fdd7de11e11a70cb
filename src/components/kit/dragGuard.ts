/** A browser counts a drag that ends on the element where it began as a press of it. */
export function dragGuard() {
  let dragging = false;
  return {
    start: () => {
      dragging = true;
    },
    end: () => {
      // The press comes right after the release.
      setTimeout(() => {
        dragging = false;
      });
    },
    press: (onPress?: () => void) => {
      if (!dragging) onPress?.();
    },
  };
}
