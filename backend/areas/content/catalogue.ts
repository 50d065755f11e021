import type { Character, ContentBadge, Creator, Genre, ImageSet, Story } from "@/features/content/records";
import { createRandom } from "../../covers/random";
import { characters as characterSeeds } from "../../seed/characters";
import { PERSON_WHO_LEFT, people } from "../../seed/people";
import { stories as storySeeds } from "../../seed/stories";
import { details } from "../../seed/stories/details";
import { editions } from "../../seed/stories/editions";
import { type GenreName, genres } from "../../seed/stories/genres";
import { pages } from "../../seed/stories/pages";
import { createStartingSets } from "./createStartingSets";

/** What the catalogue keeps; the viewer's own marks are added when it is asked. */
type Stored<Record> = Omit<Record, "isLiked" | "isDisliked" | "isMyContent"> & { createdAt: string };
export type StoredStory = Stored<Story>;
export type StoredCharacter = Stored<Character>;

const DAY_MS = 24 * 60 * 60 * 1000;

export const getGenre = (name: GenreName, isFanfic = false): Genre => ({
  _id: `genre-${name}`,
  name: genres[name],
  type: isFanfic ? "fanfic" : "original",
});

export function getCreator(id: string): Creator {
  const index = people.findIndex((person) => person.id === id);
  const person = people[index];
  if (!person) throw new Error(`No such author: ${id}`);
  return {
    nickname: person.nickname,
    isCertifiedCreator: index % 3 === 1,
    profileId: `profile-${id}`,
    userId: `user-${id}`,
    zorliUid: id,
    isWithdrawn: id === PERSON_WHO_LEFT,
  };
}

const getPictures = (kind: string, id: string, shape: string, isAnimated = false): ImageSet => {
  const path = `/cdn/${kind}/${id}/${shape}`;
  const animated = `${path}-animated.webp`;
  return {
    origin: `${path}.webp`,
    w600: `${path}.webp`,
    w200: `${path}_w200.webp`,
    ...(isAnimated && { gif: animated, gif600: animated }),
  };
};

const ENDINGS = 4;

/** The few works that everybody talks about wear a badge. */
const MUCH_LIKED = 45_000;
const TALK_BADGE: ContentBadge = { content: { type: "lottie", url: "/cdn/badges/talk.json" } };

/** Numbers that look lived with, the same at each start. New works have small ones. */
function getCounts(id: string, isNew = false) {
  const { between } = createRandom(`${id} counts`);
  const fame = between(0.05, 1) ** 3;
  const count = (most: number) => Math.round(fame * most * between(0.7, 1.3));
  const counts = {
    likeCount: count(48_000),
    commentCount: count(3_200),
    totalMessageCount: count(9_400_000),
    imageCount: Math.round(between(0, 1) ** 2 * 80),
  };
  const age = Math.floor(isNew ? between(0, 20) : between(40, 440));
  const createdAt = new Date(new Date().setHours(0, 0, 0, 0) - age * DAY_MS).toISOString();
  if (!isNew) return { ...counts, createdAt };
  const likeCount = Math.round((age + 1) * between(2, 30));
  return {
    likeCount,
    commentCount: Math.round(likeCount * between(0.04, 0.15)),
    totalMessageCount: Math.round(likeCount * between(40, 140)),
    imageCount: Math.round(between(0, 9)),
    createdAt,
  };
}

export function createStory(seed: (typeof storySeeds)[number]): StoredStory {
  const { imageCount, ...counts } = getCounts(seed.id, seed.isNew);
  const isFanfic = seed.fanficOf !== undefined;
  const { update, hasClosedComments = false, hasNoPortrait } = pages[seed.id] ?? {};
  return {
    _id: seed.id,
    name: seed.name,
    simpleDescription: seed.teaser,
    detailDescription: details[seed.id],
    profileImage: getPictures("stories", seed.id, "square", seed.isAnimated),
    ...(!hasNoPortrait && {
      portraitImage: getPictures("stories", seed.id, "portrait", seed.isAnimated),
    }),
    creator: getCreator(seed.author),
    userId: `user-${seed.author}`,
    zorliUid: seed.author,
    genre: getGenre(seed.genre, isFanfic),
    target: { name: seed.target },
    chatType: { name: "스토리" },
    categories: [seed.genre, ...(seed.alsoIn ?? [])].map((name) => ({ name: genres[name] })),
    promptTemplate: { name: "소설" },
    tags: seed.tags,
    isAdult: seed.isAdult ?? false,
    hasImage: imageCount > 0,
    imageCount,
    ...counts,
    endingCount: ENDINGS,
    isCommentBlocked: hasClosedComments,
    visibility: "public",
    status: "active",
    original: { isOriginal: seed.isOriginal ?? false },
    fanfic: { isFanfic },
    ...(counts.likeCount > MUCH_LIKED && { badges: [TALK_BADGE] }),
    originContentTitle: seed.fanficOf,
    ...(update && {
      updateInfo: {
        version: update.version,
        releaseNote: update.note,
        releasedAt: new Date(Date.now() - update.daysAgo * DAY_MS).toISOString(),
      },
    }),
    startingSets: createStartingSets(seed),
    defaultStartingSetName: "처음부터",
  };
}

export function createCharacter(seed: (typeof characterSeeds)[number]): StoredCharacter {
  return {
    _id: seed.id,
    name: seed.name,
    simpleDescription: seed.teaser,
    profileImage: getPictures("characters", seed.id, "square"),
    creator: getCreator(seed.author),
    tags: seed.tags,
    genre: getGenre(seed.genre),
    target: seed.target,
    ...getCounts(seed.id, seed.isNew),
    isCommentBlocked: false,
    visibility: "public",
    status: "active",
    initialMessages: [{ role: "assistant", content: seed.greeting }],
    original: { isOriginal: seed.isOriginal ?? false },
  };
}

/** First versions and drafts, behind their story. */
const createEditions = (stories: Map<string, StoredStory>) =>
  editions.flatMap(({ id, of, ...edition }): StoredStory[] => {
    const story = stories.get(of);
    const { imageCount, ...counts } = getCounts(id, true);
    return story ? [{ ...story, ...counts, ...edition, _id: id, badges: undefined }] : [];
  });

export function createCatalogue() {
  const stories = new Map(storySeeds.map((seed) => [seed.id, createStory(seed)]));
  for (const edition of createEditions(stories)) stories.set(edition._id, edition);
  return {
    stories,
    characters: new Map(characterSeeds.map((seed) => [seed.id, createCharacter(seed)])),
    /** Which characters a story's page names. */
    castOf: (storyId: string) =>
      characterSeeds.filter((seed) => seed.storyId === storyId).map(({ id }) => id),
  };
}
