import { chatPath } from "@/features/chat/api/chatPath";
import { ApiInstance } from "@/services/http/ApiInstance";

type Change = { chatId: string; summary: string };

export const putChatRoomSummaryV1 = ({ chatId, ...body }: Change) =>
  ApiInstance.TavioGen.put(chatPath(chatId, "/summaries"), body);
