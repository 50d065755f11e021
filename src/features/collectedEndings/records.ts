/** One ending of a starting set, reached or not. */
export type CollectedEnding = {
  baseEndingId: string;
  name: string;
  hint?: string;
  rarity?: "R" | "SR" | "SSR";
  isCollected: boolean;
  endingCard: {
    endingImageUrl?: string;
    blurredEndingImageUrl?: string;
    /** Absent on cards from before there were rarities. */
    rarityImageUrl?: string;
  };
};
