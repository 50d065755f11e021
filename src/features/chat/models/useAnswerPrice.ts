import type { ChatModel } from "@/features/chat/records";
import { useGetUsernotePayload } from "@/features/chat/useGetUsernotePayload";
import { type AnswerPrice, getAnswerPrice } from "@/lib/answerPrice";

const FREE: AnswerPrice = { usual: 0, most: 0 };

/** What the next answer costs. It stands in the room, and each request names it. */
export function useAnswerPrice(
  model: ChatModel | undefined,
  room: Parameters<typeof getAnswerPrice>[1],
): AnswerPrice {
  const { pebbitQuantity } = useGetUsernotePayload();
  return model ? getAnswerPrice(model, room, pebbitQuantity) : FREE;
}
