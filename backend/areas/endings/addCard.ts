import { randomUUID } from "node:crypto";
import { getPrimaryCard, type StoredEpilogue } from "./createEpilogues";
import { getCardPictures } from "./describeEndings";

/** Gives an epilogue a card of its reader's own, which then stands for it. */
export function addCard(epilogue: StoredEpilogue, _id: string = randomUUID()) {
  const primary = getPrimaryCard(epilogue);
  const [, folder, light] = /^(.*\/).*-(\d+)\.webp$/.exec(primary.endingImageUrl ?? "") ?? [];
  const card = {
    ...primary,
    // The same cover in the next light.
    ...getCardPictures(`${folder}own-${_id}-${Number(light) + 1}.webp`),
    _id,
    isCustom: true,
  };
  epilogue.endingCards.push(card);
  epilogue.primaryCardId = _id;
  return card;
}
