import type { EndingCardInfo, EndingRarity, Epilogue } from "@/features/collectedEndings/records";
import type { Ending } from "./describeEndings";

export type StoredEpilogue = Omit<Epilogue, "endingCardCount" | "primaryEndingCard"> & {
  userId: string;
  storyId: string;
  /** The version that led to it. */
  snapshotId: string;
  baseSetId: string;
  baseEndingId: string;
  primaryCardId: string;
  /** How many readers had reached the ending before this one. */
  before: number;
};

export type CardJob = {
  requestId: string;
  epilogueId: string;
  status: "RUNNING" | "COMPLETED" | "FAILED";
  imageUrl?: string;
};

/** The seeded stories have been played before. */
const EARLIER_READERS: Record<EndingRarity, number> = { R: 40, SR: 4, SSR: 1 };

/** The endings that readers have reached, each with its text and its cards. */
export function createEpilogues() {
  const stored = new Map<string, StoredEpilogue>();
  return {
    add: (epilogue: StoredEpilogue) => void stored.set(epilogue._id, epilogue),
    find: (userId: string, id: string) => {
      const epilogue = stored.get(id);
      return epilogue?.userId === userId ? epilogue : undefined;
    },
    get: (id: string) => stored.get(id),
    /** One reader's of one story, the latest first. */
    of: (userId: string, storyId: string) =>
      [...stored.values()]
        .filter((each) => each.userId === userId && each.storyId === storyId)
        .sort((a, b) => b.createdAt.localeCompare(a.createdAt)),
    /** How many had reached an ending before a reader came to it first. */
    countBefore(userId: string, { baseEndingId, rarity }: Ending, isSeeded: boolean): number {
      const reached = [...stored.values()].filter((each) => each.baseEndingId === baseEndingId);
      const own = reached.find((each) => each.userId === userId);
      const first = isSeeded ? EARLIER_READERS[rarity] : 0;
      return own?.before ?? Math.max(first, ...reached.map(({ before }) => before + 1));
    },
    /** Every reader's of one story. */
    ofStory: (storyId: string) => [...stored.values()].filter((each) => each.storyId === storyId),
    /** The endings that one reader has reached, in whichever story. */
    reachedBy: (userId: string) =>
      [...stored.values()].filter((each) => each.userId === userId).map(({ baseEndingId }) => baseEndingId),
    /** Cards that are being made, or were, by their request. */
    jobs: new Map<string, CardJob>(),
  };
}

export const getPrimaryCard = ({ endingCards, primaryCardId }: StoredEpilogue): EndingCardInfo =>
  endingCards.find(({ _id }) => _id === primaryCardId) ??
  (endingCards.find(({ isCustom }) => !isCustom) as EndingCardInfo);

export function presentEpilogue(epilogue: StoredEpilogue): Epilogue {
  const { userId, storyId, snapshotId, primaryCardId, before, ...record } = epilogue;
  return {
    ...record,
    endingCardCount: record.endingCards.length,
    primaryEndingCard: getPrimaryCard(epilogue),
  };
}
