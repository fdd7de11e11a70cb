/** Without measures the first drawing would be an empty one, made only to measure the page. */
export const windowMetrics = {
  frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};
