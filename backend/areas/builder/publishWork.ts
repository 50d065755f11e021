import type { Creator } from "@/features/content/records";
import { HttpError } from "../../core/HttpError";
import { writtenVoices } from "../../seed/characters/writtenVoices";
import { toldStories } from "../../seed/stories/toldStories";
import { writeVoice } from "../../seed/written/writeVoice";
import { writeWords } from "../../seed/written/writeWords";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { maySeeAdult } from "../content/present";
import { createUpdateInfo } from "../content/workParts";
import { changeVisibility } from "../myContent/changeVisibility";
import { createConversions } from "../myContent/createConversions";
import { cleanText } from "./cleanText";
import type { WorkDraft } from "./createDrafts";
import { createCharacter, createStory } from "./createWork";
import { createWrittenWorks } from "./createWrittenWorks";
import { findFault } from "./findFault";
import { rewritePage } from "./rewritePage";
import { tellFollowers } from "./tellFollowers";
import type { WorkText } from "./WorkText";

function describeAuthor(world: World, { id, zorliUid, name }: Account): Creator {
  const profile = world.profiles.ofAccount(zorliUid);
  return {
    nickname: profile?.nickname ?? name ?? "",
    isCertifiedCreator: profile?.isCertifiedCreator ?? false,
    profileId: profile?._id,
    userId: id,
    zorliUid,
    isWithdrawn: false,
  };
}

const refuse = (field: keyof WorkText, userMessage: string) =>
  new HttpError(400, "Not ready to be published", { userMessage, data: { field } });

/** Makes a draft the work that readers find, or brings it up to date. */
export function publishWork(world: World, author: Account, draft: WorkDraft) {
  const { workId, type, seriesId } = draft;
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

  if (!text.isAdult && world.part(createConversions).has(workId))
    throw refuse("isAdult", "운영 정책에 따라 민감한 콘텐츠로 전환된 작품이에요");

  const source = { workId, text, seriesId };
  const creator = describeAuthor(world, author);
  const version = (written.get(workId)?.version ?? known?.updateInfo?.version ?? 0) + 1;
  const work = known ?? (type === "story" ? createStory(source, creator) : createCharacter(source, creator));
  // First, since it may be refused: a fan fiction needs its author's consent.
  changeVisibility(world, work, { visibility: text.visibility });
  rewritePage(work, source);
  if (known) work.updateInfo = createUpdateInfo({ version, daysAgo: 0 });
  if ("startingSets" in work) {
    stories.set(workId, work);
    if (hasOwnWords) {
      work.endingCount = text.endings.length;
      toldStories.set(
        workId,
        Promise.resolve({ lead: text.cast[0]?.name ?? "", words: writeWords(workId, text) }),
      );
    }
  } else {
    characters.set(workId, work);
    if (hasOwnWords) writtenVoices.set(workId, writeVoice(workId, text));
  }
  if (hasOwnWords) written.set(workId, { text, version });
  if (!known && work.visibility === "public") tellFollowers(world, type, work);
  return work;
}
