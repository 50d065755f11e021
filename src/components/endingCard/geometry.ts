import type { ClearRanking, EndingStat } from "@/features/collectedEndings/records";

/** Width by height of every ending card. */
export const CARD_ASPECT_RATIO = 67 / 98;
/** On wide windows a card grows no further. */
export const MAX_CARD_WIDTH = 350;
export const CORNER = 16;

const RARITY_RATIO = 50 / 77;
const RANK_RATIO = 75 / 46;
const RANK_INSET = 17 / 335;

/** The grade's frame stands in the upper left corner. */
export const getRarityPlace = (width: number) => ({ x: 0, y: 0, width, height: width * RARITY_RATIO });

/** The rank's mark hangs from the upper edge. */
export const getRankPlace = (width: number, cardWidth: number) => ({
  x: cardWidth - width - cardWidth * RANK_INSET,
  y: 0,
  width,
  height: width * RANK_RATIO,
});

export const MAX_VISIBLE_STATS = 2;
export const BADGE_HEIGHT = 28;
export const BADGE_BETWEEN_GAP = 8;
export const BADGE_PLACE = { bottom: 20, left: 16 };

export const CARD_SHADOW = { boxShadow: "10px 20px 20px rgba(0, 0, 0, 0.25)" } as const;

/** What the front of an ending card shows. */
export type CardFace = {
  imageUrl?: string;
  width: number;
  endingCardCount?: { value?: number; bottom?: number; left?: number; right?: number };
  rarity?: { imageUrl?: string; width?: number };
  rank?: { imageUrl?: string; width?: number; value?: ClearRanking };
  statBadge?: { stats?: EndingStat[]; bottom?: number; left?: number };
};
