type Run = {
  sign: string;
  /** Position of the first unmatched character. */
  start: number;
  left: number;
  /** Length of the original mark. */
  length: number;
  canOpen: boolean;
  canClose: boolean;
};

/** Emphasised spans by their start. */
export type Spans = Map<number, { markLength: number; end: number }>;

const RUN = /\*+|_+|~+/g;
const HANGUL = /[\u1100-\u11ff\u3130-\u318f\uac00-\ud7a3]/;
const SIGN = /(?!~)[\p{P}\p{S}]/u;

const isSpace = (character: string) => !character.trim();

/** An emoji has two UTF-16 units. */
const getBefore = (text: string, index: number) =>
  /[\udc00-\udfff]/.test(text.charAt(index - 1)) ? text.slice(index - 2, index) : text.charAt(index - 1);
const getAfter = (text: string, index: number) => String.fromCodePoint(text.codePointAt(index) ?? 32);

function readRun(text: string, mark: string, start: number): Run {
  const sign = mark.charAt(0);
  const before = getBefore(text, start);
  const after = getAfter(text, start + mark.length);
  const [isSignBefore, isSignAfter] = [SIGN.test(before), SIGN.test(after)];
  // CommonMark sees no emphasis in **"안녕"**이라고, where a particle follows the quote.
  const opensKorean = HANGUL.test(before) && isSignAfter;
  const closesKorean = HANGUL.test(after) && isSignBefore;
  const isLeft = !isSpace(after) && (!isSignAfter || isSpace(before) || isSignBefore);
  const isRight = !isSpace(before) && (!isSignBefore || isSpace(after) || isSignAfter);
  // Underscores within a word are no emphasis.
  const opens = isLeft && (sign !== "_" || !isRight || isSignBefore);
  const closes = isRight && (sign !== "_" || !isLeft || isSignAfter);
  const common = { sign, start, left: mark.length, length: mark.length };
  return { ...common, canOpen: opens || opensKorean, canClose: closes || closesKorean };
}

function fits(opener: Run, closer: Run): boolean {
  if (opener.sign !== closer.sign) return false;
  if (opener.sign === "~") return true;
  const isAmbiguous = opener.canClose || closer.canOpen;
  return !isAmbiguous || (opener.length + closer.length) % 3 !== 0 || opener.length % 3 === 0;
}

/** Matches the emphasis marks of a text in one pass. `open` has no closing mark yet. */
export function pairMarks(text: string): { spans: Spans; open: Run[] } {
  const spans: Spans = new Map();
  const open: Run[] = [];
  /** For each closing mark, the position below which nothing matches. Keeps the running time linear. */
  const searched = new Map<string, number>();

  const close = (closer: Run) => {
    const kind = `${closer.sign}${closer.canOpen}${closer.length % 3}`;
    while (closer.left > 0) {
      const floor = searched.get(kind) ?? -1;
      let index = open.length - 1;
      while (index >= 0 && (open[index] as Run).start > floor && !fits(open[index] as Run, closer)) index--;
      const opener = open[index];
      if (!opener || opener.start <= floor) {
        searched.set(kind, closer.start - 1);
        return;
      }
      const markLength = Math.min(opener.left, closer.left, 2);
      opener.left -= markLength;
      closer.left -= markLength;
      closer.start += markLength;
      spans.set(opener.start + opener.left, { markLength, end: closer.start });
      open.length = opener.left > 0 ? index + 1 : index;
    }
  };

  for (const { 0: mark, index } of text.matchAll(RUN)) {
    // Single tildes don't strike through.
    if (mark.startsWith("~") && mark.length !== 2) continue;
    const run = readRun(text, mark, index);
    if (run.canClose) close(run);
    if (run.canOpen && run.left > 0) open.push(run);
  }
  return { spans, open };
}

