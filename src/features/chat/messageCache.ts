import type { InfiniteData, Query, QueryClient } from "@tanstack/react-query";
import type { CursorPage, CursorPaginatedList } from "@/services/query/pagedQueries";
import { getMessageId as getId, mergeNewestPage } from "./messagePages";
import { type BaseMessage, ChatMessageListSortOrder } from "./records";

export type MessagePage<Message> = CursorPage & { messages: Message[] };
type Pages<Message> = InfiniteData<MessagePage<Message>>;

/** One of a room's lists, as `createCursorPaginationQuery` returns it. */
// biome-ignore lint/suspicious/noExplicitAny: each kind of room has its own parameters
export type MessageQuery<Message> = CursorPaginatedList<any, MessagePage<Message>>;

/** The parameters of one cached list, such as its order. */
type Variant = { sortOrder?: ChatMessageListSortOrder } & Record<string, unknown>;

export type CachedMessageList<Message extends BaseMessage> = {
  /** The query's name in `createCursorPaginationQuery`. */
  name: string;
  /** The parameters that all lists of this room share: `{ chatId }`. */
  room: Record<string, string>;
  /** Shared by all versions of one answer. */
  getTurnId: (message: Message) => string | undefined;
  loadMessage: (messageId: string) => Promise<Message>;
  /** Whether a list contains such messages. Default: yes. */
  belongsTo?: (variant: Variant, message: Message) => boolean;
};

export const isPlaceholder = ({ hasStreamed, role }: BaseMessage) =>
  hasStreamed === true || role === "streaming";

const isNewestFirst = ({ sortOrder }: Variant) => sortOrder !== ChatMessageListSortOrder.ASC;

const withStreamingId = <Message extends BaseMessage>(message: Message, streamingId?: string): Message =>
  streamingId ? { ...message, streamingId } : message;

/**
 * Edits a room's cached messages in all its lists. New messages are added to newest-first lists; other lists are
 * refetched. Unchanged messages keep their identity, so that their rows don't rerender.
 */
