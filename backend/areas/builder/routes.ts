/*
 * Serves the builder over HTTP: opening, saving and publishing drafts, listing them, and ordering
 * covers. The routes that read, save or publish one work go through `openDraft`, which checks
 * owner and type before it returns the saved draft or a new one made from the published work.
 * Publishing hands the draft to `publishWork` and then removes it. Drafts, published texts and
 * restrictions come from `world.part` and works from the catalogue, so one route sees what another
 * has stored.
 */
import { isEqual } from "es-toolkit";
import type { ContentCategory } from "@/lib/contentCategory";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { getStatus } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { createWorkRestrictions } from "../content/workRestrictions";
import { reviewEpilogues } from "../endings/epilogues";
import { createSeries } from "../series/createSeries";
import { createCovers } from "./covers";
import { createDrafts, createPublishedTexts, getEditError, presentDraft, type WorkDraft } from "./drafts";
import { publishWork } from "./publishWork";
import { parseWorkText, readWork } from "./workFields";

/**
 * Matches the lower-case form of a UUID as a whole; capital letters or characters before or after
 * it are refused.
 */
const WORK_ID = /^[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}$/;
const MAX_DRAFTS = 5;

const parseType = (type: unknown): ContentCategory => {
  if (type !== "story" && type !== "character") throw badRequest("No such type");
  return type;
};

