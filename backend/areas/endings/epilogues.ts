import { randomUUID } from "node:crypto";
import type { EndingCardInfo, EndingRarity, Epilogue } from "@/features/collectedEndings/records";
import type { AttachedEndingCard, CommentEndingCardAttachment } from "@/features/comments/records";
import type { ChatMessage, ParameterSnapshot } from "@/features/storyChat/records";
import type { World } from "../../world";
import type { StoredStory } from "../content/catalogue";
import { describeEndings, type Ending, getCardPictures } from "./describeEndings";

export type StoredEpilogue = Omit<Epilogue, "endingCardCount" | "primaryEndingCard"> & {
  userId: string;
  storyId: string;
  /** The story's version that the user played. */
  snapshotId: string;
  baseSetId: string;
  baseEndingId: string;
  primaryCardId: string;
  /** The number of users who reached the ending earlier. */
  before: number;
};

export type CardJob = {
  requestId: string;
  epilogueId: string;
  status: "RUNNING" | "COMPLETED" | "FAILED";
  imageUrl?: string;
};

/** Users who have already reached each ending of a seeded story. */
const SEEDED_PLAYERS: Record<EndingRarity, number> = { R: 40, SR: 4, SSR: 1 };

/** Epilogues are collected endings: the written text and its cards. */
export function createEpilogues() {
  const stored = new Map<string, StoredEpilogue>();
  return {
    add: (epilogue: StoredEpilogue) => void stored.set(epilogue._id, epilogue),
    find: (userId: string, id: string) => {
      const epilogue = stored.get(id);
      return epilogue?.userId === userId ? epilogue : undefined;
    },
    get: (id: string) => stored.get(id),
    /** A user's epilogues of one story, the latest first. */
    of: (userId: string, storyId: string) =>
      [...stored.values()]
        .filter((each) => each.userId === userId && each.storyId === storyId)
        .sort((a, b) => b.createdAt.localeCompare(a.createdAt)),
    countBefore(userId: string, { baseEndingId, rarity }: Ending, isSeeded: boolean): number {
      const reached = [...stored.values()].filter((each) => each.baseEndingId === baseEndingId);
      const own = reached.find((each) => each.userId === userId);
      const first = isSeeded ? SEEDED_PLAYERS[rarity] : 0;
      return own?.before ?? Math.max(first, ...reached.map(({ before }) => before + 1));
    },
    ofStory: (storyId: string) => [...stored.values()].filter((each) => each.storyId === storyId),
    /** The ids of all endings that a user has reached. */
    reachedBy: (userId: string) =>
      [...stored.values()].filter((each) => each.userId === userId).map(({ baseEndingId }) => baseEndingId),
    /** Orders of custom cards by request id. */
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

type NewEpilogue = {
  userId: string;
  storyId: string;
  snapshotId: string;
  baseSetId: string;
  ending: Ending;
  stats?: ParameterSnapshot[];
  before: number;
};

const RANKS = ["FIRST", "SECOND", "THIRD", "FOURTH", "FIFTH"] as const;

/** Creates an epilogue without its text. */
export function createEpilogue({
  userId,
  storyId,
  snapshotId,
  baseSetId,
  ending,
  stats = [],
  before,
}: NewEpilogue): StoredEpilogue {
  const clearRanking = RANKS[before];
  const card: EndingCardInfo = {
    _id: randomUUID(),
    ...ending.endingCard,
    isCustom: false,
    stats: stats.map(({ iconUrl, colorHexCode, value, unit = "" }) => ({
      iconUrl,
      colorHexCode,
      value: `${value}${unit}`,
    })),
    ...(clearRanking && { clearRankingImageUrl: `/cdn/endings/rank_${before + 1}.webp`, clearRanking }),
  };
  return {
    _id: randomUUID(),
    userId,
    storyId,
    snapshotId,
    baseSetId,
    baseEndingId: ending.baseEndingId,
    title: ending.name,
    content: "",
    createdAt: new Date().toISOString(),
    rarity: ending.rarity,
    hint: ending.hint,
    isLegacy: !ending.endingCard.rarityImageUrl,
    endingCards: [card],
    primaryCardId: card._id,
    before,
  };
}

/** Adds a custom card and makes it the primary one. */
export function addCard(epilogue: StoredEpilogue, _id: string = randomUUID()) {
  const primary = getPrimaryCard(epilogue);
  const folder = primary.endingImageUrl?.replace(/[^/]+$/, "");
  const card = { ...primary, ...getCardPictures(`${folder}own-${_id}.webp`), _id, isCustom: true };
  epilogue.endingCards.push(card);
  epilogue.primaryCardId = _id;
  return card;
}

/** Marks an epilogue whose ending was removed or regraded in the story's newest version. */
export async function reviewEpilogue(story: StoredStory, epilogue: StoredEpilogue) {
  const endings = await describeEndings(story, story._id, epilogue.baseSetId);
  const ending = endings.find(({ baseEndingId }) => baseEndingId === epilogue.baseEndingId);
  epilogue.isDeletedEnding = !ending;
  epilogue.isRarityChangedEnding = ending !== undefined && ending.rarity !== epilogue.rarity;
}

/** Runs after a story was published again. */
export const reviewEpilogues = (world: World, story: StoredStory) =>
  Promise.all(
    world
      .part(createEpilogues)
      .ofStory(story._id)
      .map((epilogue) => reviewEpilogue(story, epilogue)),
  );

/** Adds the current epilogue to a message that reached an ending. */
export function presentMessage(world: World, message: ChatMessage): ChatMessage {
  const epilogue = world.part(createEpilogues).get(message.endingInfo?.epilogue?._id ?? "");
  if (!epilogue) return message;
  return {
    ...message,
    endingInfo: { isReached: true, epilogue: presentEpilogue(epilogue) },
    customEndingCardRequestId: epilogue.requestId,
  };
}

/** The ending card attached to a comment. The text of hidden epilogues isn't sent. */
export function presentAttachment(
  world: World,
  { endingCardId, epilogueId, isContentHidden }: CommentEndingCardAttachment,
): AttachedEndingCard | undefined {
  const epilogue = world.part(createEpilogues).get(epilogueId);
  const card = epilogue?.endingCards.find(({ _id }) => _id === endingCardId) ?? epilogue?.endingCards[0];
  if (!epilogue || !card) return undefined;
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
