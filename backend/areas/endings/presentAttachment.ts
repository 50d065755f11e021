/*
 * Flattens one card of a stored epilogue, with the epilogue's title and rarity, into the single
 * record that a comment shows.
 */
import type { AttachedEndingCard, CommentEndingCardAttachment } from "@/features/comments/records";
import type { World } from "../../world";
import { createEpilogues } from "./createEpilogues";

/** The card under a comment. A hidden epilogue's text goes to nobody. */
export function presentAttachment(
  world: World,
  { endingCardId, epilogueId, isContentHidden }: CommentEndingCardAttachment,
): AttachedEndingCard | undefined {
  const epilogue = world.part(createEpilogues).get(epilogueId);
  // Own cards can be deleted while a comment still names them; the epilogue's first card then
  // stands in.
  const card = epilogue?.endingCards.find(({ _id }) => _id === endingCardId) ?? epilogue?.endingCards[0];
  if (!epilogue || !card) return undefined;
  // The id is sent as endingCardId instead, and isCustom and clearRanking are left out of the
  // answer.
  const { _id, isCustom, clearRanking, ...pictures } = card;
  return {
    ...pictures,
    endingCardId: _id,
    epilogueId,
    isContentHidden,
    title: epilogue.title,
    ...(!isContentHidden && { content: epilogue.content }),
    rarity: epilogue.rarity,
    endingCardCount: epilogue.endingCards.length,
  };
}
