/*
 * Checks refreshAfterBlock against the shared client by filling the cache by hand, with one
 * observed list and the rest unobserved. The loader always fails, so what remains in the cache
 * shows the removal and cutting alone, not fresh data.
 */
import { QueryObserver } from "@tanstack/react-query";
import { rootQueryClient as client } from "@/services/query/rootQueryClient";
import { homeInfiniteQueries, homeQueryKeys } from "./homeQueries";
import { refreshAfterBlock } from "./refreshHomeData";

const { getStoriesByResourceUrl } = homeInfiniteQueries;

test("blocking removes inactive lists and cuts active ones to their first page, even without a connection", async () => {
  const pages = (count: number) => ({
    pages: Array(count).fill({ stories: [] }),
    pageParams: Array(count).fill(null),
  });
  // Gets an observer below, which makes it active; "/left" has none and counts as inactive.
  const seen = getStoriesByResourceUrl({ resourceUrl: "/seen" }).queryKey;
  const left = getStoriesByResourceUrl({ resourceUrl: "/left" }).queryKey;
  const page = homeQueryKeys.getHomePage("page-1", "story").queryKey;
  // Its key has no block tag, so it must still be there at the end.
  const story = homeQueryKeys.getStory("a").queryKey;
  client.setQueryData(seen, pages(3));
  client.setQueryData(left, pages(3));
  client.setQueryData(page, { sections: [] });
  client.setQueryData(story, { _id: "a" });
  const load = jest.fn().mockRejectedValue(new Error("no connection"));
  // The staleTime keeps the prepared data fresh, so subscribing doesn't fetch. The single call to
  // load thus comes from the invalidation.
  const stop = new QueryObserver(client, { queryKey: seen, queryFn: load, staleTime: 60_000 }).subscribe(
    () => {},
  );

  await refreshAfterBlock(client);
  expect(load).toHaveBeenCalledTimes(1);
  expect(client.getQueryData(seen)).toEqual(pages(1));
  expect(client.getQueryData(left)).toBeUndefined();
  // Removed although it has no pages, because its key carries the tag.
  expect(client.getQueryData(page)).toBeUndefined();
  expect(client.getQueryData(story)).toEqual({ _id: "a" });
  stop();
});
