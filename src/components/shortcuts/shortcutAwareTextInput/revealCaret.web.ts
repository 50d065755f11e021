const PADDING = 12;

function findPlace(root: Node, offset: number): Range {
  const range = document.createRange();
  const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  let rest = offset;
  for (let node = walker.nextNode() as Text | null; node; node = walker.nextNode() as Text | null) {
    range.setStart(node, Math.min(rest, node.length));
    // The start of the next text tells the line better than the end of this one.
    if (rest < node.length) break;
    rest -= node.length;
  }
  range.collapse(true);
  return range;
}

/** The browser looks for the caret before the field has grown with its text; `text` shows the same lines. */
export function revealCaret(text: unknown, caret: number) {
  const element = text as HTMLElement | null;
  const scroller = element?.closest<HTMLElement>("[data-scroller]");
  if (!element || !scroller?.contains(document.activeElement)) return;
  const line = findPlace(element, caret).getBoundingClientRect();
  const view = scroller.getBoundingClientRect();
  if (line.height === 0) return;
  const above = line.top - PADDING - view.top;
  const below = line.bottom + PADDING - view.bottom;
  if (above < 0) scroller.scrollTop += above;
  else if (below > 0) scroller.scrollTop += below;
}
