import { chatPath } from "@/features/storyRooms/api/chatPath";
import { placeOrder } from "@/services/http/placeOrder";

type Change = { chatId: string; summary: string };

export const getSummaryPath = (chatId: string) => chatPath(chatId, "/summaries");

export const putChatRoomSummaryV1 = ({ chatId, ...data }: Change) =>
  placeOrder<void>({
    service: "TavioGen",
    method: "put",
    url: getSummaryPath(chatId),
    data,
    hasWords: true,
  });
