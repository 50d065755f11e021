type Run = {
  sign: string;
  /** Where its signs that are still to be paired begin, and how many there are. */
  start: number;
  left: number;
  /** Signs it was written with. */
  length: number;
  canOpen: boolean;
  canClose: boolean;
};

/** An emphasised run, by where it starts: the length of its mark, and where it ends. */
export type Spans = Map<number, { markLength: number; end: number }>;

const RUN = /\*+|_+|~+/g;
const HANGUL = /[\u1100-\u11ff\u3130-\u318f\uac00-\ud7a3]/;
const SIGN = /(?!~)[\p{P}\p{S}]/u;

const isSpace = (character: string) => !character.trim();

/** An emoji takes two units. */
const getBefore = (text: string, index: number) =>
  /[\udc00-\udfff]/.test(text.charAt(index - 1)) ? text.slice(index - 2, index) : text.charAt(index - 1);
const getAfter = (text: string, index: number) => String.fromCodePoint(text.codePointAt(index) ?? 32);

function readRun(text: string, mark: string, start: number): Run {
  const sign = mark.charAt(0);
  const before = getBefore(text, start);
  const after = getAfter(text, start + mark.length);
  const [isSignBefore, isSignAfter] = [SIGN.test(before), SIGN.test(after)];
  // Particles follow a quotation without a space: **"안녕"**이라고. The common rules see no emphasis there.
  const opensKorean = HANGUL.test(before) && isSignAfter;
  const closesKorean = HANGUL.test(after) && isSignBefore;
  const isLeft = !isSpace(after) && (!isSignAfter || isSpace(before) || isSignBefore);
  const isRight = !isSpace(before) && (!isSignBefore || isSpace(after) || isSignAfter);
  // Underscores within a word are letters.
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

/** Finds what belongs together among the marks of emphasis, once for a whole text. `open` lacks its end. */
export function pairMarks(text: string): { spans: Spans; open: Run[] } {
  const spans: Spans = new Map();
  const open: Run[] = [];
  /** For each kind of closer: before this place, nothing fits it. Without it a hostile text takes for ever. */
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
    // Only a double tilde strikes through.
    if (mark.startsWith("~") && mark.length !== 2) continue;
    const run = readRun(text, mark, index);
    if (run.canClose) close(run);
    if (run.canOpen && run.left > 0) open.push(run);
  }
  return { spans, open };
}
