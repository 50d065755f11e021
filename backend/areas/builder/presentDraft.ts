import type { CharacterDraft, TempStory } from "@/features/myContent/records";
import type { WorkDraft } from "./createDrafts";
import { getCover } from "./getCover";

/** A draft as its author's list shows it. */
export const presentDraft = (draft: WorkDraft): TempStory & CharacterDraft => ({
  _id: draft._id,
  characterId: draft.workId,
  name: draft.text.name || undefined,
  profileImage: getCover(draft.workId, draft.text.cover),
  updatedAt: draft.updatedAt,
});
