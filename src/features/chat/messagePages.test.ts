/*
 * Checks how a refetched first page is merged into cached pages; each table row gives the pages
 * before, the fetched page and the pages expected after.
 */
import { mergeNewestPage } from "./messagePages";
import type { BaseMessage } from "./records";

/** Each letter is a message, the newest first. */
const read = (page: string): { messages: BaseMessage[] } => ({
  messages: page.split("").map((_id) => ({ _id, role: "user", content: _id })),
});

// In the third row the fetched page ends in "b", which is the first message of the second page, so
// only "a" is left to append and both old pages become one.
test.each([
  ["new messages come on top, and older pages stay", ["dc", "ba"], "fedc", ["fedc", "ba"]],
  ["deleted messages go", ["dcb", "a"], "fdb", ["fdb", "a"]],
  ["a page may end in the middle of another", ["dc", "ba"], "edcb", ["edcba"]],
  ["a list without a common message begins again", ["dc", "ba"], "zyx", ["zyx"]],
  ["an empty list is filled", [], "ba", ["ba"]],
])("%s", (_name, pages, page, joined) => {
  const list = { pages: pages.map(read), pageParams: pages.map(() => undefined) };
  // All cached messages count as known before the request, so those that the fetched page lacks
  // are dropped, like "c" in the second row.
  const before = list.pages.flatMap(({ messages }) => messages);
  const { pages: result, pageParams } = mergeNewestPage(list, read(page), before);
  expect(result.map(({ messages }) => messages.map(({ _id }) => _id).join(""))).toEqual(joined);
  expect(pageParams).toHaveLength(joined.length);
});

test("messages that arrive during the request are kept, with their list keys", () => {
  const [c, b] = read("cb").messages as [BaseMessage, BaseMessage];
  const list = { pages: [{ messages: [c, { ...b, streamingId: "row" }] }], pageParams: [undefined] };
  // `c` isn't listed here, so the merge takes it for a new arrival and keeps it on top.
  const before: BaseMessage[] = [{ ...b, streamingId: "row" }];
  expect(mergeNewestPage(list, read("b"), before).pages).toEqual([
    { messages: [c, { ...b, streamingId: "row" }] },
  ]);
});
