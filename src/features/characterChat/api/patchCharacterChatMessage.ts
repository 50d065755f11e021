/*
 * Replaces a message's text: both ids are taken out for the path, which leaves `{ message }` as
 * the body.
 */
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

type Params = { characterChatId: string; messageId: string; message: string };

export const patchCharacterChatMessage = ({ characterChatId, messageId, ...body }: Params) =>
  ApiInstance.TavioGen.patch<CharacterChatMessage>(
    apiPath`/character-chats/${characterChatId}/messages/${messageId}`,
    body,
  );
