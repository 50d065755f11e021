import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import type { MessagePage } from "@/features/chatEngine/messages/addMissedMessages";
import type { EngineMessage } from "@/features/chatEngine/records";
import { createCursorPaginationQuery } from "@/services/query/createCursorPaginationQuery";
import { useCatchUp } from "./useCatchUp";

const SIZE = 3;
const said = Array.from({ length: 30 }, (_message, index): EngineMessage => {
  const _id = String(30 - index);
  return { _id, role: "user", content: _id };
});

/** Another device has written two messages when the room is entered. */
test.each([
  ["that is lost before the first messages have come", true],
  ["that stands only after the first messages have come", false],
])("a line %s costs no page more than what was missed", async (_name, isLost) => {
  let newest = 2;
  const loadPage = jest.fn(async ({ cursor }: { cursor?: string }): Promise<MessagePage<EngineMessage>> => {
    const start = cursor ? Number(cursor) : newest;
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
  if (isLost) act(() => result.current.lose());
  await client.fetchInfiniteQuery(messages);
  newest = 0;
  loadPage.mockClear();
  await act(() => result.current.catchUp());
  expect(result.current.isUpToDate).toBe(true);
  expect(loadPage).toHaveBeenCalledTimes(1);
  const pages = client.getQueryData(messages.queryKey)?.pages ?? [];
  expect(pages.flatMap((page) => page.messages.map(({ _id }) => _id))).toEqual([
    "30",
    "29",
    "28",
    "27",
    "26",
  ]);
});
