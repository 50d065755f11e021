import { randomUUID } from "node:crypto";
import { getPrimaryCard, type StoredEpilogue } from "./createEpilogues";
import { getCardPictures } from "./describeEndings";

/** Gives an epilogue a card of its reader's own, which then stands for it. */
export function addCard(epilogue: StoredEpilogue, _id: string = randomUUID()) {
  const primary = getPrimaryCard(epilogue);
  const folder = primary.endingImageUrl?.replace(/[^/]+$/, "");
  const card = { ...primary, ...getCardPictures(`${folder}own-${_id}.webp`), _id, isCustom: true };
  epilogue.endingCards.push(card);
  epilogue.primaryCardId = _id;
  return card;
}
