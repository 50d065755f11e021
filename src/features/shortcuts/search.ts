/*
 * Matches shortcuts against a typed keyword, and does so for a long hub list without blocking the
 * input. The filter is synchronous and keeps the order of its list; the hook feeds it one slice
 * after another and adds each result to its state. A new hub or query replaces that state and
 * cancels the slice still waiting.
 */
import { useEffect, useState } from "react";
import type { ShortcutCommand } from "./records";

const INITIALS = "ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ";
const FIRST_SYLLABLE = "가".charCodeAt(0);
const SYLLABLES_PER_INITIAL = 588;

const isChoseongOnly = (keyword: string) => [...keyword].every((letter) => INITIALS.includes(letter));

/**
 * "눈" lies 1544 code points after "가", and 1544 / 588 rounds down to 2, the index of "ㄴ".
 * Characters other than Hangul syllables stay as they are.
 */
const toChoseongString = (name: string) =>
  name.replace(
    /[가-힣]/g,
    (syllable) =>
      INITIALS[Math.floor((syllable.charCodeAt(0) - FIRST_SYLLABLE) / SYLLABLES_PER_INITIAL)] ?? syllable,
  );

/** By name, or by its initial consonants: "ㄴㅁ" finds "눈물". */
export function filterShortcutsByKeyword(items: ShortcutCommand[], keyword: string): ShortcutCommand[] {
  const text = keyword.trim();
  if (!text) return items;
  // A mixed keyword such as "눈ㅁ" is only compared literally.
  const isByInitials = isChoseongOnly(text);
  return items.filter(
    ({ name }) => name.includes(text) || (isByInitials && toChoseongString(name).includes(text)),
  );
}

const CHUNK_LENGTH = 1000;
const PAUSE_MS = 32;

const begin = (hub: ShortcutCommand[], query: string) => ({
  hub,
  query,
  isSearching: query.trim() !== "" && hub.length > 0,
  matches: [] as ShortcutCommand[],
});

/** Searches the hub in chunks, which keeps typing responsive. `hub` must be a stable reference. */
export function useChunkedHubMatches(hub: ShortcutCommand[], query: string) {
  const [search, setSearch] = useState(() => begin(hub, query));
  // Setting state while rendering makes React render again before the old matches can show. An
  // array built anew in each render would repeat this without end.
  if (search.hub !== hub || search.query !== query) setSearch(begin(hub, query));

  useEffect(() => {
    const keyword = query.trim();
    if (!keyword || !hub.length) return;
    let timer: ReturnType<typeof setTimeout>;
    const searchFrom = (start: number) => {
      timer = setTimeout(() => {
        const end = start + CHUNK_LENGTH;
        const found = filterShortcutsByKeyword(hub.slice(start, end), keyword);
        const isSearching = end < hub.length;
        if (found.length || !isSearching) {
          setSearch((current) => ({
            ...current,
            isSearching,
            matches: found.length ? [...current.matches, ...found] : current.matches,
          }));
        }
        if (isSearching) searchFrom(end);
      }, PAUSE_MS);
    };
    searchFrom(0);
    return () => clearTimeout(timer);
  }, [hub, query]);

  return { isSearching: search.isSearching, matches: search.matches };
}
