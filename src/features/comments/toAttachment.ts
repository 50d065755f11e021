import type { CommentEndingCardAttachment } from "./records";

/** What the server takes of an ending's card. */
export const toAttachment = ({
  endingCardId,
  epilogueId,
  isContentHidden,
}: CommentEndingCardAttachment): CommentEndingCardAttachment => ({
  endingCardId,
  epilogueId,
  isContentHidden,
});
