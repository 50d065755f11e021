import { isEqual, omit } from "es-toolkit";
import type { ContentCategory } from "@/lib/contentCategory";
import { HttpError } from "../../core/HttpError";
import { writtenVoices } from "../../seed/characters/writtenVoices";
import { toldStories } from "../../seed/stories/toldStories";
import { writeVoice } from "../../seed/written/writeVoice";
import { writeWords } from "../../seed/written/writeWords";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { maySeeAdult } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { getSnapshotId, getVersion } from "../content/versions";
import { createUpdateInfo } from "../content/workParts";
import { createWorkRestrictions } from "../content/workRestrictions";
import { changeVisibility } from "../myContent/changeVisibility";
import { announceWork } from "./announceWork";
import { cleanText } from "./cleanText";
import type { WorkDraft } from "./createDrafts";
import { createCharacter, createStory } from "./createWork";
import { createWrittenWorks } from "./createWrittenWorks";
import { describeWork } from "./describeWork";
import { findFault } from "./findFault";
import { rewritePage } from "./rewritePage";
import type { WorkText } from "./WorkText";

const refuse = (field: keyof WorkText, userMessage: string) =>
  new HttpError(400, "Not ready to be published", { userMessage, data: { field } });

/** Rooms show a character's words on how to enjoy them; a story's stand on its page. */
const ON_PAGES = {
  character: ["teaser", "tags", "cover", "target", "isAdult", "visibility", "note"],
  story: ["teaser", "tags", "cover", "target", "isAdult", "visibility", "note", "intro"],
} as const;

/** A new version is offered to the rooms that play the work; what else is written stands on its page alone. */
const getPlayed = (type: ContentCategory, text: WorkText) => omit(text, ON_PAGES[type]);

function tell(work: StoredStory | StoredCharacter, text: WorkText) {
  const snapshotId = getSnapshotId(work, getVersion(work));
  if ("startingSets" in work) {
    const lead = text.cast[0]?.name ?? "";
    const told = Promise.resolve({ lead, words: writeWords(work._id, text) });
    for (const id of [work._id, snapshotId]) toldStories.set(id, told);
    work.endingCount = text.endings.length;
  } else writtenVoices.set(snapshotId, writeVoice(work._id, text));
}

/** Makes a draft the work that readers find, or brings it up to date. */
export function publishWork(world: World, author: Account, draft: WorkDraft) {
  const { workId, type } = draft;
  const { stories, characters } = world.catalogue;
  const written = world.part(createWrittenWorks);
  const known = type === "story" ? stories.get(workId) : characters.get(workId);
  // What was written elsewhere keeps the words that it is told from.
  const hasOwnWords = !known || written.has(workId);
  const text = cleanText(draft.text);
  const fault = findFault(type, text, hasOwnWords);
  if (fault) throw refuse(fault.field, fault.message);
  if (text.isAdult && !maySeeAdult(world, author))
    throw refuse("isAdult", "성인 작품은 성인 인증을 마친 뒤에 발행할 수 있어요");

  const restrictions = world.part(createWorkRestrictions).of(workId);
  if (!text.isAdult && restrictions.isConverted)
    throw refuse("isAdult", "운영 정책에 따라 민감한 콘텐츠로 전환된 작품이에요");

  const source = { workId, text, restrictions };
  const before = known && (written.get(workId) ?? cleanText(describeWork(known)));
  const work =
    known ??
    (type === "story" ? createStory(source, author.zorliUid) : createCharacter(source, author.zorliUid));
  // First, since it may be refused: a fan fiction needs its author's consent.
  changeVisibility(world, work, { visibility: text.visibility });
  rewritePage(work, text);
  // Published again after a lost answer, a note is no news.
  const hasNews = text.note !== "" && text.note !== work.updateInfo?.releaseNote;
  if (before && (hasNews || !isEqual(getPlayed(type, text), getPlayed(type, before))))
    work.updateInfo = createUpdateInfo({
      version: getVersion(work) + 1,
      note: text.note || undefined,
      daysAgo: 0,
    });
  if (hasOwnWords) {
    tell(work, text);
    written.set(workId, { ...text, note: "" });
  }
  if ("startingSets" in work) stories.set(workId, work);
  else characters.set(workId, work);
  announceWork(world, work);
  return work;
}
