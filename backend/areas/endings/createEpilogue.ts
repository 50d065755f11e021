/*
 * Builds the record of an ending that a reader has just reached, with the standard card as its
 * only and primary one. The content starts empty and is filled in by the writer, which also stores
 * the record.
 */
import { randomUUID } from "node:crypto";
import type { EndingCardInfo } from "@/features/collectedEndings/records";
import type { ParameterSnapshot } from "@/features/storyRooms/records";
import type { StoredEpilogue } from "./createEpilogues";
import type { Ending } from "./describeEndings";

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

/**
 * Indexed by the number of earlier readers, so 0 gives FIRST.
 */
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
  // With `before` at 2 the place is THIRD and the picture is rank_3.webp. From 5 on the place is
  // undefined and the card gets no ranking fields.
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
  // `isLegacy` follows from a missing rarity picture, which `describeEndings` leaves out for the
  // endings it lists as legacy.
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
