/*
 * Checks cursor paging, edits of cached pages, the shape of factory keys and how the root client
 * fails offline. The list tests render the query and its edit functions in one hook under a fresh
 * client from `setUp`, with a fake server that records its requests in `asked`. The offline test
 * uses the shared root client instead.
 */
import { createQueryKeys } from "@lukemorales/query-key-factory";
import { onlineManager, QueryClient, QueryClientProvider, useInfiniteQuery } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { type CursorParams, createCursorPaginationQuery } from "./pagedQueries";
import { useInfiniteQueryClientMutation } from "./pageEdits";
import { rootQueryClient } from "./rootQueryClient";

const asked: CursorParams[] = [];
const fetchPage = async (params: { folderId: string } & CursorParams) => {
  asked.push(params);
  // The cursor is the first number of a page: none gives [0, 1] and the cursor "2", which gives
  // [2, 3] and null, the end.
  const start = Number(params.cursor ?? 0);
  return { items: [start, start + 1], nextCursor: start < 2 ? String(start + 2) : null };
};
const getList = createCursorPaginationQuery(fetchPage, 2, "getList");

function setUp() {
  // The record outlives a test, so it is emptied before the hook sends its first request.
  asked.length = 0;
  const client = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const list = getList({ folderId: "f" });
  const { result } = renderHook(
    () => ({ list: useInfiniteQuery(list), edit: useInfiniteQueryClientMutation() }),
    {
      wrapper,
    },
  );
  const getItems = () => result.current.list.data?.pages.map(({ items }) => items);
  return { client, list, result, getItems };
}

test("a paged list can be loaded, edited and reset to its first page", async () => {
  const { list, result, getItems } = setUp();
  await waitFor(() => expect(getItems()).toEqual([[0, 1]]));
  await act(() => result.current.list.fetchNextPage());
  await waitFor(() =>
    expect(getItems()).toEqual([
      [0, 1],
      [2, 3],
    ]),
  );
  expect(result.current.list.hasNextPage).toBe(false);
  // The first page's null cursor reaches the server function as undefined.
  expect(asked).toEqual([
    { folderId: "f", limit: 2, cursor: undefined },
    { folderId: "f", limit: 2, cursor: "2" },
  ]);

  // Each page is replaced by its own index, which shows that the edit runs once for each page, in
  // order.
  act(() =>
    result.current.edit.mutatePage<{ items: number[] }>(list, (page, index) => ({ ...page, items: [index] })),
  );
  await waitFor(() => expect(getItems()).toEqual([[0], [1]]));

  await act(() => result.current.edit.resetToFirstPage(list));
  await waitFor(() => expect(getItems()).toEqual([[0, 1]]));
  // The new first page brings the cursor "2" again, so there is more to load although the end had
  // been reached before.
  expect(result.current.list.hasNextPage).toBe(true);
});

test("editing a list that isn't cached has no effect", () => {
  const { client, result } = setUp();
  const edit = jest.fn();
  // The updater gets undefined for an unknown key and hands it back, and the client then creates
  // no entry.
  result.current.edit.mutatePage({ queryKey: ["nothing"] }, edit);
  expect(edit).not.toHaveBeenCalled();
  expect(client.getQueryData(["nothing"])).toBeUndefined();
});

test("a query key consists of scope, entry name and parts", () => {
  const keys = createQueryKeys("@thing", {
    getThing: (id: string) => ({ queryKey: [id], queryFn: async () => id }),
  });
  expect(keys.getThing("7").queryKey).toEqual(["@thing", "getThing", "7"]);
  expect(keys.getThing._def).toEqual(["@thing", "getThing"]);
});

test("offline, queries and mutations fail instead of being paused", async () => {
  // In the library's default network mode both calls would pause until the connection returns, and
  // the awaits below would hang.
  onlineManager.setOnline(false);
  const fail = () => Promise.reject(new Error("no connection"));
  await expect(rootQueryClient.fetchQuery({ queryKey: ["a"], queryFn: fail })).rejects.toThrow(
    "no connection",
  );
  const mutation = rootQueryClient.getMutationCache().build(rootQueryClient, { mutationFn: fail });
  await expect(mutation.execute(undefined)).rejects.toThrow("no connection");
  // The online state is shared by all clients in this process, so it has to be set back.
  onlineManager.setOnline(true);
});
