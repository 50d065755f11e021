import { randomUUID } from "node:crypto";
import type { EndingCardInfo, EndingRarity, Epilogue } from "@/features/collectedEndings/records";
import type { AttachedEndingCard, CommentEndingCardAttachment } from "@/features/comments/records";
import type { ChatMessage, ParameterSnapshot } from "@/features/storyRooms/records";
import type { World } from "../../world";
import type { StoredStory } from "../content/catalogue";
import { describeEndings, type Ending, getCardPictures } from "./describeEndings";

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

type Reached = {
  userId: string;
  storyId: string;
  snapshotId: string;
  baseSetId: string;
  ending: Ending;
  /** Where the story's parameters stood. */
  stats?: ParameterSnapshot[];
  /** How many have reached it before this reader. */
  before: number;
};

const PLACES = ["FIRST", "SECOND", "THIRD", "FOURTH", "FIFTH"] as const;

/** The record of a reached ending, before its text is written. */
export function createEpilogue({
  userId,
  storyId,
  snapshotId,
  baseSetId,
  ending,
  stats = [],
  before,
}: Reached): StoredEpilogue {
  const place = PLACES[before];
  const card: EndingCardInfo = {
    _id: randomUUID(),
    ...ending.endingCard,
    isCustom: false,
    stats: stats.map(({ iconUrl, colorHexCode, value, unit = "" }) => ({
      iconUrl,
      colorHexCode,
      value: `${value}${unit}`,
    })),
    ...(place && { clearRankingImageUrl: `/cdn/endings/rank_${before + 1}.webp`, clearRanking: place }),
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

/** Gives an epilogue a card of its reader's own, which then stands for it. */
export function addCard(epilogue: StoredEpilogue, _id: string = randomUUID()) {
  const primary = getPrimaryCard(epilogue);
  const folder = primary.endingImageUrl?.replace(/[^/]+$/, "");
  const card = { ...primary, ...getCardPictures(`${folder}own-${_id}.webp`), _id, isCustom: true };
  epilogue.endingCards.push(card);
  epilogue.primaryCardId = _id;
  return card;
}

/** Tells what has become of a reached ending in the newest version of its story. */
export async function reviewEpilogue(story: StoredStory, epilogue: StoredEpilogue) {
  const endings = await describeEndings(story, story._id, epilogue.baseSetId);
  const ending = endings.find(({ baseEndingId }) => baseEndingId === epilogue.baseEndingId);
  epilogue.isDeletedEnding = !ending;
  epilogue.isRarityChangedEnding = ending !== undefined && ending.rarity !== epilogue.rarity;
}

/** Once a story has been changed. */
export const reviewEpilogues = (world: World, story: StoredStory) =>
  Promise.all(
    world
      .part(createEpilogues)
      .ofStory(story._id)
      .map((epilogue) => reviewEpilogue(story, epilogue)),
  );

/** An answer with the ending that it led to, as that stands now. */
export function presentMessage(world: World, message: ChatMessage): ChatMessage {
  const epilogue = world.part(createEpilogues).get(message.endingInfo?.epilogue?._id ?? "");
  if (!epilogue) return message;
  return {
    ...message,
    endingInfo: { isReached: true, epilogue: presentEpilogue(epilogue) },
    customEndingCardRequestId: epilogue.requestId,
  };
}

/** The card under a comment. A hidden epilogue's text goes to nobody. */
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
