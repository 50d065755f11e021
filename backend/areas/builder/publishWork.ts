/*
 * Turns a draft into a live work. The text is cleaned and checked, then written onto the published
 * record or a new one, the version is raised if needed, and the work is stored and announced. The
 * order matters: refusals come before writeWork, and the previous text is read before it, because
 * a published record is changed in place. Texts of works with their own answers are kept in the
 * world for the next comparison, while the answers go into the story cache or the voices, which
 * are shared by the whole process.
 */
import { isEqual } from "es-toolkit";
import { HttpError } from "../../core/HttpError";
import { publishedVoices } from "../../seed/characters/loadVoice";
import { storyCache } from "../../seed/stories/loadStory";
import { createVoice } from "../../seed/userWorks/createVoice";
import { createWords } from "../../seed/userWorks/createWords";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { canSeeAdult } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { getSnapshotId, getVersion } from "../content/versions";
import { createUpdateInfo, getGenre } from "../content/workParts";
import { createWorkRestrictions, type WorkRestrictions } from "../content/workRestrictions";
import { changeVisibility } from "../myContent/changeVisibility";
import { announceWork } from "./announceWork";
import { createPublishedTexts, type WorkDraft } from "./drafts";
import { findFault } from "./findFault";
import type { WorkText } from "./WorkText";
import { cleanText, getPlayedFields, readWork, writeWork } from "./workFields";

/** A new work. `writeWork` adds what its author has entered. */
const createCharacter = ({ workId, text }: WorkDraft, zorliUid: string) => ({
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
  visibility: "private" as const,
  createdAt: new Date().toISOString(),
});

/**
 * Extends the character's record, so a story starts out private, too, until changeVisibility is
 * called. Its one starting set begins without messages and takes its ids from the work: "abc"
 * gives "abc-set-1" and "abc-base-1".
 */
const createStory = (
  draft: WorkDraft,
  zorliUid: string,
  { fanfic = { isFanfic: false } }: WorkRestrictions,
): StoredStory => ({
  ...createCharacter(draft, zorliUid),
  profileImage: {},
  genre: getGenre(draft.text.genre, fanfic.isFanfic),
  target: { name: draft.text.target },
  chatType: { name: "스토리" },
  promptTemplate: { name: "소설" },
  categories: [],
  tags: [],
  isAdult: false,
  hasImage: false,
  endingCount: 0,
  fanfic,
  startingSets: [
    {
      _id: `${draft.workId}-set-1`,
      baseSetId: `${draft.workId}-base-1`,
      name: "처음부터",
      initialMessages: [],
    },
  ],
  defaultStartingSetName: "처음부터",
});

/** Updates the texts from which the newest version answers. */
function updateAnswers(work: StoredStory | StoredCharacter, text: WorkText) {
  // The id is made from the current version, so this must run after the version was raised.
  // Otherwise the new texts would be filed under the previous version.
  const snapshotId = getSnapshotId(work, getVersion(work));
  if ("startingSets" in work) {
    const lead = text.cast[0]?.name ?? "";
    const words = Promise.resolve({ lead, words: createWords(work._id, text) });
    // A story is found by its own id and by that of its snapshot, while a character's voice is
    // filed under the snapshot only.
    for (const id of [work._id, snapshotId]) storyCache.set(id, words);
    work.endingCount = text.endings.length;
  } else publishedVoices.set(snapshotId, createVoice(work._id, text));
}

/**
 * The field travels in the data, so the receiver can tell which input the message belongs to.
 */
const refuse = (field: keyof WorkText, userMessage: string) =>
  new HttpError(400, "Not ready to be published", { userMessage, data: { field } });

/** Publishes a draft as a new work or as a change of a published one. */
export function publishWork(world: World, author: Account, draft: WorkDraft) {
  const { workId, type } = draft;
  const { stories, characters } = world.catalogue;
  const publishedTexts = world.part(createPublishedTexts);
  const published = type === "story" ? stories.get(workId) : characters.get(workId);
  // Seeded works keep their own answers.
  const hasOwnText = !published || publishedTexts.has(workId);
  // findFault compares with empty strings, so blanks have to be gone before it looks.
  const text = cleanText(draft.text);
  const fault = findFault(type, text, hasOwnText);
  if (fault) throw refuse(fault.field, fault.message);
  if (text.isAdult && !canSeeAdult(world, author))
    throw refuse("isAdult", "성인 작품은 성인 인증을 마친 뒤에 발행할 수 있어요");

  const restrictions = world.part(createWorkRestrictions).of(workId);
  // A converted work can be published again only while it is marked as adult.
  if (!text.isAdult && restrictions.isConverted)
    throw refuse("isAdult", "운영 정책에 따라 민감한 콘텐츠로 전환된 작품이에요");

  // Undefined for a new work. A seeded work has no kept text, so its page is read and cleaned to
  // be comparable with the new text.
  const previous = published && (publishedTexts.get(workId) ?? cleanText(readWork(published)));
  const work: StoredStory | StoredCharacter =
    published ??
    (type === "story"
      ? createStory(draft, author.zorliUid, restrictions)
      : createCharacter(draft, author.zorliUid));
  // Before any other change, since a fan fiction without consent is refused.
  changeVisibility(world, work, { visibility: text.visibility });
  writeWork(work, text);
  // A repeated request has the same note and creates no second version.
  const hasNewNote = text.note !== "" && text.note !== work.updateInfo?.releaseNote;
  // Version 2 becomes 3 if the note is new or a played field differs. Other edits are written
  // without a new version, and a first publication gets no update info.
  if (previous && (hasNewNote || !isEqual(getPlayedFields(type, text), getPlayedFields(type, previous))))
    work.updateInfo = createUpdateInfo({
      version: getVersion(work) + 1,
      note: text.note || undefined,
      daysAgo: 0,
    });
  if (hasOwnText) {
    updateAnswers(work, text);
    // The note belongs to this one release, so the kept text goes without it. Seeded works never
    // get here, which keeps hasOwnText false for them the next time.
    publishedTexts.set(workId, { ...text, note: "" });
  }
  // Only stories have starting sets, so their presence picks the right map and narrows the type.
  if ("startingSets" in work) stories.set(workId, work);
  else characters.set(workId, work);
  announceWork(world, work);
  return work;
}
