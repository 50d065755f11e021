import { chatPath } from "@/features/storyRooms/api/chatPath";
import type { Order } from "@/services/http/orders";
import { giveUpOrders, placeOrder } from "@/services/http/placeOrder";

type Change = { chatId: string; summary: string };

export const getSummaryPath = (chatId: string) => chatPath(chatId, "/summaries");

/** What hasn't been saved before is thrown away, or written anew. */
export const giveUpSummary = (chatId: string, order?: Order) => giveUpOrders(getSummaryPath(chatId), order);

export function putChatRoomSummaryV1({ chatId, ...data }: Change) {
  const insteadOf = giveUpSummary(chatId);
  return placeOrder<void>({
    ...{ service: "TavioGen", method: "put", url: getSummaryPath(chatId), data },
    insteadOf,
    hasWords: true,
  });
}