/** Marks inside escapes, code and addresses don't count. */
const LITERAL = /\\.|`[^`]*`|\]\([^()\s]*\)/g;
const TAG = /<(\/?)(u|mark)>/g;
const TILDES = /~+/g;

type OpenMark = { mark: string; index: number };

/** Opening marks without a closing one, the innermost last. */
function findOpenMarks(text: string): OpenMark[] {
  if (!/[*_~`<[]/.test(text)) return [];
  const plain = text.replace(LITERAL, (literal) => "a".repeat(literal.length));
  const code = plain.lastIndexOf("`");
  const codeEnd = code < 0 ? -1 : `${plain}\n`.indexOf("\n", code);
  const open: OpenMark[] = pairMarks(plain)
    .open.map(({ sign, start, left }) => ({ mark: sign.repeat(left), index: start }))
    .filter(({ index }) => index < code || index > codeEnd);
  if (code >= 0) open.push({ mark: "`", index: code });
  let tag: OpenMark | undefined;
  for (const { 0: mark, 1: slash, 2: name, index } of plain.matchAll(TAG)) {
    if (!slash) tag ??= { mark, index };
    else if (tag?.mark === `<${name}>`) tag = undefined;
  }
  if (tag) open.push(tag);
  const tildes = [...plain.matchAll(TILDES)].filter(({ 0: mark }) => mark.length !== 2);
  if (tildes.length === 1 && tildes[0]) open.push({ mark: "~", index: tildes[0].index });
  const bracket = plain.lastIndexOf("[");
  if (bracket > plain.lastIndexOf("]")) open.push({ mark: "[", index: bracket });
  return open.sort((a, b) => a.index - b.index);
}

/** Maximum number of lines that an open mark keeps together. */
const MAX_LINES = 8;

/** Splits a paragraph into lines that can be parsed separately. Lines with open marks stay together. */
export function splitLines(text: string): string[] {
  const pieces: string[] = [];
  let start = 0;
  let lineCount = 0;
  for (let end = text.indexOf("\n") + 1; end > 0; end = text.indexOf("\n", end) + 1) {
    lineCount++;
    const lines = text.slice(start, end);
    // A hard line break needs a following line.
    if (lineCount < MAX_LINES && (lines.endsWith("\\\n") || findOpenMarks(lines).length > 0)) continue;
    pieces.push(lines);
    start = end;
    lineCount = 0;
  }
  if (start < text.length) pieces.push(text.slice(start));
  return pieces;
}

const FENCE = /^ {0,3}(?:```|~~~)/gm;
/** A line that can still become a list item, heading, quote, break or code fence. */
const BLOCK_MARK = /^[ \t]*(?:[-+*=—_]{1,2}|\d{1,3}[.)]?|#{1,6}|[>|]|`{1,2}|~{1,2})[ \t]*$/;
const UNFINISHED_PICTURE = /!\[[^\]]*(?:\](?:\([^)]*)?)?$/;
const UNFINISHED_LINK = /\[([^\]]*)\]\([^)]*$/;
const UNFINISHED_TAG = /<\/?[a-z]{0,4}$/;
const TABLE_ROW = /^[ \t]*\|/;
/** The beginning of a table's second line. */
const TABLE_RULE = /^[ \t]*(?:\|[-:| \t]*)?$/;

const count = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;

/** Text after two single tildes is literal. */
const isLiteral = (paragraph: string) =>
  /~[^~]*~/.test(paragraph.replace(/~~[^~]+~~/g, "").replace(/~~[^~]*~?$/, ""));

/** Hides a table's first line until the second arrives, which is then completed. */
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

/** Completes or removes an incomplete mark at the text's end. */
function closeRun(text: string): string {
  const words = text.replace(/(?:[*_]+|(?<=^|\s)~{1,2})$/, "");
  const lineStart = words.lastIndexOf("\n") + 1;
  // A lone mark in the middle of a line is usually a plain character.
  const holds = ({ index, mark }: OpenMark) =>
    index >= lineStart || (mark !== "`" && (index === 0 || words[index - 1] === "\n"));
  const open = findOpenMarks(words).filter((each) => /^[*_`<]|^~~/.test(each.mark) && holds(each));
  if (open.length === 0) return words;
  const closers = open.reverse().map(({ mark }) => mark.replace("<", "</"));
  const isStruck = closers.includes("~~");
  return (isStruck ? words.replace(/~$/, "") : words).trimEnd() + closers.join("");
}

/** Completes the markdown of a streaming text, so that marks and addresses don't flicker. */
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
    .slice(1 - MAX_LINES)
    .map((each) => `${each}\n`)
    .join("");
  return text.slice(0, text.length - line.length - near.length) + closeRun(near + whole);
}
