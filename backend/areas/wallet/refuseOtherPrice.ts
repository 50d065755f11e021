import { type AnswerPrice, writePrice } from "@/lib/answerPrice";
import { PRICE_HAS_CHANGED } from "@/lib/PRICE_HAS_CHANGED";
import { HttpError } from "../../core/HttpError";
import { isOtherPrice } from "./isOtherPrice";

/** It covers what else names the price on a phone. */
export const explainOtherPrice = (price: AnswerPrice) =>
  `가격이 ${writePrice(price)}로 바뀌었어요.\n확인한 뒤 다시 눌러 주세요`;

/** Nothing is sold at a price that its reader hasn't seen. */
export function refuseOtherPrice(shownPrice: unknown, price: number) {
  if (isOtherPrice(shownPrice, price))
    throw new HttpError(409, "Another price", {
      code: PRICE_HAS_CHANGED,
      userMessage: explainOtherPrice({ usual: price, most: price }),
    });
}
