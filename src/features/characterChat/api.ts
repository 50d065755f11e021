/*
 * Sends the requests for character chats, their messages, summaries and settings through the
 * shared `ApiInstance.TavioGen` client. Ids that belong to the address go through `apiPath`, while
 * the remaining arguments travel as query parameters or as the body. The type arguments describe
 * the replies for the compiler; nothing here checks them at runtime. No function catches errors or
 * touches a cache, so callers handle failures and refresh what they show.
 */
import type { ChatMessageListSortOrder } from "@/features/chat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";
import type { CursorParams } from "@/services/query/pagedQueries";
import type {
  CharacterChat,
  CharacterChatMessage,
  CharacterChatMessagePage,
  CharacterChatRecommendation,
  CharacterChatRoomPage,
  CharacterChatSummaries,
} from "./records";

export const deleteCharacterChat = (chatId: string) =>
  ApiInstance.TavioGen.delete<void>(apiPath`/character-chats/${chatId}`);

/**
 * Both ids are strings, so they are passed by name: swapped positions would still compile.
 */
export const deleteCharacterChatMessage = ({ chatId, messageId }: { chatId: string; messageId: string }) =>
  ApiInstance.TavioGen.delete<void>(apiPath`/character-chats/${chatId}/messages/${messageId}`);

/**
 * Sends the ids as a POST body, so one request covers several rooms.
 */
export const deleteCharacterChats = (characterChatIds: string[]) =>
  ApiInstance.TavioGen.post<void>("/character-chats/delete", { characterChatIds });

export const getCharacterChat = (chatId: string) =>
  ApiInstance.TavioGen.get<CharacterChat>(apiPath`/character-chats/${chatId}`);

/** The user's room with a character. Fails without one. */
export const getCharacterChatByCharacterId = (characterId: string) =>
  ApiInstance.TavioGen.get<CharacterChat>(apiPath`/character-chats/characters/${characterId}`);

export const getCharacterChatMessage = ({ chatId, messageId }: { chatId: string; messageId: string }) =>
  ApiInstance.TavioGen.get<CharacterChatMessage>(apiPath`/character-chats/${chatId}/messages/${messageId}`);

/**
 * `chatId` selects the address; the cursor fields and the sort order become the query string.
 */
type CharacterChatMessageListParams = CursorParams & {
  chatId: string;
  /** Default: newest first. */
  sortOrder?: ChatMessageListSortOrder;
};

/**
 * Taking `chatId` out first keeps it from being repeated among the query parameters.
 */
export const getCharacterChatMessageList = ({ chatId, ...params }: CharacterChatMessageListParams) =>
  ApiInstance.TavioGen.get<CharacterChatMessagePage>(apiPath`/character-chats/${chatId}/messages`, {
    params,
  });

export const getCharacterChatRoomList = (params: CursorParams) =>
  ApiInstance.TavioGen.get<CharacterChatRoomPage>("/character-chats", { params });

export const getCharacterChatSummaries = (chatId: string) =>
  ApiInstance.TavioGen.get<CharacterChatSummaries>(apiPath`/character-chats/${chatId}/summaries`);

/**
 * Limits a patch to four fields, each optional, so a caller can send just what has changed.
 */
export type CharacterChatPatch = { chatId: string } & Partial<
  Pick<CharacterChat, "title" | "chatModelId" | "chatProfileId" | "userNote">
>;

/**
 * `{ chatId: "a", title: "b" }` patches `/character-chats/a` with the body `{ title: "b" }`.
 */
export const patchCharacterChat = ({ chatId, ...body }: CharacterChatPatch) =>
  ApiInstance.TavioGen.patch<CharacterChat>(apiPath`/character-chats/${chatId}`, body);

type PatchCharacterChatMessageParams = { characterChatId: string; messageId: string; message: string };

/**
 * After both ids are taken out for the path, the body is `{ message }`.
 */
export const patchCharacterChatMessage = ({
  characterChatId,
  messageId,
  ...body
}: PatchCharacterChatMessageParams) =>
  ApiInstance.TavioGen.patch<CharacterChatMessage>(
    apiPath`/character-chats/${characterChatId}/messages/${messageId}`,
    body,
  );

/**
 * The path itself carries the wanted state, so there is no body, and no updated room comes back.
 */
export const patchPinCharacterChat = (chatId: string) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/character-chats/${chatId}/pin`);

export const patchUnpinCharacterChat = (chatId: string) =>
  ApiInstance.TavioGen.patch<void>(apiPath`/character-chats/${chatId}/unpin`);

type NewCharacterChat = { characterId: string; chatProfileId?: string; title: string };

export const postCharacterChat = (chat: NewCharacterChat) =>
  ApiInstance.TavioGen.post<CharacterChat>("/character-chats", chat);

/** Marks the character's contact messages as seen. */
export const postCharacterChatCheckContactMessage = (body: { chatId: string }) =>
  ApiInstance.TavioGen.post<void>("/character-chats/check-contact-message", body);

/**
 * Serves as part of the request and as the whole reply.
 */
export type ContactSetting = { isEnabled: boolean };

/**
 * The room's id goes in the body here, not in the path.
 */
export const postCharacterChatContactSetting = (body: ContactSetting & { chatId: string }) =>
  ApiInstance.TavioGen.post<ContactSetting>("/character-chats/contact-setting", body);

type Body = { characterChatId: string; rerollMessageId: string };

/**
 * This address lies under `/characters`, unlike the others here.
 */
export const postCharacterMessageRecommendation = (body: Body) =>
  ApiInstance.TavioGen.post<CharacterChatRecommendation>("/characters/auto-gen/recommend-next-message", body);

export const postReadCharacterChatSummaries = (chatId: string) =>
  ApiInstance.TavioGen.post<void>(apiPath`/character-chats/${chatId}/summaries/read`);
