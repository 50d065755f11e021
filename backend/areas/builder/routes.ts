import { isEqual, pick } from "es-toolkit";
import type { ContentCategory } from "@/lib/contentCategory";
import type { Area } from "../../core/Area";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { getStatus } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import { createBonds, passOnBonds } from "../content/createBonds";
import type { StoredCharacter } from "../content/createCharacters";
import { reviewEpilogues } from "../endings/reviewEpilogues";
import { createSeries } from "../series/createSeries";
import { createCovers } from "./createCovers";
import { createDrafts, type WorkDraft } from "./createDrafts";
import { createWrittenWorks } from "./createWrittenWorks";
import { describeWork } from "./describeWork";
import { findObstacle } from "./findObstacle";
import { presentDraft } from "./presentDraft";
import { publishWork } from "./publishWork";
import { readWorkText } from "./readWorkText";

const WORK_ID = /^[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}$/;
const MOST_DRAFTS = 5;

const readType = (type: unknown): ContentCategory => {
  if (type !== "story" && type !== "character") throw badRequest("No such type");
  return type;
};

/** What the builder's pages save and publish. Nobody but its author reads or changes a draft. */
export const builderRoutes: Area = ({ world, pictures, services: { tavio } }) => {
  const drafts = world.part(createDrafts);
  const bonds = world.part(createBonds);
  const covers = world.part(createCovers);
  const written = world.part(createWrittenWorks);
  const { stories, characters } = world.catalogue;
  pictures.add("covers", covers.draw);

  const getRegistered = (workId: string) => stories.get(workId) ?? characters.get(workId);
  /** A work's registered form, if its author asks. */
  function findRegistered(user: Account, type: ContentCategory, workId: string) {
    const [own, others] = type === "story" ? [stories, characters] : [characters, stories];
    const work = own.get(workId);
    // A draft under the id of somebody's published work would take its place.
    if (!work && others.has(workId)) throw notFound("work");
    if (work && work.zorliUid !== user.zorliUid) throw notFound("work");
    return work;
  }
  /** What readers find of a work, as its author wrote it. */
  const readPublished = (work: StoredStory | StoredCharacter) => ({
    ...(written.get(work._id) ?? describeWork(work)),
    visibility: work.visibility,
  });
  /** What an author goes on with: their draft, else what readers find, else an empty page. */
  function open(user: Account, type: ContentCategory, workId: string) {
    const work = findRegistered(user, type, workId);
    const known = drafts.get(workId);
    if (known && (known.userId !== user.id || known.type !== type)) throw notFound("work");
    // Works from elsewhere have ids of other forms.
    if (!work && !WORK_ID.test(workId)) throw notFound("work");
    const draft =
      known ??
      drafts.create({
        userId: user.id,
        type,
        workId,
        text: work && readPublished(work),
      });
    return { work, draft, isKept: known !== undefined };
  }
  function openToWrite(user: Account, type: ContentCategory, workId: string) {
    const opened = open(user, type, workId);
    const obstacle = opened.work && findObstacle(opened.work);
    if (obstacle) throw obstacle;
    return opened;
  }

  const present = ({ userId, workId, _id, type, text, saves, ...draft }: WorkDraft) => {
    const work = getRegistered(workId);
    const { fanfic } = stories.get(workId) ?? bonds.of(workId);
    return {
      owner: userId,
      workId,
      draftId: _id,
      type,
      text,
      revision: draft.revision,
      lastWriter: draft.lastWriter,
      saves: Object.fromEntries(saves),
      /** A fan fiction that its author may not show to everybody yet. */
      needsConsent: fanfic?.sourceSeriesId !== undefined && !fanfic.consentedAt,
      isRegistered: work !== undefined,
      hasDraft: drafts.get(workId) !== undefined,
      /** Why it can't be changed any more. */
      refusal: work && findObstacle(work)?.details.userMessage,
      /** Written elsewhere: only its page can be changed here. */
      isPageOnly: work !== undefined && !written.has(workId),
    };
  };

  const isChanged = (draft: WorkDraft) => {
    const work = getRegistered(draft.workId);
    return !work || !isEqual(draft.text, readWorkText(readPublished(work)));
  };

  function checkRoom(user: Account, type: ContentCategory) {
    if (drafts.of(user.id, type).filter(({ workId }) => !getRegistered(workId)).length >= MOST_DRAFTS)
      throw new HttpError(409, "Too many drafts", {
        code: "TOO_MANY_DRAFTS",
        userMessage: `작성 중인 작품은 ${MOST_DRAFTS}개까지 둘 수 있어요. 내 작품에서 하나를 정리해 주세요`,
      });
  }

  /** Takes no room before its first word: many only look. */
  tavio.post("/temp-stories", ({ user }) => {
    checkRoom(user, "story");
    return drafts.create({ userId: user.id, type: "story" })._id;
  });

  /** What somebody may go on with, also what they have changed of works that readers know. */
  tavio.get("/builder/works", ({ user }) => ({
    owner: user.id,
    drafts: (["story", "character"] as const)
      .flatMap((type) => drafts.of(user.id, type).filter(isChanged))
      .map((draft) => ({
        ...presentDraft(draft),
        workId: draft.workId,
        type: draft.type,
        ...pick(present(draft), ["isRegistered", "refusal"]),
      })),
  }));

  tavio.get("/builder/works/:workId", ({ user, params, query }) =>
    present(open(user, readType(query.type), params.workId).draft),
  );

  tavio.put("/builder/works/:workId", ({ user, params, body }) => {
    const type = readType(body.type);
    const { work, draft, isKept } = openToWrite(user, type, params.workId);
    const writer = String(body.writer);
    const order = Number(body.order);
    if (!work && !isKept) checkRoom(user, type);
    // A page that closes sends its last words beside those that are still on their way.
    if (order <= (draft.saves.get(writer) ?? 0)) return present(draft);
    const sent = { ...body.text };
    // Who may see a registered work is also changed elsewhere: a page does so only where its author chose anew.
    if (work && sent.visibility === body.shownVisibility) delete sent.visibility;
    // What a page has no field for stays as it is.
    const text = readWorkText({ ...draft.text, ...sent });
    // The same words may come from two windows: one has gone on with what the other left.
    const isNew = !isEqual(text, draft.text);
    // What is gone can't be written over.
    const lastWriter = isKept || work ? draft.lastWriter : undefined;
    if (isNew && lastWriter && lastWriter !== writer && draft.revision !== body.revision)
      throw new HttpError(409, "Changed elsewhere", {
        code: "CHANGED_ELSEWHERE",
        userMessage: "다른 창에서 고친 내용이 있어요",
      });
    draft.saves.set(writer, order);
    if (isNew) {
      draft.text = text;
      draft.revision += 1;
      draft.lastWriter = writer;
      draft.updatedAt = new Date().toISOString();
    }
    if (type === "story" && !work && world.part(createSeries).all.has(body.seriesId))
      bonds.add(params.workId, { fanfic: { isFanfic: true, sourceSeriesId: body.seriesId } });
    return present(drafts.keep(draft));
  });

  const presentPublished = (work: StoredStory | StoredCharacter) => ({
    workId: work._id,
    visibility: work.visibility,
    status: getStatus(world, undefined, work),
  });
  tavio.post("/builder/works/:workId/publish", async ({ user, params, body }) => {
    const type = readType(body.type);
    // Whoever hasn't written a word yet learns what to begin with.
    const { work, draft, isKept } = openToWrite(user, type, params.workId);
    // Sent again after a lost answer.
    if (work && !isKept) return presentPublished(work);
    const published = publishWork(world, user, draft);
    drafts.remove(published._id);
    if ("startingSets" in published && written.has(published._id)) await reviewEpilogues(world, published);
    return presentPublished(published);
  });

  const canGoOn = (workId: string) => {
    const work = getRegistered(workId);
    return work ? !findObstacle(work) : drafts.get(workId) !== undefined;
  };

  /** What was written for a work that can't be changed any more goes on as a new one: tells which. */
  tavio.post("/builder/works/:workId/move", ({ user, params, body }) => {
    const type = readType(body.type);
    const { work, draft, isKept } = open(user, type, params.workId);
    // Each application closes a work anew: words written between two of them are others.
    const closing = `${draft.workId} ${work?.original?.submissionId}`;
    const heir = drafts.getHeir(closing);
    // Another window was first, or the answer was lost.
    if (!isKept && heir && canGoOn(heir)) return { workId: heir };
    checkRoom(user, type);
    // Where nothing but the published text was there, a window's words go on without a question.
    const { workId } = drafts.move(isKept ? draft : { ...draft, lastWriter: undefined }, closing);
    passOnBonds(world, draft.workId, workId);
    return { workId };
  });

  tavio.post("/builder/covers", ({ user, body }) => ({
    url: covers.order({ userId: user.id, type: readType(body.type), text: readWorkText(body.text) }),
  }));
};