export function createMessageListActions<Message extends BaseMessage>(
  queryClient: QueryClient,
  { name, room, getTurnId, loadMessage, belongsTo = () => true }: CachedMessageList<Message>,
) {
  const getVariant = ({ queryKey }: Query) => queryKey[1] as Variant;
  const findLists = () =>
    queryClient.getQueryCache().findAll({
      queryKey: [name],
      predicate: (query) => Object.entries(room).every(([field, id]) => getVariant(query)[field] === id),
    });
  const readPages = ({ state }: Query) => (state.data as Pages<Message> | undefined)?.pages ?? [];
  const getNewestMessages = () => {
    const list = findLists().find((query) => isNewestFirst(getVariant(query)));
    return (list && readPages(list)[0]?.messages) ?? [];
  };

  const isSameTurn = (a: Message, b: Message) => {
    const turnId = getTurnId(a);
    return turnId !== undefined && turnId === getTurnId(b);
  };

  /** A running fetch would overwrite the change, so it is applied again afterwards. */
  const edit = (query: Query, change: (list: Pages<Message>) => Pages<Message>) => {
    const apply = () =>
      void queryClient.setQueryData<Pages<Message>>(query.queryKey, (list) => list && change(list));
    apply();
    if (query.state.fetchStatus !== "idle") query.fetch().then(apply, () => {});
  };

  const editEverywhere = (
    isAffected: (message: Message) => boolean,
    change: (messages: Message[]) => Message[],
  ) => {
    const editPage = (page: MessagePage<Message>) =>
      page.messages.some(isAffected) ? { ...page, messages: change(page.messages) } : page;
    for (const query of findLists())
      edit(query, ({ pages, ...rest }) => ({ ...rest, pages: pages.map(editPage) }));
  };

  const updateById = (id: string | undefined, update: (message: Message) => Message) =>
    editEverywhere(
      (message) => getId(message) === id,
      (messages) => messages.map((message) => (getId(message) === id ? update(message) : message)),
    );

  const updateMessageById = (message: Message) =>
    updateById(getId(message), ({ streamingId }) => withStreamingId(message, streamingId));

  /** Replaces the message's placeholder or older copy, else adds it as the newest. */
  function store(message: Message, placeholderId = getId(message)) {
    const id = getId(message);
    const insert = (messages: Message[]) => {
      const ids = new Set(messages.map(getId));
      const replacedId = [placeholderId, id].find((each) => ids.has(each));
      if (replacedId === undefined) return [message, ...messages];
      return messages
        .filter((old) => getId(old) === replacedId || getId(old) !== id)
        .map((old) =>
          getId(old) === replacedId ? withStreamingId(message, message.streamingId ?? old.streamingId) : old,
        );
    };
    for (const query of findLists()) {
      if (!belongsTo(getVariant(query), message)) continue;
      if (isNewestFirst(getVariant(query)))
        edit(query, (list) => {
          const [first, ...rest] = list.pages;
          return first ? { ...list, pages: [{ ...first, messages: insert(first.messages) }, ...rest] } : list;
        });
      else void queryClient.invalidateQueries({ queryKey: query.queryKey, exact: true });
    }
  }

  return {
    hasMessage: (id: string) => getNewestMessages().some((message) => getId(message) === id),

    /** Adds the newest message, or replaces its older copy. */
    prependMessage: (message: Message) => store(message),

    /** Replaces a placeholder with the stored answer. */
    replaceFirstMessage: (message: Message, placeholderId?: string) => store(message, placeholderId),

    updateMessageById,

    /** Changes single fields of a cached message. */
    patchMessageById: (id: string, patch: (message: Message) => Partial<Message>) =>
      updateById(id, (message) => ({ ...message, ...patch(message) })),

    /** Removes the other versions of an answer. */
    filterMessageByTurn: (kept: Message) =>
      editEverywhere(
        (message) => isSameTurn(message, kept),
        (messages) => {
          const streamingId = messages.find((message) => isSameTurn(message, kept))?.streamingId;
          return messages
            .filter((message) => getId(message) === getId(kept) || !isSameTurn(message, kept))
            .map((message) =>
              getId(message) === getId(kept) ? withStreamingId(message, streamingId) : message,
            );
        },
      ),

    deleteMessageById: (id: string) =>
      editEverywhere(
        (message) => getId(message) === id,
        (messages) => messages.filter((message) => getId(message) !== id),
      ),

    deletePlaceholders: () =>
      editEverywhere(isPlaceholder, (messages) => messages.filter((message) => !isPlaceholder(message))),

    /** Refetches the newest page and returns its messages. */
    async readNewestPage({ queryKey, queryFn, initialPageParam }: MessageQuery<Message>) {
      const loadPage = queryFn as (context: object) => Promise<MessagePage<Message>>;
      const before = queryClient.getQueryData<Pages<Message>>(queryKey)?.pages ?? [];
      const page = await loadPage({ pageParam: initialPageParam });
      queryClient.setQueryData<Pages<Message>>(queryKey, (list = { pages: [], pageParams: [] }) =>
        mergeNewestPage(
          list,
          page,
          before.flatMap(({ messages }) => messages),
        ),
      );
      return page.messages;
    },

    /** Keeps the newest page, so that the room opens quickly the next time. */
    forgetOlderPages() {
      for (const { queryKey } of findLists())
        queryClient.setQueryData<Pages<Message>>(
          queryKey,
          (list) => list && { pages: list.pages.slice(0, 1), pageParams: list.pageParams.slice(0, 1) },
        );
    },

    async refetchMessageById(messageId: string): Promise<Message> {
      const message = await loadMessage(messageId);
      updateMessageById(message);
      return message;
    },

    /** A message as it is cached now. */
    getMessageById: (id: string): Message | undefined =>
      findLists()
        .flatMap(readPages)
        .flatMap(({ messages }) => messages)
        .find((message) => getId(message) === id),

    /** The newest message of the room. */
    getFirstChatMessage: (): Message | undefined => getNewestMessages()[0],

    getFirstUserMessage: (): Message | undefined => getNewestMessages().find(({ role }) => role === "user"),

    /** Whether the room has more than one page. */
    hasOlderMessages: () =>
      findLists().some((query) => readPages(query).some(({ nextCursor }) => nextCursor)),
  };
}

export type MessageListActions<Message extends BaseMessage> = ReturnType<
  typeof createMessageListActions<Message>
>;
