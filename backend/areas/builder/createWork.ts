/*
 * Builds the first stored record of a work from its draft. Both types share `createPage`, which
 * starts all counters at zero and keeps the work private; a story adds its own fields and one
 * starting set, with ids derived from the work's: "w1" gives "w1-set-1" and "w1-base-1". Empty
 * tags and `isAdult: false` are only starting values, not the author's entries.
 */
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { getGenre } from "../content/workParts";
import type { WorkRestrictions } from "../content/workRestrictions";
import type { WorkDraft } from "./createDrafts";

/**
 * Restrictions travel with the text because a story's fanfic state comes from them, not from the
 * draft.
 */
export type Source = Pick<WorkDraft, "workId" | "text"> & { restrictions: WorkRestrictions };

const createPage = ({ workId, text }: Source, zorliUid: string) => ({
  _id: workId,
  name: text.name,
  simpleDescription: text.teaser,
  zorliUid,
  likeCount: 0,
  commentCount: 0,
  totalMessageCount: 0,
  imageCount: 0,
  isCommentBlocked: false,
  status: "active",
  original: { isOriginal: false },
  // Opened to others once it stands.
  visibility: "private" as const,
  createdAt: new Date().toISOString(),
});

/** A story that nobody has read yet. What its text settles is written by `rewritePage`. */
export const createStory = (source: Source, zorliUid: string): StoredStory => ({
  ...createPage(source, zorliUid),
  profileImage: {},
  genre: getGenre(source.text.genre, source.restrictions.fanfic?.isFanfic),
  target: { name: source.text.target },
  chatType: { name: "스토리" },
  promptTemplate: { name: "소설" },
  categories: [],
  tags: [],
  isAdult: false,
  hasImage: false,
  endingCount: 0,
  fanfic: source.restrictions.fanfic ?? { isFanfic: false },
  startingSets: [
    {
      _id: `${source.workId}-set-1`,
      baseSetId: `${source.workId}-base-1`,
      name: "처음부터",
      initialMessages: [],
    },
  ],
  defaultStartingSetName: "처음부터",
});

/**
 * Needs nothing beyond the shared page. Cast, opening and the other texts aren't copied here.
 */
export const createCharacter = (source: Source, zorliUid: string): StoredCharacter =>
  createPage(source, zorliUid);
