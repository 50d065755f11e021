import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useQueryClient,
} from "@tanstack/react-query";
import { useEffect, useEffectEvent, useRef } from "react";
import { uuid } from "@/lib/uuid";
import { Analytics } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { createPageEdits } from "@/services/query/pageEdits";
import { usePagedList } from "@/services/query/usePagedList";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";

type Query<Page, Key extends QueryKey, PageParam> = UseInfiniteQueryOptions<
  Page,
  Error,
  InfiniteData<Page, PageParam>,
  Key,
  PageParam
> & { queryKey: Key };

/** Paged list of the user's rooms, with edits of the cached pages. `field` holds a page's rooms. */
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
    listProps: { data: items, isLoading, hasNextPage, fetchNextPage, failure, retry },
    /** Does nothing for guests. Joins a running request by default. */
    refetch: async (options?: { cancelRefetch?: boolean }) => {
      if (isSignedIn) await refetch(options);
    },
    mutateChat: edits.mutateItem,
    moveChat: edits.moveItem,
    removeChat: (chatId: string) => edits.removeItems([chatId]),
  };
}

type List = { refetch: (options: { cancelRefetch: boolean }) => unknown };

/** Refetches a list when its screen or tab is shown again. */
export function useReloadOnReturn(list: List, isActive = true) {
  const isFocused = useIsScreenFocused();
  const wasShown = useRef(false);
  // Joins a refetch that an invalidation has already started.
  const reload = useEffectEvent(() => void list.refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (!isFocused) return;
    if (wasShown.current && isActive) reload();
    wasShown.current = true;
  }, [isFocused, isActive]);
}

type Options<Room> = {
  /** Event properties of a room. */
  getProperties: (room: Room) => Record<string, unknown>;
  /** Additional event properties of a press. */
  getPressProperties?: (room: Room) => Record<string, unknown>;
  open: (room: Room, impId: string) => void;
};

/** Row handlers that log the same impression id when a row is seen and pressed. */
export function useRoomPress<Room extends { _id: string }>({
  getProperties,
  getPressProperties,
  open,
}: Options<Room>) {
  const { addImpression, getImpId } = useImpressionTracker();

  function onItemImpression(
    { impId, index, item }: { impId: string; index: number; item: Room },
    more?: Record<string, unknown>,
  ) {
    Analytics.logEvent("imp_recent_chat_unit", {
      ...getProperties(item),
      ...more,
      imp_id: impId,
      index,
      is_for_funnel: true,
      service_detail: "chat",
    });
    addImpression(item._id, impId);
  }

  function onPressChat(item: Room, index: number) {
    const seen = getImpId(item._id);
    const impId = seen ?? uuid();
    const more = getPressProperties?.(item);
    if (!seen) onItemImpression({ impId, index, item }, more);
    Analytics.logEvent("click_recent_chat_unit", {
      ...getProperties(item),
      ...more,
      imp_id: impId,
      index,
      is_for_funnel: true,
      service_detail: "chat",
    });
    open(item, impId);
  }

  return { onItemImpression, onPressChat };
}
