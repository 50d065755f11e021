import { isLinkTarget } from "./links";

type Piece = { text: string; isLink: boolean };

/** Underscores within a word are letters, as in an address. */
const CLOSERS = { "**": /\*\*/g, "*": /\*/g, __: /__(?![\p{L}\p{N}])/gu, _: /_(?![\p{L}\p{N}])/gu };
type Mark = keyof typeof CLOSERS;

const OPENER = /\*\*?|(?<![\p{L}\p{N}])__?/gu;

/** Cuts out links and pictures, with the space around them. */
function cutAtLinks(run: string): Piece[] {
  const pieces: Piece[] = [];
  let done = 0;
  let from = 0;
  for (;;) {
    const start = run.indexOf("[", from);
    const middle = start < 0 ? -1 : run.indexOf("](", start + 1);
    const end = middle < 0 ? -1 : run.indexOf(")", middle + 2);
    if (end < 0) break;
    from = end + 1;
    if (!isLinkTarget(run.slice(middle + 2, end))) continue;
    const before = run.slice(done, start).trimEnd();
    const sign = before.endsWith("!") ? "!" : "";
    pieces.push({ text: sign ? before.slice(0, -1) : before, isLink: false });
    pieces.push({ text: sign + run.slice(start, from), isLink: true });
    done = from;
  }
  pieces.push({ text: run.slice(done), isLink: false });
  return pieces;
}

function moveMarks(line: string): string {
  if (!line.includes("](")) return line;
  const missing = new Set<Mark>();
  /** Where the mark's run ends, which holds at least one character. */
  const findEnd = (mark: Mark, start: number): number => {
    if (missing.has(mark)) return -1;
    const closer = CLOSERS[mark];
    closer.lastIndex = start + mark.length + 1;
    const end = closer.exec(line)?.index ?? -1;
    if (end < 0) missing.add(mark);
    return end;
  };

  let moved = "";
  let done = 0;
  OPENER.lastIndex = 0;
  for (let found = OPENER.exec(line); found; found = OPENER.exec(line)) {
    const [sign] = found;
    const marks = sign.length === 2 ? [sign, sign.charAt(0)] : [sign];
    const mark = (marks as Mark[]).find((each) => findEnd(each, found.index) >= 0);
    if (!mark) continue;
    const end = findEnd(mark, found.index);
    const pieces = cutAtLinks(line.slice(found.index + mark.length, end));
    if (pieces.length > 1) {
      const rewritten = pieces.map(({ text, isLink }) =>
        isLink || !text.trim() ? text.trim() : mark + text.trim() + mark,
      );
      moved += line.slice(done, found.index) + rewritten.join("");
      done = end + mark.length;
    }
    OPENER.lastIndex = end + mark.length;
  }
  return moved + line.slice(done);
}

/** Moves the marks of an emphasised run off the links and pictures in it, which the lexer would not see there. */
export const fixNestedEmphasis = (text: string) =>
  text.includes("](") ? text.split("\n").map(moveMarks).join("\n") : text;
