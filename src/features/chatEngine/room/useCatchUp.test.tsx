/*
 * Runs the catch-up hook against a small paged server and a real query client, and counts the
 * pages it asks for. Each test fills the cache with `read`, moves the server's newest message,
 * clears the call count and then catches up, so that only requests made by catching up are
 * counted.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import type { MessagePage } from "@/features/chatEngine/messages/addMissedMessages";
import type { EngineMessage } from "@/features/chatEngine/records";
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { useCatchUp } from "./useCatchUp";

const SIZE = 3;
const said = Array.from({ length: 30 }, (_message, index): EngineMessage => {
  // Newest first: index 0 has id "30", index 29 has id "1".
  const _id = String(30 - index);
  return { _id, role: "user", content: _id };
});

/** A room whose newest messages stand at `newest` when it is opened. */
function openRoom(newest: number) {
  // An object, so that a test can move `newest` later and the next request without a cursor starts
  // there.
  const server = { newest };
  const loadPage = jest.fn(async ({ cursor }: { cursor?: string }): Promise<MessagePage<EngineMessage>> => {
    // A cursor is an index into `said`, not a message id: from 2 a page holds "28", "27" and "26",
    // and the next cursor is "5".
    const start = cursor ? Number(cursor) : server.newest;
    return { messages: said.slice(start, start + SIZE), nextCursor: String(start + SIZE) };
  });
  const messages = createCursorPaginationQuery(loadPage, SIZE, "messages")({});
  const client = new QueryClient();
  const { result } = renderHook(
    () =>
      useCatchUp<EngineMessage>({
        messages,
        list: { refreshOthers: () => {} },
        settle: async () => {},
        onCaughtUp: () => {},
      }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      ),
    },
  );
  return {
    server,
    loadPage,
    result,
    async read(age = 0) {
      const list = await client.fetchInfiniteQuery(messages);
      // Backdates the list by `age` milliseconds, since the hook trusts only a list read less than
      // three seconds ago.
      client.setQueryData(messages.queryKey, list, { updatedAt: Date.now() - age });
    },
    getShown: () =>
      client.getQueryData(messages.queryKey)?.pages.flatMap((page) => page.messages.map(({ _id }) => _id)),
  };
}

/** Another device has written two messages when the room is entered. */
test.each([
  ["that is lost before the first messages have come", true],
  ["that stands only after the first messages have come", false],
])("a line %s costs no page more than what was missed", async (_name, isLost) => {
  const { server, loadPage, result, read, getShown } = openRoom(2);
  // At this point the cache is still empty, so the ids known to the hook have to be taken again
  // after the read.
  if (isLost) act(() => result.current.lose());
  await read();
  server.newest = 0;
  loadPage.mockClear();
  await act(() => result.current.catchUp());
  expect(result.current.isUpToDate).toBe(true);
  // One page, "30" to "28", reaches the "28" that the list already holds, so no second one is
  // needed.
  expect(loadPage).toHaveBeenCalledTimes(1);
  expect(getShown()).toEqual(["30", "29", "28", "27", "26"]);
});

test.each([
  ["has all is not read again", 0, 0, 0],
  ["holds a message that is gone meanwhile is read again", 1, 0, 1],
  ["was read long before is read again", 0, 60_000, 1],
])("a list that %s when the room is entered", async (_name, gone, age, requests) => {
  const { server, loadPage, result, read, getShown } = openRoom(0);
  await read(age);
  server.newest = gone;
  loadPage.mockClear();
  // With `gone` at 1 the room names "29" while the list still begins with "30", and this mismatch
  // forces a read.
  await act(() => result.current.catchUp(said[gone]?._id));
  expect(result.current.isUpToDate).toBe(true);
  expect(loadPage).toHaveBeenCalledTimes(requests);
  expect(getShown()?.[0]).toBe(said[gone]?._id);
});
