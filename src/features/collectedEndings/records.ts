/** The grade of an ending. */
export type EndingRarity = "R" | "SR" | "SSR";

/** Among the first five readers who got an ending's card. */
export type ClearRanking = "FIRST" | "SECOND" | "THIRD" | "FOURTH" | "FIFTH";

export type EndingStat = { iconUrl: string; colorHexCode: string; value: number | string };

export type EndingCardInfo = {
  _id: string;
  endingImageUrl?: string;
  blurredEndingImageUrl?: string;
  /** Absent on cards from before there were rarities. */
  rarityImageUrl?: string;
  clearRankingImageUrl?: string;
  clearRanking?: ClearRanking;
  stats?: EndingStat[];
  /** Made for the reader, not the ending's own. */
  isCustom?: boolean;
};

/** One ending of a starting set, reached or not. */
export type CollectedEnding = {
  baseEndingId: string;
  name: string;
  hint?: string;
  rarity?: EndingRarity;
  isCollected: boolean;
  endingCard: Omit<EndingCardInfo, "_id" | "isCustom">;
};

/** The closing text that a chat earned, with its cards. */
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
  /** A custom card that is still being made. */
  requestId?: string;
  isEpilogueGenerationError?: boolean;
  isDeletedEnding?: boolean;
  isRarityChangedEnding?: boolean;
};

/** A way into a story, with endings of its own. */
export type CollectedStartingSet = { baseSetId: string; name: string };

export type CollectedEndingsBaseInfo = {
  startingSets?: CollectedStartingSet[];
  endingCards?: EndingCardInfo[];
};

export type ShareBaseInfo = { collectedStartingSets?: CollectedStartingSet[]; isShareable?: boolean };

export type EpiloguePage = {
  list?: Epilogue[];
  /** Of the whole list; the first page's holds. */
  totalCount?: number;
  nextCursor?: string | null;
};

export type EpilogueOrder = "newest" | "oldest";

/** What a reader's own card costs. */
export type CustomEndingCardCostInfo = {
  originalPrice: number;
  /** When it differs for now. */
  currentPrice?: number;
  /** Cards that are still free. */
  remainingDiscountCount?: number;
  /** A note at the button. */
  tooltipContent?: string;
};

/** Any other status than the two last ones: it is still being made. */
export type CustomEndingCardStatus = {
  status: "COMPLETED" | "FAILED" | (string & {});
  imageUrl?: string;
};
