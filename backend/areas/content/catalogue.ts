/*
 * Builds the in-memory catalogue of stories and characters from seed data. Each story seed becomes
 * a full record first, and editions are then derived by copying those finished records, so the
 * order in `createCatalogue` matters. Characters come ready-made from `createCharacters`. The
 * returned maps hold live, mutable records: counting a play, for example, raises a number directly
 * in them. The two lookups that link characters to stories start from the character seeds.
 */
import { josa } from "es-hangul";
import type { ContentBadge, StartingSet, Story } from "@/features/content/records";
import { characters as characterSeeds } from "../../seed/characters";
import { editions as characterEditions } from "../../seed/characters/pages";
import { stories as storySeeds } from "../../seed/stories";
import { details } from "../../seed/stories/details";
import { genres } from "../../seed/stories/genres";
import { editions, pages } from "../../seed/stories/pages";
import type { StorySeed } from "../../seed/stories/StorySeed";
import { createCharacters } from "./createCharacters";
import { createUpdateInfo, getCounts, getGenre, getPictures, type Stored } from "./workParts";

/**
 * `josa` appends the particle that fits the name's last syllable: "와" after a vowel, "과" after a
 * final consonant.
 */
const getPlayGuide = ({ lead }: StorySeed) => `${josa(lead, "와/과")} 함께 이야기를 써 내려가 보세요.

• 대사는 "따옴표" 안에, 행동은 그대로 써 주세요.
• 막히면 추천 답변을 눌러 보세요. 고쳐서 보내도 좋아요.
• 답변이 아쉬우면 다시 받아 보고, 마음에 드는 쪽으로 이어 가세요.
• 물건을 건네 보세요. 잊을 만하면 다시 나와요.
• 이름을 알려 주면 이름으로 불러 줘요.
• 중요한 약속은 유저 노트에 적어 두세요.

결말은 하나가 아니에요. 서두르지 마세요.`;

/** Starting points of a story. */
function createStartingSets(seed: StorySeed): StartingSet[] {
  const { id, prologue, firstReplies, secondWay } = seed;
  const first: StartingSet = {
    _id: `${id}-set-1`,
    baseSetId: `${id}-base-1`,
    name: "처음부터",
    initialMessages: [prologue],
    playGuide: getPlayGuide(seed),
    replySuggestions: firstReplies,
  };
  // Missing ways are removed before numbering, so ids have no gaps: a third way without a second
  // one becomes `-set-2`.
  const others = [secondWay, pages[id]?.thirdWay].filter((way) => way !== undefined);
  // Further sets are copies of the first and so share its play guide. Their numbers start at 2
  // because index 0 follows set 1.
  return [
    first,
    ...others.map(({ name, opening, replies }, index) => ({
      ...first,
      _id: `${id}-set-${index + 2}`,
      baseSetId: `${id}-base-${index + 2}`,
      name,
      initialMessages: [opening],
      replySuggestions: replies,
    })),
  ];
}

export type StoredStory = Stored<Story>;

const ENDINGS = 4;

/** Minimum number of likes for the badge. */
const BADGE_MIN_LIKES = 45_000;
const TALK_BADGE: ContentBadge = { content: { type: "lottie", url: "/cdn/badges/talk.json" } };

/**
 * The badge needs more than the minimum: 45,000 likes give none, 45,001 do. Optional parts such as
 * the portrait are spread in, so their keys are absent rather than undefined when they don't
 * apply.
 */
export function createStory(seed: (typeof storySeeds)[number]): StoredStory {
  const { imageCount, ...counts } = getCounts(seed.id, seed.isNew);
  const isFanfic = seed.fanficOf !== undefined;
  // A story without an entry in `pages` has open comments, a portrait and no update.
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
    ...(counts.likeCount > BADGE_MIN_LIKES && { badges: [TALK_BADGE] }),
    originContentTitle: seed.fanficOf,
    updateInfo: update && createUpdateInfo(update),
    startingSets: createStartingSets(seed),
    defaultStartingSetName: "처음부터",
  };
}

/** Drafts and first versions of stories. */
const createEditions = (stories: Map<string, StoredStory>) =>
  editions.flatMap(({ id, of, ...edition }): StoredStory[] => {
    // All editions are computed before the first one is added to the map, so `of` must name a
    // seeded story. An edition of another edition finds nothing here and is dropped silently.
    const story = stories.get(of);
    // The edition's own image count is left out, so that `imageCount` keeps matching the copied
    // `hasImage`.
    const { imageCount, ...counts } = getCounts(id, true);
    // Later spreads win: the edition's fields replace both the story's and the new counts. The
    // badge is cleared because it was earned with the original's likes. Nested values that the
    // edition doesn't replace, such as `startingSets`, are shared with the original.
    return story ? [{ ...story, ...counts, ...edition, _id: id, badges: undefined }] : [];
  });

export function createCatalogue() {
  const stories = new Map(storySeeds.map((seed) => [seed.id, createStory(seed)]));
  for (const edition of createEditions(stories)) stories.set(edition._id, edition);
  return {
    stories,
    characters: createCharacters(),
    /** Ids of a story's characters. */
    castOf: (storyId: string) =>
      characterSeeds.filter((seed) => seed.storyId === storyId).map(({ id }) => id),
    /** The character's original story, followed by fan fiction. */
    storiesOf(characterId: string) {
      // Seeds only know base characters, so an edition's id is first traced back to the character
      // it is an edition of.
      const first = characterEditions.find(({ id }) => id === characterId)?.of ?? characterId;
      const storyId = characterSeeds.find(({ id }) => id === first)?.storyId;
      const own = stories.get(storyId ?? "");
      if (!own) return [];
      // Fan fiction is matched by the start of its origin title, so a title that continues after
      // the story's name counts too.
      return [
        own,
        ...[...stories.values()].filter((story) => story.originContentTitle?.startsWith(own.name)),
      ];
    },
  };
}