/** Endpoints of the builder's web pages. Only a work's author reads and changes its draft. */
export const builderRoutes: Area = ({ world, pictures, services: { tavio } }) => {
  const drafts = world.part(createDrafts);
  const restrictions = world.part(createWorkRestrictions);
  const covers = world.part(createCovers);
  const publishedTexts = world.part(createPublishedTexts);
  const { stories, characters } = world.catalogue;
  pictures.add("covers", covers.draw);

  const findPublished = (workId: string) => stories.get(workId) ?? characters.get(workId);

  // Returns undefined for an id that isn't published yet, which callers take as a new work.
  // Another author's work is answered as not found, not as forbidden.
  function findOwnPublished(user: Account, type: ContentCategory, workId: string) {
    const work = findPublished(workId);
    const isStory = work !== undefined && "startingSets" in work;
    // An id of the other type is refused, too: publishing would overwrite that work.
    if (work && (work.zorliUid !== user.zorliUid || isStory !== (type === "story"))) throw notFound("work");
    return work;
  }

  // A stored text wins over one read back from the page. Visibility comes last in the spread, so
  // the work's current value replaces the one in either text.
  const getPublishedText = (work: StoredStory | StoredCharacter) => ({
    ...(publishedTexts.get(work._id) ?? readWork(work)),
    visibility: work.visibility,
  });

  /** The user's draft, else a new one from the published work or an empty form. */
  function openDraft(user: Account, type: ContentCategory, workId: string) {
    const work = findOwnPublished(user, type, workId);
    const saved = drafts.get(workId);
    // Covers ids that aren't published yet, for which `findOwnPublished` has nothing to compare: a
    // draft belongs to one user and one type.
    if (saved && (saved.userId !== user.id || saved.type !== type)) throw notFound("work");
    // Seeded works have ids of other forms.
    if (!work && !WORK_ID.test(workId)) throw notFound("work");
    // For a new work `work` is undefined, so the check is skipped and the draft is created without
    // a text.
    const error = work && getEditError(work);
    if (error) throw error;
    const text = work && getPublishedText(work);
    // `isSaved` tells whether the draft was stored before this call. Callers need it to leave out
    // the save time, to apply the draft limit and to see whether a published work has anything to
    // publish.
    return {
      work,
      draft: saved ?? drafts.create({ userId: user.id, type, workId, text }),
      isSaved: saved !== undefined,
    };
  }

  const present = ({ work, draft, isSaved }: ReturnType<typeof openDraft>) => {
    const { _id, userId, workId, type, text, updatedAt } = draft;
    // A published story carries its own `fanfic`. For other ids the restriction noted when the
    // draft was saved is used.
    const { fanfic } = stories.get(workId) ?? restrictions.of(workId);
    return {
      owner: userId,
      workId,
      draftId: _id,
      type,
      text,
      savedAt: isSaved ? updatedAt : undefined,
      /** A fan fiction can't be public before its author has consented. */
      needsConsent: fanfic?.sourceSeriesId !== undefined && !fanfic.consentedAt,
      isRegistered: work !== undefined,
      /** Of seeded works only the page can be edited. */
      isPageOnly: work !== undefined && !publishedTexts.has(workId),
    };
  };

  /** Whether a draft has something to publish. */
  const hasChanges = ({ workId, text }: WorkDraft) => {
    const work = findPublished(workId);
    // The published text goes through `parseWorkText`, as a saved draft's text did, so that the
    // deep comparison doesn't report differences that come from parsing alone.
    return !work || (!getEditError(work) && !isEqual(text, parseWorkText(getPublishedText(work))));
  };

  // Counts per type, and only drafts of unpublished works: with five such story drafts a sixth is
  // refused, while character drafts and edits of published stories don't count.
  function checkDraftLimit(user: Account, type: ContentCategory) {
    if (drafts.of(user.id, type).filter(({ workId }) => !findPublished(workId)).length >= MAX_DRAFTS)
      throw new HttpError(409, "Too many drafts", {
        code: "TOO_MANY_DRAFTS",
        userMessage: `작성 중인 작품은 ${MAX_DRAFTS}개까지 둘 수 있어요. 내 작품에서 하나를 정리해 주세요`,
      });
  }

  /** Returns an id. The draft is saved with its first change. */
  tavio.post("/temp-stories", ({ user }) => {
    checkDraftLimit(user, "story");
    return drafts.create({ userId: user.id, type: "story" })._id;
  });

  tavio.get("/builder/works", ({ user }) => ({
    owner: user.id,
    drafts: (["story", "character"] as const)
      .flatMap((type) => drafts.of(user.id, type).filter(hasChanges))
      .map((draft) => ({
        ...presentDraft(draft),
        workId: draft.workId,
        type: draft.type,
        isRegistered: findPublished(draft.workId) !== undefined,
      })),
  }));

  tavio.get("/builder/works/:workId", ({ user, params, query }) =>
    present(openDraft(user, parseType(query.type), params.workId)),
  );

  tavio.put("/builder/works/:workId", ({ user, params, body }) => {
    const type = parseType(body.type);
    const { work, draft, isSaved } = openDraft(user, type, params.workId);
    // Only the first save of an unpublished work adds to the count, so a draft that is already
    // stored can still be changed at the limit.
    if (!work && !isSaved) checkDraftLimit(user, type);
    // Fields that the form doesn't have keep their value.
    draft.text = parseWorkText({ ...draft.text, ...body.text });
    draft.updatedAt = new Date().toISOString();
    // Must come before `present`, which reads the restriction back for `needsConsent`. An unknown
    // series id is ignored.
    if (type === "story" && !work && world.part(createSeries).all.has(body.seriesId))
      restrictions.add(params.workId, { fanfic: { isFanfic: true, sourceSeriesId: body.seriesId } });
    return present({ work, draft: drafts.save(draft), isSaved: true });
  });

  const presentPublished = (work: StoredStory | StoredCharacter) => ({
    workId: work._id,
    visibility: work.visibility,
    status: getStatus(world, undefined, work),
  });

  tavio.post("/builder/works/:workId/publish", async ({ user, params, body }) => {
    const type = parseType(body.type);
    const { work, draft, isSaved } = openDraft(user, type, params.workId);
    // A repeated request finds the work published and its draft gone, and gets the same kind of
    // answer without publishing again.
    if (work && !isSaved) return presentPublished(work);
    const published = publishWork(world, user, draft);
    // Comes after `publishWork`, so the draft stays if that throws.
    drafts.remove(published._id);
    if ("startingSets" in published && publishedTexts.has(published._id))
      await reviewEpilogues(world, published);
    return presentPublished(published);
  });

  tavio.post("/builder/covers", ({ user, body }) => ({
    url: covers.order({ userId: user.id, type: parseType(body.type), text: parseWorkText(body.text) }),
  }));
};
