import { isEqual } from "es-toolkit";
import type { ContentCategory } from "@/lib/contentCategory";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { getStatus } from "../content/access";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { createWorkRestrictions } from "../content/workRestrictions";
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
  const restrictions = world.part(createWorkRestrictions);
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
    const obstacle = work && findObstacle(work);
    if (obstacle) throw obstacle;
    const text = work && readPublished(work);
    return {
      work,
      draft: known ?? drafts.create({ userId: user.id, type, workId, text }),
      isKept: known !== undefined,
    };
  }

  const present = ({ work, draft, isKept }: ReturnType<typeof open>) => {
    const { _id, userId, workId, type, text, updatedAt } = draft;
    const { fanfic } = stories.get(workId) ?? restrictions.of(workId);
    return {
      owner: userId,
      workId,
      draftId: _id,
      type,
      text,
      savedAt: isKept ? updatedAt : undefined,
      /** A fan fiction that its author may not show to everybody yet. */
      needsConsent: fanfic?.sourceSeriesId !== undefined && !fanfic.consentedAt,
      isRegistered: work !== undefined,
      /** Written elsewhere: only its page can be changed here. */
      isPageOnly: work !== undefined && !written.has(workId),
    };
  };

  /** Something to go on with: a new work, or changes that aren't published yet. */
  const isOpen = ({ workId, text }: WorkDraft) => {
    const work = getRegistered(workId);
    return !work || (!findObstacle(work) && !isEqual(text, readWorkText(readPublished(work))));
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

  tavio.get("/builder/works", ({ user }) => ({
    owner: user.id,
    drafts: (["story", "character"] as const)
      .flatMap((type) => drafts.of(user.id, type).filter(isOpen))
      .map((draft) => ({
        ...presentDraft(draft),
        workId: draft.workId,
        type: draft.type,
        isRegistered: getRegistered(draft.workId) !== undefined,
      })),
  }));

  tavio.get("/builder/works/:workId", ({ user, params, query }) =>
    present(open(user, readType(query.type), params.workId)),
  );

  tavio.put("/builder/works/:workId", ({ user, params, body }) => {
    const type = readType(body.type);
    const { work, draft, isKept } = open(user, type, params.workId);
    if (!work && !isKept) checkRoom(user, type);
    // What a page has no field for stays as it is.
    draft.text = readWorkText({ ...draft.text, ...body.text });
    draft.updatedAt = new Date().toISOString();
    if (type === "story" && !work && world.part(createSeries).all.has(body.seriesId))
      restrictions.add(params.workId, { fanfic: { isFanfic: true, sourceSeriesId: body.seriesId } });
    return present({ work, draft: drafts.keep(draft), isKept: true });
  });

  const presentPublished = (work: StoredStory | StoredCharacter) => ({
    workId: work._id,
    visibility: work.visibility,
    status: getStatus(world, undefined, work),
  });
  tavio.post("/builder/works/:workId/publish", async ({ user, params, body }) => {
    const type = readType(body.type);
    // Whoever hasn't written a word yet learns what to begin with.
    const { work, draft, isKept } = open(user, type, params.workId);
    if (work && !isKept) return presentPublished(work);
    const published = publishWork(world, user, draft);
    drafts.remove(published._id);
    if ("startingSets" in published && written.has(published._id)) await reviewEpilogues(world, published);
    return presentPublished(published);
  });

  tavio.post("/builder/covers", ({ user, body }) => ({
    url: covers.order({ userId: user.id, type: readType(body.type), text: readWorkText(body.text) }),
  }));
};
