import { randomUUID } from "node:crypto";
import type { ContentCategory } from "@/lib/contentCategory";
import { emptyText } from "./emptyText";
import type { WorkText } from "./WorkText";

export type WorkDraft = {
  /** A story's draft has the id that the story will have. */
  _id: string;
  /** The story or character that it becomes. */
  workId: string;
  userId: string;
  type: ContentCategory;
  text: WorkText;
  updatedAt: string;
};

type NewDraft = Pick<WorkDraft, "userId" | "type"> &
  Partial<Omit<WorkDraft, "text">> & { text?: Partial<WorkText> };

/** What authors are writing: works that nobody has registered yet, and changes to those that are. */
export function createDrafts() {
  const drafts = new Map<string, WorkDraft>();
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
  const keep = (draft: WorkDraft) => {
    drafts.set(draft.workId, draft);
    return draft;
  };
  return {
    /** As it would stand there: nothing is kept before a word has changed. */
    create,
    keep,
    add: (fields: NewDraft) => keep(create(fields)),
    /** By the id of the work that it becomes. */
    get: (workId: string) => drafts.get(workId),
    /** Somebody's own, the latest first. */
    of: (userId: string, type: ContentCategory) =>
      [...drafts.values()]
        .filter((draft) => draft.userId === userId && draft.type === type)
        .sort((a, b) => b.updatedAt.localeCompare(a.updatedAt)),
    remove: (workId: string) => void drafts.delete(workId),
  };
}
