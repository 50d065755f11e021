/*
 * Runs the hook on small fake lists, one paged by cursor and one by page number. The first test
 * switches the server off and on to follow failures, retries and a wanted next page; the second
 * checks which duplicates are removed.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { createCursorPaginationQuery, createNumberedPagesQuery } from "./pagedQueries";
import { usePagedList } from "./usePagedList";

test("a list reports which request failed, retries it, and loads the next page after a refetch", async () => {
  let isDown = true;
  const asked: (string | undefined)[] = [];
  const getList = createCursorPaginationQuery(
    async ({ cursor }: { limit: number; cursor?: string }) => {
      asked.push(cursor);
      if (isDown) throw new Error("no connection");
      // Without a cursor the page is 0, 1 and the next cursor "2". Cursor "2" gives 1, 2, 3 and
      // "4"; cursor "4" gives 3, 4, 5 and null, which ends the list. Each later page thus repeats
      // one item of the page before.
      const start = Number(cursor ?? 0);
      // A new first item has moved the others on by one.
      const ids = start ? [start - 1, start, start + 1] : [0, 1];
      return { items: ids.map((id) => ({ _id: `${id}` })), nextCursor: start < 4 ? `${start + 2}` : null };
    },
    2,
    "getList",
  );
  // Without this, the default retries would delay the reported failure.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const { result } = renderHook(() => usePagedList(getList({}), ({ items }) => items), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });
  const getIds = () => result.current.items.map(({ _id }) => _id).join("");

  // Nothing has loaded yet, so the failure concerns the whole list and `retry` fetches it again.
  await waitFor(() => expect(result.current.failure).toBe("all"));
  isDown = false;
  act(() => result.current.retry());
  await waitFor(() => expect(getIds()).toBe("01"));
  expect(result.current.failure).toBeUndefined();

  isDown = true;
  act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.failure).toBe("next"));
  expect(getIds()).toBe("01");
  isDown = false;
  // Forgets the earlier requests. The single "2" below then proves that `retry` asked for the
  // missing page only and didn't reload the first.
  asked.length = 0;
  act(() => result.current.retry());
  await waitFor(() => expect(getIds()).toBe("0123"));
  expect(asked).toEqual(["2"]);

  isDown = true;
  act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.failure).toBe("next"));
  isDown = false;
  // The refetch of the two loaded pages clears the error. The list still has two pages, so the
  // remembered wish for the next one still holds, and the hook loads it without another
  // `fetchNextPage` call.
  await act(() => client.invalidateQueries());
  await waitFor(() => expect(getIds()).toBe("012345"));
  expect(result.current.hasNextPage).toBe(false);
});

test("equal items of one page are kept, and items that repeat on the next page are removed", async () => {
  const pages = [
    ["소멸 50", "소멸 50", "출석 50"],
    ["출석 50", "선물 10"],
  ];
  const client = new QueryClient();
  const list = createNumberedPagesQuery({
    queryKey: ["rows"],
    pageSize: 3,
    fetchPage: async ({ page }) => pages[page - 1] ?? [],
    getItems: (page) => page,
  });
  const { result } = renderHook(
    () =>
      usePagedList(
        list,
        (page) => page,
        (row) => row,
      ),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      ),
    },
  );
  // Both "소멸 50" stay, because ids count as known only after their whole page has been filtered.
  await waitFor(() => expect(result.current.items).toHaveLength(3));
  act(() => result.current.fetchNextPage());
  // "출석 50" is known from the first page, so the second adds only "선물 10".
  await waitFor(() => expect(result.current.items).toEqual(["소멸 50", "소멸 50", "출석 50", "선물 10"]));
});
