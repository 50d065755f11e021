/*
 * Checks that only a leading "#" directly followed by a word makes a tag search.
 */
import { parseSearchText } from "./queries";

test.each([
  ["북부 대공", "북부 대공", false],
  ["#힐링", "힐링", true],
  ["#", "#", false],
  ["# 힐링", "# 힐링", false],
  ["힐링 #2", "힐링 #2", false],
])("%p searches for %p", (text, searchQuery, isTagSearch) => {
  expect(parseSearchText(text)).toEqual({ searchQuery, isTagSearch });
});
