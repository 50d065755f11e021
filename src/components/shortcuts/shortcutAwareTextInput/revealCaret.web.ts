const PADDING = 12;

function createRangeAt(root: Node, offset: number): Range {
  const range = document.createRange();
  const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  let remaining = offset;
  for (let node = walker.nextNode() as Text | null; node; node = walker.nextNode() as Text | null) {
    range.setStart(node, Math.min(remaining, node.length));
    // At a line break, only the next node's start has the right position.
    if (remaining < node.length) break;
    remaining -= node.length;
  }
  range.collapse(true);
  return range;
}

/** Scrolls to the caret again: browsers do so before the field has grown. */
export function revealCaret(text: unknown, caret: number) {
  const element = text as HTMLElement | null;
  const scroller = element?.closest<HTMLElement>("[data-scroller]");
  if (!element || !scroller?.contains(document.activeElement)) return;
  const line = createRangeAt(element, caret).getBoundingClientRect();
  const view = scroller.getBoundingClientRect();
  if (line.height === 0) return;
  const above = line.top - PADDING - view.top;
  const below = line.bottom + PADDING - view.bottom;
  if (above < 0) scroller.scrollTop += above;
  else if (below > 0) scroller.scrollTop += below;
}
