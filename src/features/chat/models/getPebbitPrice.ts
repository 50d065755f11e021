import type { ChatModel } from "@/features/chat/records";
import { checkPebbitDiscount } from "./checkPebbitDiscount";

/** What an answer of this mode costs right now. */
export const getPebbitPrice = (model: ChatModel): number =>
  (checkPebbitDiscount(model) ? model.pebbitEvent?.discountedPebbitQuantity : undefined) ??
  model.pebbitQuantity;
