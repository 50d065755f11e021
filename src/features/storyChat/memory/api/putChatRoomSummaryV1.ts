import { chatPath } from "@/features/storyRooms/api/chatPath";
import { ApiInstance } from "@/services/http/ApiInstance";

type Change = { chatId: string; summary: string };

/** Needs no key that lasts: a text that stands there already is not paid again. */
export const putChatRoomSummaryV1 = ({ chatId, ...data }: Change) =>
  ApiInstance.TavioGen.put<void>(chatPath(chatId, "/summaries"), data);
