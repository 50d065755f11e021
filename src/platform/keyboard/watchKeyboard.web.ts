import type { KeyboardState } from "./watchKeyboard";

/** What takes less of the page is one of the browser's bars. */
const SMALLEST_KEYBOARD = 120;

const isTyping = () => document.activeElement?.matches("input, textarea, [contenteditable]") ?? false;

/**
 * Some browsers lay the keyboard over the page, others shrink the page: then it is visible but covers nothing.
 */
export function watchKeyboard(onChange: (keyboard: KeyboardState) => void): () => void {
  const view = window.visualViewport;
  if (!view) return () => {};
  let last: KeyboardState = { isVisible: false, height: 0 };
  let tallest = { width: view.width, height: view.height };

  const read = (): KeyboardState => {
    const pageHeight = document.documentElement.clientHeight;
    // Zoomed in, one sees a part of the page for another reason.
    const height = view.scale > 1.01 ? 0 : Math.max(0, pageHeight - view.height);
    if (view.width !== tallest.width || view.height > tallest.height) {
      tallest = { width: view.width, height: view.height };
    }
    const hasShrunk = isTyping() && tallest.height - view.height * view.scale >= SMALLEST_KEYBOARD;
    return { isVisible: height >= SMALLEST_KEYBOARD || hasShrunk, height };
  };
  const update = () => {
    const next = read();
    if (next.isVisible === last.isVisible && next.height === last.height) return;
    last = next;
    onChange(next);
  };
  update();
  view.addEventListener("resize", update);
  return () => view.removeEventListener("resize", update);
}
