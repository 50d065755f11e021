import { PRICE_HAS_CHANGED } from "@/lib/PRICE_HAS_CHANGED";
import { HttpError } from "../../core/HttpError";
import { isOtherPrice } from "./isOtherPrice";

export const OTHER_PRICE_MESSAGE = "가격이 바뀌었어요. 확인한 뒤 다시 눌러 주세요";

/** Nothing is sold at a price that its reader hasn't seen. */
export function refuseOtherPrice(shownPrice: unknown, price: number) {
  if (isOtherPrice(shownPrice, price))
    throw new HttpError(409, "Another price", { code: PRICE_HAS_CHANGED, userMessage: OTHER_PRICE_MESSAGE });
}
