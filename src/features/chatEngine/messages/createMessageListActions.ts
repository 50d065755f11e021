import {
  hashKey,
  type InfiniteData,
  type Query,
  type QueryClient,
  type QueryKey,
} from "@tanstack/react-query";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import type { EngineMessage } from "@/features/chatEngine/records";
import { editPages } from "./editPages";
import { getMessageId as getId, isPlaceholder } from "./joinMissed";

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
  /** Whether this variant shows such messages at all; by default all do. */
  belongsTo?: (variant: Variant, message: Message) => boolean;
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
  {
    name,
    room,
    getTurnId,
    loadMessage,
    isTakenBy = beginsWithNewest,
    belongsTo = () => true,
  }: CachedMessageList<Message>,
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

  const edit = (query: Query, change: (list: Pages<Message>) => Pages<Message>) =>
    editPages(queryClient, query, change);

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

  return {
    hasMessage: (id: string) => getNewestMessages().some((message) => getId(message) === id),

    /** Whether something here came from this request. */
    hasRequest: (requestId: string) =>
      findLists()
        .flatMap(readPages)
        .some(({ messages }) => messages.some((message) => message.requestId === requestId)),

    /** Takes in a message: in place of its placeholder or of its older copy, else as the newest. */
    storeMessage(message: Message, placeholderId = getId(message)) {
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
            .filter((message) => getId(message) === getId(kept) || !isSameTurn(message, kept))
            .map((message) => (getId(message) === getId(kept) ? withStreamingId(message, drawnAs) : message));
        },
      ),

    deleteMessageById(id: string) {
      editEverywhere(
        (message) => getId(message) === id,
        (messages) => messages.filter((message) => getId(message) !== id),
      );
      useChatInputDraftStore.getState().orphanEdit(id);
    },

    /** The stored answer stands where it was being written. */
    replacePlaceholder(placeholderId: string, answer: Message) {
      editEverywhere(
        (message) => getId(message) === placeholderId,
        (messages) => messages.filter((message) => getId(message) !== placeholderId),
      );
      updateById(getId(answer), (message) => withStreamingId(message, placeholderId));
    },

    /** Of answers that nobody waited for to the end. */
    deletePlaceholders: () =>
      editEverywhere(isPlaceholder, (messages) => messages.filter((message) => !isPlaceholder(message))),

    /** Of a list that was brought up to date: the others are read anew, now or when they are next shown. */
    refreshOthers(shownKey: QueryKey) {
      for (const { queryHash, queryKey } of findLists())
        if (queryHash !== hashKey(shownKey)) void queryClient.invalidateQueries({ queryKey, exact: true });
    },

    /** A room that is left keeps its newest page: it opens with that at once, and loads no other anew. */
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
      findLists().some((query) => readPages(query).some((page) => "nextCursor" in page && page.nextCursor)),
  };
}

export type MessageListActions<Message extends EngineMessage> = ReturnType<
  typeof createMessageListActions<Message>
>;
