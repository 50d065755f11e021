const FIRST = 0xac00;
const ENDS = 28;
const INITIAL = 21 * ENDS;
const L = 8;

/** What a vowel becomes before "어", by their places in a syllable: 지 and 져, 보 and 봐, 주 and 줘, 크 and 커. */
const JOINED: Record<number, number> = { 8: 9, 11: 10, 13: 14, 18: 4, 20: 6 };
/** 하 becomes 해. */
const HA = 18 * INITIAL;

const withAnyEnd = (place: number) =>
  `${String.fromCharCode(FIRST + place)}-${String.fromCharCode(FIRST + place + ENDS - 1)}`;

function bend(stem: string): string {
  const start = stem.slice(0, -1);
  const last = stem.charCodeAt(stem.length - 1) - FIRST;
  if (last % ENDS) return stem;
  const vowel = (last % INITIAL) / ENDS;
  const joined = last === HA ? 1 : JOINED[vowel];
  const other = joined === undefined ? "" : withAnyEnd(last + (joined - vowel) * ENDS);
  const forms = `${start}[${withAnyEnd(last)}${other}]`;
  // 찌르 becomes 찔러.
  return stem.endsWith("르") && start
    ? `${forms}|${start.slice(0, -1)}${String.fromCharCode(start.charCodeAt(start.length - 1) + L)}[러-렇라-랗]`
    : forms;
}

/** All that verbs may look like in a sentence, as a pattern, from their stems: 만지 finds 만진다, 만져요 and 만졌어. */
export const forms = (stems: string) => `(?:${stems.split(" ").map(bend).join("|")})`;
