const FIRST = 0xac00;
const LAST = 0xd7a3;
const ENDS = 28;
const INITIAL = 21 * ENDS;
const L = 8;

/** What a vowel becomes before "어", by their places in a syllable: 지 and 져, 보 and 봐, 주 and 줘, 크 and 커. */
const JOINED: Record<number, number> = { 8: 9, 11: 10, 13: 14, 18: 4, 20: 6 };
/** 하 becomes 해. */
const HA = 18 * INITIAL;

/** Stands for whatever consonant ends the last syllable, or none. */
const ANY = "-";

/** 진 becomes 지-. */
export function withAnyEnd(word: string): string {
  const last = word.charCodeAt(word.length - 1);
  if (last < FIRST || last > LAST) return word;
  return word.slice(0, -1) + String.fromCharCode(last - ((last - FIRST) % ENDS)) + ANY;
}

/** All that a verb may look like in a sentence, from its stem: 만지 finds 만진다, 만져요 and 만졌어. */
export function getForms(stem: string): string[] {
  const start = stem.slice(0, -1);
  const last = stem.charCodeAt(stem.length - 1) - FIRST;
  if (last < 0 || last > LAST - FIRST || last % ENDS) return [stem];
  const vowel = (last % INITIAL) / ENDS;
  const joined = last === HA ? 1 : JOINED[vowel];
  const forms = [stem];
  if (joined !== undefined) forms.push(start + String.fromCharCode(FIRST + last + (joined - vowel) * ENDS));
  // 찌르 becomes 찔러.
  if (stem.endsWith("르") && start) {
    const before = start.slice(0, -1) + String.fromCharCode(start.charCodeAt(start.length - 1) + L);
    forms.push(`${before}러`, `${before}라`);
  }
  return forms.map(withAnyEnd);
}
