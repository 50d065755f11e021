function countSame(a: string, b: string, getIndex: (text: string, step: number) => number, most: number) {
  let count = 0;
  while (count < most && a[getIndex(a, count)] === b[getIndex(b, count)]) count += 1;
  return count;
}

/** Where a caret belongs when somebody else than its owner changes the text around it. */
export function moveOffset(previous: string, next: string, offset: number): number {
  const most = Math.min(previous.length, next.length);
  const before = countSame(previous, next, (_text, step) => step, most);
  const after = countSame(previous, next, (text, step) => text.length - 1 - step, most - before);
  if (offset >= previous.length - after) return next.length - (previous.length - offset);
  return Math.min(offset, next.length - after);
}

type Edit = {
  /** The text before the edit. */
  previous: string;
  text: string;
  /** Where the caret stands after the edit: right behind what was put in. */
  caret: number;
  maxLength?: number;
};

const isHalfCharacter = (text: string, end: number) => /[\uD800-\uDBFF]/.test(text.charAt(end - 1));

/** What of an edit fits. The end of what was put in is cut, never what stood there before. */
export function limitEdit({ previous, text, caret, maxLength = Number.POSITIVE_INFINITY }: Edit) {
  // A text that came longer from outside may stay, but not grow.
  const excess = text.length - Math.max(maxLength, previous.length);
  if (excess <= 0) return { text, caret };
  const end = Math.max(0, caret - excess);
  const cut = isHalfCharacter(text, end) ? end - 1 : end;
  return { text: text.slice(0, cut) + text.slice(caret), caret: cut };
}
