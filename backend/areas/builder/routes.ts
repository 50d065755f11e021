import { isEqual } from "es-toolkit";
import type { ContentCategory } from "@/lib/contentCategory";
import type { Area } from "../../core/Area";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { reviewEpilogues } from "../endings/reviewEpilogues";
import { checkOpenToChange } from "../originals/checkOpenToChange";
import { createSeries } from "../series/createSeries";
import { createCovers } from "./createCovers";
import { createDrafts, type WorkDraft } from "./createDrafts";
import { createWrittenWorks } from "./createWrittenWorks";
import { describeWork } from "./describeWork";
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
  const covers = world.part(createCovers);
  const written = world.part(createWrittenWorks);
  const { stories, characters } = world.catalogue;
  pictures.add("covers", covers.draw);

  /** A work's registered form, if its author asks. */
  function findRegistered(user: Account, type: ContentCategory, workId: string) {
    const [own, others] = type === "story" ? [stories, characters] : [characters, stories];
    const work = own.get(workId);
    // A draft under the id of somebody's published work would take its place.
    if (!work && others.has(workId)) throw notFound("work");
    if (work && work.zorliUid !== user.zorliUid) throw notFound("work");
    if (work?.status === "deleted")
      throw new HttpError(404, "Deleted", { userMessage: "삭제된 작품이라 저장하거나 발행할 수 없어요" });
    if (work) checkOpenToChange(work);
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
    const text = work && readPublished(work);
    const draft = known ?? drafts.create({ userId: user.id, type, workId, text });
    return { work, draft, isKept: known !== undefined };
  }

  const present = ({ userId, workId, _id, type, text, seriesId, saves, ...draft }: WorkDraft) => {
    const work = type === "story" ? stories.get(workId) : characters.get(workId);
    const fanfic =
      work && "fanfic" in work ? work.fanfic : { sourceSeriesId: seriesId, consentedAt: undefined };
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
      /** Written elsewhere: only its page can be changed here. */
      isPageOnly: work !== undefined && !written.has(workId),
    };
  };

  const getRegistered = ({ workId }: WorkDraft) => stories.get(workId) ?? characters.get(workId);
  const isChanged = (draft: WorkDraft) => {
    const work = getRegistered(draft);
    return !work || !isEqual(draft.text, readWorkText(readPublished(work)));
  };

  function checkRoom(user: Account, type: ContentCategory) {
    if (drafts.of(user.id, type).filter((draft) => !getRegistered(draft)).length >= MOST_DRAFTS)
      throw new HttpError(409, "Too many drafts", {
        code: "TOO_MANY_DRAFTS",
        userMessage: `작성 중인 작품은 ${MOST_DRAFTS}개까지 둘 수 있어요. 내 작품에서 하나를 정리해 주세요`,
      });
  }

  tavio.post("/temp-stories", ({ user }) => {
    checkRoom(user, "story");
    return drafts.add({ userId: user.id, type: "story" })._id;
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
        isRegistered: getRegistered(draft) !== undefined,
      })),
  }));

  tavio.get("/builder/works/:workId", ({ user, params, query }) =>
    present(open(user, readType(query.type), params.workId).draft),
  );

  tavio.put("/builder/works/:workId", ({ user, params, body }) => {
    const type = readType(body.type);
    const { work, draft, isKept } = open(user, type, params.workId);
    const writer = String(body.writer);
    const order = Number(body.order);
    if (!work && !isKept) checkRoom(user, type);
    // A page that closes sends its last words beside those that are still on their way.
    if (order <= (draft.saves.get(writer) ?? 0)) return present(draft);
    // What a page has no field for stays as it is.
    const text = readWorkText({ ...draft.text, ...body.text });
    // The same words may come from two windows: one has gone on with what the other left.
    const isNew = !isEqual(text, draft.text);
    if (isNew && draft.lastWriter !== writer && draft.revision !== body.revision)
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
      draft.seriesId = body.seriesId;
    return present(drafts.keep(draft));
  });

  tavio.post("/builder/works/:workId/publish", async ({ user, params, body }) => {
    const type = readType(body.type);
    // Whoever hasn't written a word yet learns what to begin with.
    const { work, draft, isKept } = open(user, type, params.workId);
    // Sent again after a lost answer.
    if (work && !isKept) return { workId: work._id, visibility: work.visibility };
    const { _id, visibility } = publishWork(world, user, draft);
    drafts.remove(_id);
    if (type === "story" && written.has(_id)) await reviewEpilogues(world, _id);
    return { workId: _id, visibility };
  });

  /** What was written for a work that can't be changed any more goes on as a new one. */
  tavio.post("/builder/works/:workId/move", ({ user, params, body }) => {
    const type = readType(body.type);
    const left = drafts.get(params.workId);
    // Sent again after a lost answer.
    if (!left) return;
    if (left.userId !== user.id || left.type !== type) throw notFound("draft");
    checkRoom(user, type);
    drafts.keep({ ...open(user, type, String(body.to)).draft, text: left.text });
    drafts.remove(left.workId);
  });

  tavio.post("/builder/covers", ({ user, body }) => ({
    url: covers.order({ userId: user.id, type: readType(body.type), text: readWorkText(body.text) }),
  }));
};
