import { randomUUID } from "node:crypto";

type StoryDraft = { _id: string; userId: string; updatedAt: string };

/** Stories that nobody has registered yet. */
export function createDrafts() {
  const drafts = new Map<string, StoryDraft>();
  return {
    drafts,
    add(userId: string): StoryDraft {
      const draft = { _id: randomUUID(), userId, updatedAt: new Date().toISOString() };
      drafts.set(draft._id, draft);
      return draft;
    },
  };
}
