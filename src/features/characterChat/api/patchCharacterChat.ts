/*
 * Changes some of a room's four editable fields: `chatId` goes into the path, and the fields given
 * form the body.
 */
import type { CharacterChat } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export type CharacterChatPatch = { chatId: string } & Partial<
  Pick<CharacterChat, "title" | "chatModelId" | "chatProfileId" | "userNote">
>;

export const patchCharacterChat = ({ chatId, ...body }: CharacterChatPatch) =>
  ApiInstance.TavioGen.patch<CharacterChat>(apiPath`/character-chats/${chatId}`, body);
