import { closeOpenMarks } from "@/components/common/markdown/core/emphasisMarks";

const MORE = " … *더보기*";
const FENCE = /^ {0,3}(```|~~~)/gm;
/** The later half of an emoji, or what belongs to the sign before it. */
const CONTINUATION = /^(?:[\uDC00-\uDFFF]|\u200D|\uFE0F|\u20E3|\uD83C[\uDFFB-\uDFFF])/;

function cut(text: string, most: number) {
  let end = most;
  while (end > 0 && (CONTINUATION.test(text.slice(end, end + 2)) || text[end - 1] === "\u200D")) end -= 1;
  return text.slice(0, end);
}

/** A post's beginning, with a way on. Neither signs nor marks are torn apart. */
export function shortenPost(text: string, most: number) {
  if (!(most > 0) || text.length <= most) return text;
  const start = cut(text, most);
  const fences = start.match(FENCE) ?? [];
  // What follows inside of open code would be code.
  if (fences.length % 2 === 1) return `${start.trimEnd()}\n${fences.at(-1)?.trim()}\n\n${MORE.trim()}`;
  return closeOpenMarks(start).trimEnd() + MORE;
}
