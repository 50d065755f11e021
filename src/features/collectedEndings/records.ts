export type EndingRarity = "R" | "SR" | "SSR";

/** The rank among the first five users who reached an ending. */
export type ClearRanking = "FIRST" | "SECOND" | "THIRD" | "FOURTH" | "FIFTH";

export type EndingStat = { iconUrl: string; colorHexCode: string; value: number | string };

export type EndingCardInfo = {
  _id: string;
  endingImageUrl?: string;
  blurredEndingImageUrl?: string;
  /** Absent on legacy cards. */
  rarityImageUrl?: string;
  clearRankingImageUrl?: string;
  clearRanking?: ClearRanking;
  stats?: EndingStat[];
  /** Generated for the user. Each ending also has a default card. */
  isCustom?: boolean;
};

/** One ending of a starting set, collected or not. */
export type CollectedEnding = {
  baseEndingId: string;
  name: string;
  hint?: string;
  rarity?: EndingRarity;
  isCollected: boolean;
  endingCard: Omit<EndingCardInfo, "_id" | "isCustom">;
};

/** The final text of a chat that reached an ending, with its cards. */
export type Epilogue = {
  _id: string;
  baseSetId?: string;
  baseEndingId?: string;
  title: string;
  content: string;
  createdAt: string;
  rarity?: EndingRarity;
  hint?: string;
  isLegacy?: boolean;
  endingCardCount: number;
  primaryEndingCard: EndingCardInfo;
  endingCards: EndingCardInfo[];
  /** The custom card that is being generated. */
  requestId?: string;
  isEpilogueGenerationError?: boolean;
  isDeletedEnding?: boolean;
  isRarityChangedEnding?: boolean;
};

/** A story's beginning. Each has its own endings. */
export type CollectedStartingSet = { baseSetId: string; name: string };

export type CollectedEndingsBaseInfo = {
  startingSets?: CollectedStartingSet[];
  endingCards?: EndingCardInfo[];
};

export type ShareBaseInfo = { collectedStartingSets?: CollectedStartingSet[]; isShareable?: boolean };

export type EpiloguePage = {
  list?: Epilogue[];
  /** Of the whole list. Only the first page's value is used. */
  totalCount?: number;
  nextCursor?: string | null;
};

export type EpilogueOrder = "newest" | "oldest";

export type CustomEndingCardCostInfo = {
  originalPrice: number;
  /** Absent when it equals the original price. */
  currentPrice?: number;
  /** The number of free cards left. */
  remainingDiscountCount?: number;
  tooltipContent?: string;
};

/** Any other status means that the card is being generated. */
export type CustomEndingCardStatus = {
  status: "COMPLETED" | "FAILED" | (string & {});
  imageUrl?: string;
};
