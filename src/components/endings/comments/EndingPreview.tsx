/*
 * Previews the ending of a comment being written, as a picture if there is one and otherwise as a
 * plain chip.
 */
import { useState } from "react";
import type { EndingSlots } from "@/components/comments/EndingSlots";
import { InputChip } from "@/components/comments/InputChip";
import { EpiloguePreview } from "@/components/endingShare/EpiloguePreview";

/**
 * The image URLs are read on the first render only. To show another ending, the parent must mount
 * a new preview.
 */
export const EndingPreview: EndingSlots["Preview"] = ({ endingCard, disabled, onRemove }) => {
  // A refused comment comes back without its pictures.
  const [{ endingImageUrl, rarityImageUrl }] = useState(endingCard);
  return endingImageUrl ? (
    <EpiloguePreview {...{ endingImageUrl, rarityImageUrl }} isDeletable={!disabled} onDelete={onRemove} />
  ) : (
    <InputChip label="엔딩 카드" removeLabel="엔딩 카드 빼기" disabled={disabled} onRemove={onRemove} />
  );
};
