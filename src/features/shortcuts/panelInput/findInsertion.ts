/** What an edit put in, and the caret behind it. The caret tells equal neighbours apart: a space beside a space. */
export function findInsertion(previousText: string, text: string, caret: number) {
  if (text.length <= previousText.length) return undefined;
  const countTail = () => {
    const most = previousText.length;
    let count = 0;
    while (count < most && previousText.at(-1 - count) === text.at(-1 - count)) count += 1;
    return count;
  };
  const isCaretBehind = previousText.endsWith(text.slice(caret));
  const tail = isCaretBehind ? text.length - caret : countTail();
  const most = previousText.length - tail;
  let head = 0;
  while (head < most && previousText[head] === text[head]) head += 1;
  const cursor = text.length - tail;
  return { inserted: text.slice(head, cursor), cursor };
}
