/*
 * Replaces the text of one message and returns the message. Both ids go into the path, which
 * leaves `message` alone for the body.
 */
import type { ChatMessage } from "@/features/storyRooms/records";
import { ApiInstance } from "@/services/http/ApiInstance";
import { apiPath } from "@/services/http/apiPath";

export type ChatMessagePatch = { chatId: string; messageId: string; message: string };

export const patchChatMessage = ({ chatId, messageId, ...fields }: ChatMessagePatch) =>
  ApiInstance.TavioGen.patch<ChatMessage>(apiPath`/v3/chats/${chatId}/messages/${messageId}`, fields);
