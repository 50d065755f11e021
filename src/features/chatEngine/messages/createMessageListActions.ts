import type { InfiniteData, Query, QueryClient } from "@tanstack/react-query";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import type { EngineMessage } from "@/features/chatEngine/records";

type MessagePage<Message> = { messages: Message[] };
type Pages<Message> = InfiniteData<MessagePage<Message>>;

/** What tells one variant of a list from the others, such as its order. */
type Variant = { sortOrder?: ChatMessageListSortOrder } & Record<string, unknown>;

export type CachedMessageList<Message extends EngineMessage> = {
  /** The name of the paged query, as `createCursorPaginationQuery` got it. */
  name: string;
  /** What all variants of this room's list share: `{ chatId }`. */
  room: Record<string, string>;
  /** Shared by all versions of one answer. */
  getTurnId: (message: Message) => string | undefined;
  loadMessage: (messageId: string) => Promise<Message>;
  /** Whether a new message comes first in this variant; by default in those that begin with the newest. */
  isTakenBy?: (variant: Variant, message: Message) => boolean;
};

const beginsWithNewest = ({ sortOrder }: Variant) => sortOrder !== ChatMessageListSortOrder.ASC;

const withStreamingId = <Message extends EngineMessage>(message: Message, streamingId?: string): Message =>
  streamingId ? { ...message, streamingId } : message;

/**
 * Edits of a room's cached messages. Those of known messages reach every cached variant of the list; new messages
 * enter those that begin with the newest, and the others are read anew when they are next shown. Untouched pages
 * and messages keep their identity, so that their rows don't redraw.
 */
export function createMessageListActions<Message extends EngineMessage>(
  queryClient: QueryClient,
  { name, room, getTurnId, loadMessage, isTakenBy = beginsWithNewest }: CachedMessageList<Message>,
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

  /** A page on its way brings the list as it was when it was asked for: what changes meanwhile changes again. */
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

  const updateById = (id: string, update: (message: Message) => Message) =>
    editEverywhere(
      ({ _id }) => _id === id,
      (messages) => messages.map((message) => (message._id === id ? update(message) : message)),
    );

  const updateMessageById = (message: Message) =>
    updateById(message._id, ({ streamingId }) => withStreamingId(message, streamingId));

  return {
    hasMessage: (id: string) => getNewestMessages().some(({ _id }) => _id === id),

    /** Takes in a message: in place of its placeholder or of its older copy, else as the newest. */
    storeMessage(message: Message, placeholderId = message._id) {
      const take = (messages: Message[]) => {
        const ids = new Set(messages.map(({ _id }) => _id));
        const place = [placeholderId, message._id].find((id) => ids.has(id));
        if (place === undefined) return [message, ...messages];
        return messages
          .filter(({ _id }) => _id === place || _id !== message._id)
          .map((old) =>
            old._id === place ? withStreamingId(message, message.streamingId ?? old.streamingId) : old,
          );
      };
      for (const query of findLists()) {
        if (isTakenBy(getVariant(query), message))
          edit(query, (list) => {
            const [first, ...rest] = list.pages;
            return first ? { ...list, pages: [{ ...first, messages: take(first.messages) }, ...rest] } : list;
          });
        else void queryClient.invalidateQueries({ queryKey: query.queryKey, exact: true });
      }
    },

    updateMessageById,

    /** Changes single fields of a cached message, and keeps what else has happened to it. */
    patchMessageById: (id: string, patch: (message: Message) => Partial<Message>) =>
      updateById(id, (message) => ({ ...message, ...patch(message) })),

    /** Leaves one version of an answer: the given one. */
    filterMessageByTurn: (kept: Message) =>
      editEverywhere(
        (message) => isSameTurn(message, kept),
        (messages) => {
          const drawnAs = messages.find((message) => isSameTurn(message, kept))?.streamingId;
          return messages
            .filter((message) => message._id === kept._id || !isSameTurn(message, kept))
            .map((message) => (message._id === kept._id ? withStreamingId(message, drawnAs) : message));
        },
      ),

    deleteMessageById: (id: string) =>
      editEverywhere(
        ({ _id }) => _id === id,
        (messages) => messages.filter(({ _id }) => _id !== id),
      ),

    /** Of answers that nobody waited for to the end. */
    deletePlaceholders: () =>
      editEverywhere(
        ({ hasStreamed }) => hasStreamed === true,
        (messages) => messages.filter(({ hasStreamed }) => !hasStreamed),
      ),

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
        .find(({ _id }) => _id === id),

    /** The newest message of the room. */
    getFirstChatMessage: (): Message | undefined => getNewestMessages()[0],

    getFirstUserMessage: (): Message | undefined => getNewestMessages().find(({ role }) => role === "user"),

    /** Whether more than the newest page is known to exist. */
    hasOlderMessages: () =>
      findLists().some((query) => readPages(query).some((page) => "nextCursor" in page && page.nextCursor)),
  };
}

export type MessageListActions<Message extends EngineMessage> = ReturnType<
  typeof createMessageListActions<Message>
>;
