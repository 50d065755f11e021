import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useQueryClient,
} from "@tanstack/react-query";
import { createPageEdits } from "@/services/query/createPageEdits";
import { usePagedList } from "@/services/query/usePagedList";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

type Query<Page, Key extends QueryKey, PageParam> = UseInfiniteQueryOptions<
  Page,
  Error,
  InfiniteData<Page, PageParam>,
  Key,
  PageParam
> & { queryKey: Key };

/** A list of the signed-in reader's rooms, and edits of what is cached of it. `field` holds a page's rooms. */
export function useRoomList<
  Field extends string,
  Page extends { [name in Field]: { _id: string }[] },
  Key extends QueryKey,
  PageParam,
>(query: Query<Page, Key, PageParam>, field: Field) {
  type Room = Page[Field][number];
  const client = useQueryClient();
  const isSignedIn = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  const { items, refetch, ...list } = usePagedList<Page, Key, PageParam, Room>(
    { ...query, enabled: isSignedIn },
    (page) => page[field],
  );
  const { isLoading, hasNextPage, fetchNextPage, failure, retry } = list;
  const edits = createPageEdits<Room>(client, { keys: [query.queryKey], field });
  return {
    ...list,
    chats: items,
    /** For the component that draws the list. */
    listProps: { data: items, isLoading, hasNextPage, fetchNextPage, failure, retry },
    /** Guests have nothing to load. A load under way is joined unless told otherwise. */
    refetch: async (options?: { cancelRefetch?: boolean }) => {
      if (isSignedIn) await refetch(options);
    },
    mutateChat: edits.mutateItem,
    moveChat: edits.moveItem,
    removeChat: (chatId: string) => edits.removeItems([chatId]),
  };
}
