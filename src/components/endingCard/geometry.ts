import type { ClearRanking, EndingStat } from "@/features/collectedEndings/records";

/** Width by height of every ending card. */
export const CARD_ASPECT_RATIO = 67 / 98;
export const MAX_CARD_WIDTH = 350;
export const CARD_RADIUS = 16;

const RARITY_RATIO = 50 / 77;
const RANK_RATIO = 75 / 46;
const RANK_INSET = 17 / 335;

/** The rarity's image in the top left corner. */
export const getRarityFrame = (width: number) => ({ x: 0, y: 0, width, height: width * RARITY_RATIO });

/** The rank's image at the top right. */
export const getRankFrame = (width: number, cardWidth: number) => ({
  x: cardWidth - width - cardWidth * RANK_INSET,
  y: 0,
  width,
  height: width * RANK_RATIO,
});

export const MAX_VISIBLE_STATS = 2;
export const BADGE_HEIGHT = 28;
export const BADGE_BETWEEN_GAP = 8;
export const BADGE_POSITION = { bottom: 20, left: 16 };

export const CARD_SHADOW = { boxShadow: "10px 20px 20px rgba(0, 0, 0, 0.25)" } as const;

/** The contents of a card's front. */
export type CardFace = {
  imageUrl?: string;
  width: number;
  endingCardCount?: { value?: number; bottom?: number; left?: number; right?: number };
  rarity?: { imageUrl?: string; width?: number };
  rank?: { imageUrl?: string; width?: number; value?: ClearRanking };
  statBadge?: { stats?: EndingStat[]; bottom?: number; left?: number };
};
