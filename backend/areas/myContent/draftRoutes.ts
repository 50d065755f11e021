/*
 * Lists and deletes a user's drafts of works that aren't in the catalogue yet. Stories and
 * characters have separate routes but share the same two helpers, which differ only by the type
 * passed in.
 */
import type { ContentCategory } from "@/lib/contentCategory";
import type { Area } from "../../core/createService";
import { notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import type { Account } from "../accounts/accounts";
import { createDrafts } from "../builder/createDrafts";
import { presentDraft } from "../builder/presentDraft";

/** Unregistered drafts. */
export const draftRoutes: Area = ({ world, services: { tavio } }) => {
  const drafts = world.part(createDrafts);
  const { stories, characters } = world.catalogue;
  const isRegistered = (workId: string) => stories.has(workId) || characters.has(workId);

  const list = (user: Account, type: ContentCategory, query: object) => {
    // Registered works are filtered out before paging, so that a page isn't shortened by them.
    const unregistered = drafts.of(user.id, type).filter(({ workId }) => !isRegistered(workId));
    return paginate(unregistered, query, 10).items.map(presentDraft);
  };
  const remove = (user: Account, type: ContentCategory, workId: string) => {
    const draft = drafts.get(workId);
    // Accept repeated requests.
    if (!draft) return;
    // Another user's draft, or one of the other type, is reported as not found, so a story route
    // can't delete a character's draft.
    if (draft.userId !== user.id || draft.type !== type) throw notFound("draft");
    drafts.remove(workId);
  };

  tavio.get("/temp-stories", ({ user, query }) => ({ tempStories: list(user, "story", query) }));
  tavio.get("/characters/drafts", ({ user, query }) => ({ characterDrafts: list(user, "character", query) }));
  tavio.delete("/temp-stories/:id", ({ user, params }) => remove(user, "story", params.id));
  tavio.delete("/characters/:id/drafts", ({ user, params }) => remove(user, "character", params.id));
};
