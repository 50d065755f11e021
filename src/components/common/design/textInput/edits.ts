function countSame(a: string, b: string, getIndex: (text: string, step: number) => number, most: number) {
  let count = 0;
  while (count < most && a[getIndex(a, count)] === b[getIndex(b, count)]) count += 1;
  return count;
}

/** Moves a caret offset when the text around it is replaced. */
export function moveOffset(previous: string, next: string, offset: number): number {
  const most = Math.min(previous.length, next.length);
  const before = countSame(previous, next, (_text, step) => step, most);
  const after = countSame(previous, next, (text, step) => text.length - 1 - step, most - before);
  if (offset >= previous.length - after) return next.length - (previous.length - offset);
  return Math.min(offset, next.length - after);
}

type Edit = {
  previous: string;
  text: string;
  /** The caret after the edit. */
  caret: number;
  maxLength?: number;
};

const isHalfCharacter = (text: string, end: number) => /[\uD800-\uDBFF]/.test(text.charAt(end - 1));

/** Truncates the inserted text, never the text that was there before. */
export function limitEdit({ previous, text, caret, maxLength = Number.POSITIVE_INFINITY }: Edit) {
  // A longer text set by the caller stays, but can't grow.
  const excess = text.length - Math.max(maxLength, previous.length);
  if (excess <= 0) return { text, caret };
  const end = Math.max(0, caret - excess);
  const cut = isHalfCharacter(text, end) ? end - 1 : end;
  return { text: text.slice(0, cut) + text.slice(caret), caret: cut };
}
