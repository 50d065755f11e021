import { closeOpenMarks } from "@/components/common/markdown/core/emphasisMarks";

const MORE = " … *더보기*";
const FENCE = /^ {0,3}(```|~~~)/gm;
/** Characters that continue an emoji. */
const EMOJI_PART = /^(?:[\uDC00-\uDFFF]|\u200D|\uFE0F|\u20E3|\uD83C[\uDFFB-\uDFFF])/;

function cut(text: string, maxLength: number) {
  let end = maxLength;
  while (end > 0 && (EMOJI_PART.test(text.slice(end, end + 2)) || text[end - 1] === "\u200D")) end -= 1;
  return text.slice(0, end);
}

/** Shortens a post without splitting emojis or markdown. */
export function shortenPost(text: string, maxLength: number) {
  if (!(maxLength > 0) || text.length <= maxLength) return text;
  const start = cut(text, maxLength);
  const fences = start.match(FENCE) ?? [];
  // Close an open code block first.
  if (fences.length % 2 === 1) return `${start.trimEnd()}\n${fences.at(-1)?.trim()}\n\n${MORE.trim()}`;
  return closeOpenMarks(start).trimEnd() + MORE;
}
