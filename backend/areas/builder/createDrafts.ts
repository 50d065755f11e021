import { randomUUID } from "node:crypto";
import { pick } from "es-toolkit";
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
  /** Counts the savings: a window that has missed one must not write over it. */
  revision: number;
  /** The window that saved last. */
  lastWriter?: string;
  /** How far each window's savings have come. */
  saves: Map<string, number>;
  updatedAt: string;
};

type NewDraft = Pick<WorkDraft, "userId" | "type"> &
  Partial<Omit<WorkDraft, "text">> & { text?: Partial<WorkText> };

/** What authors are writing: works that nobody has registered yet, and changes to those that are. */
export function createDrafts() {
  const drafts = new Map<string, WorkDraft>();
  /** A window may still be open when its draft has been published: the next one counts on. */
  const counts = new Map<string, Pick<WorkDraft, "revision" | "lastWriter" | "saves">>();
  /** Where what was written for a work went on, each time that it was closed. */
  const heirs = new Map<string, string>();
  const create = ({ text, ...fields }: NewDraft): WorkDraft => {
    const workId = fields.workId ?? randomUUID();
    return {
      _id: fields.type === "story" ? workId : randomUUID(),
      revision: 0,
      saves: new Map(),
      updatedAt: new Date().toISOString(),
      ...counts.get(workId),
      ...fields,
      workId,
      text: { ...emptyText, ...text },
    };
  };
  const keep = (draft: WorkDraft) => {
    drafts.set(draft.workId, draft);
    return draft;
  };
  const remove = (workId: string) => {
    const draft = drafts.get(workId);
    if (draft) counts.set(workId, pick(draft, ["revision", "lastWriter", "saves"]));
    drafts.delete(workId);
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
    remove,
    /** Whole, as the draft of a new work: what a window has left unsaved finds there how far it had come. */
    move(draft: WorkDraft, closing: string) {
      const { _id, workId, updatedAt } = create(pick(draft, ["userId", "type"]));
      remove(draft.workId);
      heirs.set(closing, workId);
      return keep({ ...draft, _id, workId, updatedAt, saves: new Map(draft.saves) });
    },
    getHeir: (closing: string) => heirs.get(closing),
  };
}
