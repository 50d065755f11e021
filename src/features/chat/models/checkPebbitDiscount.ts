/*
 * A discount needs a numeric price, where 0 counts too, and a time from `startAt` until just
 * before `endAt`; a missing bound doesn't limit it.
 */
import type { ChatModel } from "@/features/chat/records";

/** Whether an answer costs less right now. */
export function checkPebbitDiscount({ pebbitEvent }: Pick<ChatModel, "pebbitEvent">): boolean {
  if (typeof pebbitEvent?.discountedPebbitQuantity !== "number") return false;
  const { startAt, endAt } = pebbitEvent;
  const now = Date.now();
  return (!startAt || Date.parse(startAt) <= now) && (!endAt || now < Date.parse(endAt));
}
