import { chatPath } from "@/features/storyRooms/api/chatPath";
import { forgetReturned } from "@/services/http/orders";
import { placeOrder } from "@/services/http/placeOrder";

type Change = { chatId: string; summary: string };

export const getSummaryPath = (chatId: string) => chatPath(chatId, "/summaries");

/** What was refused before is thrown away, or written anew. */
export const forgetReturnedSummary = (chatId: string) =>
  forgetReturned(({ place }) => place === getSummaryPath(chatId));

export function putChatRoomSummaryV1({ chatId, ...data }: Change) {
  forgetReturnedSummary(chatId);
  return placeOrder<void>({
    ...{ service: "TavioGen", method: "put", url: getSummaryPath(chatId), data },
    hasWords: true,
  });
}
