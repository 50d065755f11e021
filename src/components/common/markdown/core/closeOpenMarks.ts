import { findOpenMarks, type OpenMark } from "./findOpenMarks";
import { MOST_LINES } from "./splitLines";

const FENCE = /^ {0,3}(?:```|~~~)/gm;
/** May still become the head of a list, a title, a quotation, a break or a fence. */
const BLOCK_MARK = /^[ \t]*(?:[-+*=—_]{1,2}|\d{1,3}[.)]?|#{1,6}|[>|]|`{1,2}|~{1,2})[ \t]*$/;
const UNFINISHED_PICTURE = /!\[[^\]]*(?:\](?:\([^)]*)?)?$/;
const UNFINISHED_LINK = /\[([^\]]*)\]\([^)]*$/;
const UNFINISHED_TAG = /<\/?[a-z]{0,4}$/;
const TABLE_ROW = /^[ \t]*\|/;
/** The second line of a table, as far as it has come. */
const TABLE_RULE = /^[ \t]*(?:\|[-:| \t]*)?$/;

const count = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;

/** From a pair of single tildes on, a paragraph stands as typed. */
const isLiteral = (paragraph: string) =>
  /~[^~]*~/.test(paragraph.replace(/~~[^~]+~~/g, "").replace(/~~[^~]*~?$/, ""));

/** A table's first line is text until its second is there: it waits, and the second is completed. */
function settleTable(before: string[], line: string): string | undefined {
  const head = before.at(-1) ?? "";
  const isFirstRow = (index: number) => !TABLE_ROW.test(before.at(index) ?? "");
  if (TABLE_ROW.test(line) && isFirstRow(-1)) return "";
  if (!TABLE_RULE.test(line) || !TABLE_ROW.test(head) || !isFirstRow(-2)) return undefined;
  return `|${"--|".repeat(
    head
      .trim()
      .replace(/^\||\|$/g, "")
      .split("|").length,
  )}`;
}

/** The end of a mark, or its beginning, of which a part is missing or all. */
function closeRun(text: string): string {
  const words = text.replace(/(?:[*_]+|(?<=^|\s)~{1,2})$/, "");
  const lineStart = words.lastIndexOf("\n") + 1;
  // A run over several lines begins where its line does; elsewhere a lone mark is only a sign.
  const holds = ({ index, mark }: OpenMark) =>
    index >= lineStart || (mark !== "`" && (index === 0 || words[index - 1] === "\n"));
  const open = findOpenMarks(words).filter((each) => /^[*_`<]|^~~/.test(each.mark) && holds(each));
  if (open.length === 0) return words;
  const closers = open.reverse().map(({ mark }) => mark.replace("<", "</"));
  const isStruck = closers.includes("~~");
  return (isStruck ? words.replace(/~$/, "") : words).trimEnd() + closers.join("");
}

/**
 * A text whose end is still to come, as it is going to look: emphasis holds while its words arrive, and neither
 * marks nor addresses flash by.
 */
export function closeOpenMarks(text: string): string {
  if (count(text, FENCE) % 2 === 1) return text;
  const paragraphStart = text.lastIndexOf("\n\n") + 1;
  if (isLiteral(text.slice(paragraphStart))) return text;

  const lines = text.slice(paragraphStart).split("\n");
  const line = lines.pop() ?? "";
  const done = text.slice(0, text.length - line.length);
  const table = settleTable(lines, line);
  if (table !== undefined) return done + table;
  if (BLOCK_MARK.test(line)) return done;

  const whole = line
    .replace(UNFINISHED_PICTURE, "")
    .replace(UNFINISHED_LINK, "$1")
    .replace(UNFINISHED_TAG, "");
  const near = lines
    .slice(1 - MOST_LINES)
    .map((each) => `${each}\n`)
    .join("");
  return text.slice(0, text.length - line.length - near.length) + closeRun(near + whole);
}
