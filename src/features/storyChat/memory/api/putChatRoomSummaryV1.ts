import { chatPath } from "@/features/chat/api/chatPath";
import { ApiInstance } from "@/services/http/ApiInstance";
import { requestOnce } from "@/services/http/requestOnce";

type Change = { chatId: string; summary: string };

export const putChatRoomSummaryV1 = ({ chatId, ...data }: Change) =>
  requestOnce<void>(ApiInstance.TavioGen, { method: "put", url: chatPath(chatId, "/summaries"), data });
