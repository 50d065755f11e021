import type { InfiniteData, Query, QueryClient } from "@tanstack/react-query";
import type { CursorPage, CursorPaginatedList } from "@/services/query/pagedQueries";
import { getMessageId as getId, mergeNewestPage } from "./messagePages";
import { ChatMessageListSortOrder, type EngineMessage } from "./records";

export type MessagePage<Message> = CursorPage & { messages: Message[] };
type Pages<Message> = InfiniteData<MessagePage<Message>>;

/** A room's messages in one order, as `createCursorPaginationQuery` describes them. */
// biome-ignore lint/suspicious/noExplicitAny: each kind of room has its own parameters
export type MessageQuery<Message> = CursorPaginatedList<any, MessagePage<Message>>;

/** The parameters of one cached list, such as its order. */
type Variant = { sortOrder?: ChatMessageListSortOrder } & Record<string, unknown>;

export type CachedMessageList<Message extends EngineMessage> = {
  /** The name of the paged query, as `createCursorPaginationQuery` got it. */
  name: string;
  /** The parameters that all lists of this room share: `{ chatId }`. */
  room: Record<string, string>;
  /** Shared by all versions of one answer. */
  getTurnId: (message: Message) => string | undefined;
  loadMessage: (messageId: string) => Promise<Message>;
  /** Whether a list shows such messages at all; by default all do. */
  belongsTo?: (variant: Variant, message: Message) => boolean;
};

export const isPlaceholder = ({ hasStreamed, role }: EngineMessage) =>
  hasStreamed === true || role === "streaming";

const beginsWithNewest = ({ sortOrder }: Variant) => sortOrder !== ChatMessageListSortOrder.ASC;

const withStreamingId = <Message extends EngineMessage>(message: Message, streamingId?: string): Message =>
  streamingId ? { ...message, streamingId } : message;

/**
 * Edits a room's cached messages. Changes of known messages reach all its lists; new messages enter the lists that
 * begin with the newest, and the others are refetched. Unchanged pages and messages keep their identity, so their
 * rows don't redraw.
 */
export function createMessageListActions<Message extends EngineMessage>(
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
    const list = findLists().find((query) => beginsWithNewest(getVariant(query)));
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
    isTouched: (message: Message) => boolean,
    change: (messages: Message[]) => Message[],
  ) => {
    const editPage = (page: MessagePage<Message>) =>
      page.messages.some(isTouched) ? { ...page, messages: change(page.messages) } : page;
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

  /** Puts a message in place of its placeholder or of its older copy, else at the newest end. */
  function store(message: Message, placeholderId = getId(message)) {
    const id = getId(message);
    const take = (messages: Message[]) => {
      const ids = new Set(messages.map(getId));
      const place = [placeholderId, id].find((each) => ids.has(each));
      if (place === undefined) return [message, ...messages];
      return messages
        .filter((old) => getId(old) === place || getId(old) !== id)
        .map((old) =>
          getId(old) === place ? withStreamingId(message, message.streamingId ?? old.streamingId) : old,
        );
    };
    for (const query of findLists()) {
      if (!belongsTo(getVariant(query), message)) continue;
      if (beginsWithNewest(getVariant(query)))
        edit(query, (list) => {
          const [first, ...rest] = list.pages;
          return first ? { ...list, pages: [{ ...first, messages: take(first.messages) }, ...rest] } : list;
        });
      else void queryClient.invalidateQueries({ queryKey: query.queryKey, exact: true });
    }
  }

  return {
    hasMessage: (id: string) => getNewestMessages().some((message) => getId(message) === id),

    /** Adds a message at the newest end, or in place of its older copy. */
    prependMessage: (message: Message) => store(message),

    /** Puts a stored answer in place of its placeholder. */
    replaceFirstMessage: (message: Message, placeholderId?: string) => store(message, placeholderId),

    updateMessageById,

    /** Changes single fields of a cached message. */
    patchMessageById: (id: string, patch: (message: Message) => Partial<Message>) =>
      updateById(id, (message) => ({ ...message, ...patch(message) })),

    /** Leaves one version of an answer: the given one. */
    filterMessageByTurn: (kept: Message) =>
      editEverywhere(
        (message) => isSameTurn(message, kept),
        (messages) => {
          const drawnAs = messages.find((message) => isSameTurn(message, kept))?.streamingId;
          return messages
            .filter((message) => getId(message) === getId(kept) || !isSameTurn(message, kept))
            .map((message) => (getId(message) === getId(kept) ? withStreamingId(message, drawnAs) : message));
        },
      ),

    deleteMessageById: (id: string) =>
      editEverywhere(
        (message) => getId(message) === id,
        (messages) => messages.filter((message) => getId(message) !== id),
      ),

    deletePlaceholders: () =>
      editEverywhere(isPlaceholder, (messages) => messages.filter((message) => !isPlaceholder(message))),

    /** Fetches the newest page again, and returns it. */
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

    /** A closed room keeps its newest page, so that it opens quickly. */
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

    /** Whether more than the newest page is known to exist. */
    hasOlderMessages: () =>
      findLists().some((query) => readPages(query).some(({ nextCursor }) => nextCursor)),
  };
}

export type MessageListActions<Message extends EngineMessage> = ReturnType<
  typeof createMessageListActions<Message>
>;
