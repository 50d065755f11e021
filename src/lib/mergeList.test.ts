/*
 * Checks that a three-way merge keeps changes from both sides.
 */
import { mergeList } from "./mergeList";

/**
 * Each letter is one list item.
 */
const merge = (...lists: [before: string, mine: string, theirs: string]) =>
  mergeList(...(lists.map((list) => [...list]) as [string[], string[], string[]])).join("");

// In "abc", "cba", "acd" the order was changed here, so the union starts from "cba" and gives
// "cbad"; "b" was removed there, which leaves "cad".
test.each([
  ["an addition here", "abc", "abcd", "abc", "abcd"],
  ["an addition there", "abc", "abc", "abcd", "abcd"],
  ["additions on both sides", "abc", "abcd", "abce", "abced"],
  ["the same addition", "abc", "abcd", "abcd", "abcd"],
  ["what was taken out here and there", "abcd", "abd", "bcd", "bd"],
  ["an order chosen here", "abc", "cba", "acd", "cad"],
  ["an order chosen there", "abc", "abcd", "cba", "cbad"],
])("%s is kept", (_case, before, mine, theirs, expected) => {
  expect(merge(before, mine, theirs)).toBe(expected);
});
