import type { InfiniteData, QueryClient } from "@tanstack/react-query";
import type { EngineMessage } from "@/features/chatEngine/records";
import type { CursorPage, CursorPaginatedList } from "@/services/query/createCursorPaginationQuery";
import { editPages } from "./editPages";
import { getMessageId, isPlaceholder, joinMissed } from "./joinMissed";

export type MessagePage<Message> = CursorPage & { messages: Message[] };
/** A room's messages in one order, as `createCursorPaginationQuery` describes them. */
// biome-ignore lint/suspicious/noExplicitAny: each kind of room names its lists by fields of its own
export type MessageQuery<Message> = CursorPaginatedList<any, MessagePage<Message>>;

export type MessageIds = ReadonlySet<string | undefined>;

/** Whoever has missed more begins anew with so much; what is older loads again on the way up. */
const MOST_PAGES = 10;

const read = <Message>(queryClient: QueryClient, queryKey: readonly unknown[]) =>
  queryClient.getQueryData<InfiniteData<MessagePage<Message>>>(queryKey)?.pages ?? [];

/** What is cached of a room, to know later how far to read back. */
export const getKnownIds = (queryClient: QueryClient, queryKey: readonly unknown[]): MessageIds =>
  new Set(
    read<EngineMessage>(queryClient, queryKey)
      .flatMap(({ messages }) => messages)
      .filter((message) => !isPlaceholder(message))
      .map(getMessageId),
  );

/**
 * Adds to a room's messages what the server has beyond the known ones, however much that is, and gives it. The older
 * pages stay, and with them the reader's place. Rejects when anything of it can't be read.
 */
export async function addMissedMessages<Message extends EngineMessage>(
  queryClient: QueryClient,
  { queryKey, queryFn, initialPageParam, getNextPageParam }: MessageQuery<Message>,
  known: MessageIds,
): Promise<Message[]> {
  const loadPage = queryFn as (context: {
    pageParam: typeof initialPageParam;
  }) => Promise<MessagePage<Message>>;
  const before = read<Message>(queryClient, queryKey);
  const messages: Message[] = [];
  let pageParam: typeof initialPageParam | null = initialPageParam;
  let page: MessagePage<Message>;
  let isJoined = false;
  let count = 0;
  do {
    page = await loadPage({ pageParam });
    count += 1;
    messages.push(...page.messages);
    isJoined = page.messages.some((message) => known.has(getMessageId(message)));
    pageParam = getNextPageParam(page, [page], pageParam, [pageParam]);
  } while (!isJoined && pageParam && count < MOST_PAGES);

  const newest = { ...page, messages };
  const query = queryClient.getQueryCache().find({ queryKey, exact: true });
  if (query)
    editPages<MessagePage<Message>>(queryClient, query, (list) => {
      const pages = joinMissed(list.pages, { newest, isJoined, before });
      return { pages, pageParams: pages.map((_page, place) => list.pageParams[place]) };
    });
  return messages.filter((message) => !known.has(getMessageId(message)));
}
