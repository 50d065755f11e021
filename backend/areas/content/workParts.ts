/*
 * Builds the parts that stored works have in common: genre, picture addresses, numbers and release
 * information. The numbers come from a random generator seeded with the work's id, while dates are
 * counted back from today and so move along with the calendar.
 */
import type { ContentUpdateInfo, Genre } from "@/features/content/records";
import type { ImageSet } from "@/lib/ImageSet";
import { daysAgo } from "../../core/time";
import { createRandom } from "../../covers/random";
import { type GenreName, genres } from "../../seed/stories/genres";
import { getSizes } from "../pictures/settings";

/** A work without the fields that depend on the author or viewer. */
export type Stored<Record> = Omit<Record, "isLiked" | "isDisliked" | "isMyContent" | "creator" | "userId"> & {
  /** Id of the author. */
  zorliUid: string;
  createdAt: string;
};

const DAY_MS = 24 * 60 * 60 * 1000;

export const getGenre = (name: GenreName, isFanfic = false): Genre => ({
  _id: `genre-${name}`,
  name: genres[name],
  type: isFanfic ? "fanfic" : "original",
});

/**
 * The kind "stories", id "a" and shape "square" give /cdn/stories/a/square.webp as the base for
 * the sizes. Both gif fields share one animated file, and are absent without isAnimated.
 */
export const getPictures = (kind: string, id: string, shape: string, isAnimated = false): ImageSet => {
  const path = `/cdn/${kind}/${id}/${shape}`;
  const animated = `${path}-animated.webp`;
  return {
    ...getSizes(`${path}.webp`),
    ...(isAnimated && { gif: animated, gif600: animated }),
  };
};

/** Realistic numbers, always the same for a work. New works have small ones. */
export function getCounts(id: string, isNew = false) {
  const { between } = createRandom(`${id} counts`);
  // Cubing makes high numbers rare: a draw of 0.5 gives 0.125, so likes land between 4,200 and
  // 7,800 of the possible 48,000 and more.
  const popularity = between(0.05, 1) ** 3;
  const count = (max: number) => Math.round(popularity * max * between(0.7, 1.3));
  const counts = {
    likeCount: count(48_000),
    commentCount: count(3_200),
    totalMessageCount: count(9_400_000),
    imageCount: Math.round(between(0, 8)),
  };
  const age = Math.floor(isNew ? between(0, 20) : between(40, 440));
  // Counting from midnight keeps the date the same for the whole day.
  const createdAt = new Date(new Date().setHours(0, 0, 0, 0) - age * DAY_MS).toISOString();
  if (!isNew) return { ...counts, createdAt };
  // Adding one gives a work from today likes as well, 2 to 30 of them. Comments and messages are
  // derived from the likes to stay in proportion.
  const likeCount = Math.round((age + 1) * between(2, 30));
  return {
    likeCount,
    commentCount: Math.round(likeCount * between(0.04, 0.15)),
    totalMessageCount: Math.round(likeCount * between(40, 140)),
    imageCount: Math.round(between(0, 8)),
    createdAt,
  };
}

type Update = { version: number; note?: string; daysAgo: number };

/**
 * The field is renamed to days because daysAgo is the imported function that is called below.
 */
export const createUpdateInfo = ({ version, note, daysAgo: days }: Update): ContentUpdateInfo => ({
  version,
  releaseNote: note,
  releasedAt: daysAgo(days),
});
