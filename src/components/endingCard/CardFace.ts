/*
 * Describes the picture of a card and the layers on it. Only `width` is required at the top level,
 * so a layer that is left out is undefined.
 */
import type { ClearRanking, EndingStat } from "@/features/collectedEndings/records";

/** What the front of an ending card shows. */
export type CardFace = {
  imageUrl?: string;
  width: number;
  endingCardCount?: { value?: number; bottom?: number; left?: number; right?: number };
  rarity?: { imageUrl?: string; width?: number };
  rank?: { imageUrl?: string; width?: number; value?: ClearRanking };
  statBadge?: { stats?: EndingStat[]; bottom?: number; left?: number };
};
