/*
 * Filters shortcuts by a typed keyword, matching names as written and, for a keyword made only of
 * initial consonants, names reduced to theirs.
 */
import type { ShortcutCommand } from "./records";

const INITIALS = "ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ";
const FIRST_SYLLABLE = "가".charCodeAt(0);
/**
 * 21 vowels times 28 endings. "눈" lies 1544 after "가", and 1544 / 588 rounds down to 2, which is
 * "ㄴ".
 */
const SYLLABLES_PER_INITIAL = 588;

const isChoseongOnly = (keyword: string) => [...keyword].every((letter) => INITIALS.includes(letter));

const toChoseongString = (name: string) =>
  name.replace(
    /[가-힣]/g,
    (syllable) =>
      INITIALS[Math.floor((syllable.charCodeAt(0) - FIRST_SYLLABLE) / SYLLABLES_PER_INITIAL)] ?? syllable,
  );

/** By name, or by its initial consonants: "ㄴㅁ" finds "눈물". */
export function filterShortcutsByKeyword(items: ShortcutCommand[], keyword: string): ShortcutCommand[] {
  const text = keyword.trim();
  // A blank keyword gives back the same array, unfiltered.
  if (!text) return items;
  const isByInitials = isChoseongOnly(text);
  return items.filter(
    ({ name }) => name.includes(text) || (isByInitials && toChoseongString(name).includes(text)),
  );
}
