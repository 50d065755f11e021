/*
 * Checks the keyword filter on a short list, and the hook that searches a long hub list piece by
 * piece on timers. Fake timers let the second part look at the state between two pieces.
 */
import { act, renderHook } from "@testing-library/react";
import type { ShortcutCommand } from "./records";
import { filterShortcutsByKeyword, useChunkedHubMatches } from "./search";

const createList = (...names: string[]): ShortcutCommand[] =>
  names.map((name) => ({ _id: name, name, description: "" }));

const names = createList("가나다", "강남", "나가", "ㅋㅋ대박", "Abc");

// Consonants alone match the initials of syllables, as "ㄱㄴ" does for "강남", but not when mixed with
// a full syllable. Spaces around the keyword are dropped, and case matters.
test.each([
  ["ㄱㄴ", ["가나다", "강남"]],
  [" 나 ", ["가나다", "나가"]],
  ["가ㄴ", []],
  ["ㄱ ㄴ", []],
  ["ㅏ", []],
  ["ㅋㅋㄷ", ["ㅋㅋ대박"]],
  ["abc", []],
])("%p finds %p", (keyword, expected) => {
  expect(filterShortcutsByKeyword(names, keyword).map(({ name }) => name)).toEqual(expected);
});

test("returns the same list without a keyword", () => {
  // `toBe` asks for the same array, not an equal copy.
  expect(filterShortcutsByKeyword(names, "  ")).toBe(names);
});

test("searches the hub in chunks, and restarts for each query", () => {
  jest.useFakeTimers();
  // Only 0, 1000 and 2000 get "가", so the number of matches shows how far the search has come.
  const hub = createList(
    ...Array.from({ length: 2500 }, (_, index) => `${index % 1000 ? "나" : "가"}${index}`),
  );
  const { result, rerender } = renderHook(({ query }) => useChunkedHubMatches(hub, query), {
    initialProps: { query: "가" },
  });
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  const getState = () => [result.current.isSearching, result.current.matches.length];

  expect(getState()).toEqual([true, 0]);
  pass(32);
  expect(getState()).toEqual([true, 1]);
  pass(64);
  expect(getState()).toEqual([false, 3]);

  rerender({ query: "나" });
  expect(getState()).toEqual([true, 0]);
  pass(32);
  // Changes the query in mid-search: no match for "나" may remain in the result.
  rerender({ query: "가2" });
  pass(1000);
  expect(result.current.matches.map(({ name }) => name)).toEqual(["가2000"]);
  rerender({ query: "" });
  expect(getState()).toEqual([false, 0]);
  jest.useRealTimers();
});
