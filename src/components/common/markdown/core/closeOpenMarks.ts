const FENCE = /^ {0,3}(?:```|~~~)/gm;
const UNFINISHED_PICTURE = /!\[[^\]]*(?:\](?:\([^)]*)?)?$/;
const UNFINISHED_LINK = /\[([^\]]*)\]\([^)]*$/;

const count = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;

/** The emphasis marks that a line has opened and not closed, the innermost last. */
function findOpenMarks(line: string): string[] {
  const open: string[] = [];
  for (const { 0: mark, index } of line.matchAll(/\\.|`[^`]*`|\*+/g)) {
    if (!mark.startsWith("*")) continue;
    if (open.at(-1) === mark) open.pop();
    else if (/^\S/.test(line.slice(index + mark.length))) open.push(mark);
  }
  return open;
}

/**
 * A text whose end is still to come, as it is going to look: emphasis holds while its words arrive, and neither
 * marks nor addresses flash by.
 */
export function closeOpenMarks(text: string): string {
  const paragraph = text.slice(text.lastIndexOf("\n\n") + 1);
  // From a pair of tildes on, a paragraph stands as typed.
  const isLiteral = count(text, FENCE) % 2 === 1 || /~[^~]*~/.test(paragraph);
  const start = text.lastIndexOf("\n") + 1;
  const line = text.slice(start);
  if (isLiteral || count(line, /`/g) % 2 === 1) return text;

  const whole = line.replace(UNFINISHED_PICTURE, "").replace(UNFINISHED_LINK, "$1");
  const words = whole.replace(/\*+$/, "");
  const open = findOpenMarks(words);
  if (open.length === 0) return text.slice(0, start) + words;
  // Either the end of a closing mark is missing, or all of it.
  return text.slice(0, start) + words.trimEnd() + open.reverse().join("");
}
