/*
 * Loads hub shortcuts page by page for a sort and keyword, and exposes them as one list with the
 * total.
 */
import { infiniteQueryOptions } from "@tanstack/react-query";
import { getHubShortcutCommands } from "@/features/shortcuts/api";
import type { HubShortcutSort } from "@/features/shortcuts/api/getHubShortcutCommands";
import { shortcutQueryKeys } from "@/features/shortcuts/shortcutQueryKeys";
import { usePagedList } from "@/services/query/usePagedList";

type Search = { sort: HubShortcutSort; keyword: string };

const PAGE = 20;

const describeSearch = ({ sort, keyword }: Search) =>
  infiniteQueryOptions({
    queryKey: shortcutQueryKeys.getHubShortcutCommands({ sort, keyword }).queryKey,
    // The first request has no cursor; later ones send the nextCursor of the page before.
    queryFn: ({ pageParam: cursor }) => getHubShortcutCommands({ cursor, keyword, limit: PAGE, sort }),
    initialPageParam: undefined as string | undefined,
    getNextPageParam: ({ nextCursor }) => nextCursor ?? undefined,
    refetchOnMount: "always",
  });

/**
 * The total comes from the first page and stays undefined until that page has loaded.
 */
export function useHubShortcutCommands(search: Search) {
  const { firstPage, ...list } = usePagedList(describeSearch(search), (page) => page.list);
  return { ...list, totalCount: firstPage?.totalCount };
}
