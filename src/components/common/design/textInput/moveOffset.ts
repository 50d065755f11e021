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
