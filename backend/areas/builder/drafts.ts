import { randomUUID } from "node:crypto";
import type { CharacterDraft, TempStory } from "@/features/myContent/records";
import type { ContentCategory } from "@/lib/contentCategory";
import { HttpError } from "../../core/HttpError";
import type { StoredCharacter } from "../content/createCharacters";
import { getCover } from "./covers";
import type { WorkText } from "./WorkText";
import { emptyText } from "./workFields";

export type WorkDraft = {
  /** Equals `workId` for stories. */
  _id: string;
  /** The id of the work once it is published. */
  workId: string;
  userId: string;
  type: ContentCategory;
  text: WorkText;
  updatedAt: string;
};

type NewDraft = Pick<WorkDraft, "userId" | "type"> &
  Partial<Omit<WorkDraft, "text">> & { text?: Partial<WorkText> };

/** Drafts of new works, and unpublished changes of published ones. */
export function createDrafts() {
  const drafts = new Map<string, WorkDraft>();
  /** Makes a draft without storing it. */
  const create = ({ text, ...fields }: NewDraft): WorkDraft => {
    const workId = fields.workId ?? randomUUID();
    return {
      _id: fields.type === "story" ? workId : randomUUID(),
      updatedAt: new Date().toISOString(),
      ...fields,
      workId,
      text: { ...emptyText, ...text },
    };
  };
  const save = (draft: WorkDraft) => {
    drafts.set(draft.workId, draft);
    return draft;
  };
  return {
    create,
    save,
    add: (fields: NewDraft) => save(create(fields)),
    get: (workId: string) => drafts.get(workId),
    /** A user's drafts, the latest first. */
    of: (userId: string, type: ContentCategory) =>
      [...drafts.values()]
        .filter((draft) => draft.userId === userId && draft.type === type)
        .sort((a, b) => b.updatedAt.localeCompare(a.updatedAt)),
    remove: (workId: string) => void drafts.delete(workId),
  };
}

/** The texts of published works by id. Seeded works have none. */
export const createPublishedTexts = () => new Map<string, WorkText>();

/** A draft as the author's list shows it. */
export const presentDraft = ({ _id, workId, text, updatedAt }: WorkDraft): TempStory & CharacterDraft => ({
  _id,
  characterId: workId,
  name: text.name || undefined,
  profileImage: getCover(workId, text.cover),
  updatedAt,
});

/** The error for works that can't be edited: deleted ones, and those under review. */
export function getEditError({ status, original }: Pick<StoredCharacter, "status" | "original">) {
  if (status === "deleted")
    return new HttpError(404, "Deleted", { userMessage: "삭제된 작품이라 저장하거나 발행할 수 없어요" });
  if (original?.isEditBlocked || original?.submissionStatus === "reviewing")
    return new HttpError(403, "Under review", { userMessage: "심사 중인 작품은 수정할 수 없어요" });
  return undefined;
}
