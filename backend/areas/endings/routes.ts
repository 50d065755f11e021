/*
 * Serves a user's collected endings: the list for a story's version, pages of epilogues, what can
 * be shared, the choice and deletion of cards, and orders of custom cards. The handlers read one
 * epilogue store by the signed-in user's id, so another user's epilogue counts as missing.
 * Snapshot ids in paths are turned into story ids with readWorkId; only the list of offered
 * endings depends on the version itself. A custom card is ordered first, and its job is then
 * looked up by the request id from that answer.
 */
import { uniqBy } from "es-toolkit";
import type {
  CollectedEnding,
  CollectedEndingsBaseInfo,
  EpiloguePage,
  ShareBaseInfo,
} from "@/features/collectedEndings/records";
import type { Area } from "../../core/createService";
import { badRequest, notFound } from "../../core/HttpError";
import { paginate, toIds } from "../../core/input";
import type { Account } from "../accounts/accounts";
import { readWorkId } from "../content/versions";
import { createCardMaker } from "./createCardMaker";
import { describeEndings, type Ending } from "./describeEndings";
import { drawEnding } from "./drawEnding";
import { createEpilogues, getPrimaryCard, presentEpilogue, type StoredEpilogue } from "./epilogues";

const hasOwnCard = ({ endingCards }: StoredEpilogue) => endingCards.some(({ isCustom }) => isCustom);
const RANKS: CollectedEnding["rarity"][] = ["SSR", "SR", "R"];
/**
 * SSR gives 0, SR 1 and R 2, so an ascending sort puts the rarest endings first.
 */
const getRank = ({ rarity }: CollectedEnding) => RANKS.indexOf(rarity);

const presentCollected = (epilogue: StoredEpilogue): CollectedEnding => ({
  baseEndingId: epilogue.baseEndingId,
  name: epilogue.title,
  hint: epilogue.hint,
  rarity: epilogue.rarity,
  isCollected: true,
  endingCard: getPrimaryCard(epilogue),
});

/**
 * Takes the text and the pattern out of the ending before the rest is spread into the answer, so
 * that neither reaches a user who hasn't collected it.
 */
const presentUncollected = ({ epilogue: _text, pattern: _pattern, ...ending }: Ending): CollectedEnding => ({
  ...ending,
  isCollected: false,
  // Only the blurred picture is shown before the ending is collected.
  endingCard: { ...ending.endingCard, endingImageUrl: undefined },
});

type Paging = { orderBy?: string; limit?: string; cursor?: string };

/** Endpoints of collected endings, their epilogues and cards. */
export const endingRoutes: Area = ({ world, pictures, services: { tavio, gen } }) => {
  pictures.add("ending-cards", drawEnding(pictures));
  const epilogues = world.part(createEpilogues);
  const cards = createCardMaker(world);

  const findStory = (storyId: string) => {
    const story = world.catalogue.stories.get(storyId);
    if (!story) throw notFound("story");
    return story;
  };
  // The store compares the owner, so an unknown id and another user's id both end in the same "not
  // found".
  const findEpilogue = (user: Account, id: string) => {
    const epilogue = epilogues.find(user.id, id);
    if (!epilogue) throw notFound("epilogue");
    return epilogue;
  };
  // Expects the epilogues latest first, as the store's "of" sorts them. For "oldest" a copy is
  // reversed, and totalCount tells the length of the whole list, not of the page.
  const answerPage = (found: StoredEpilogue[], { orderBy, ...paging }: Paging): EpiloguePage => {
    const { items, nextCursor } = paginate(orderBy === "oldest" ? [...found].reverse() : found, paging);
    return { list: items.map(presentEpilogue), totalCount: found.length, nextCursor };
  };

  const snapshot = "/collected-endings/story-snapshots/:snapshotId";

  tavio.get(`${snapshot}/base-info`, ({ user, params }): CollectedEndingsBaseInfo => {
    const story = findStory(readWorkId(params.snapshotId));
    return {
      startingSets: story.startingSets.map(({ baseSetId, name }) => ({ baseSetId, name })),
      endingCards: epilogues.of(user.id, story._id).map(getPrimaryCard),
    };
  });

  tavio.get(`${snapshot}/base-sets/:baseSetId/endings`, async ({ user, params, query }) => {
    const story = findStory(readWorkId(params.snapshotId));
    // A user can reach the same ending several times. uniqBy keeps the first of each id, and as
    // the list starts with the latest, that is the latest epilogue.
    const reached = uniqBy(
      epilogues.of(user.id, story._id).filter(({ baseSetId }) => baseSetId === params.baseSetId),
      ({ baseEndingId }) => baseEndingId,
    );
    // Describes the endings of the version named in the path, which can differ from those that the
    // user's epilogues were made from.
    const offered = await describeEndings(story, params.snapshotId, params.baseSetId);
    const isOffered = ({ baseEndingId }: StoredEpilogue) =>
      offered.some((ending) => ending.baseEndingId === baseEndingId);
    const endings = [
      ...offered.map((ending) => {
        // A collected ending is presented from the epilogue, so its name, hint and rarity are
        // those from when it was reached, not those of the offered version.
        const latest = reached.find(({ baseEndingId }) => baseEndingId === ending.baseEndingId);
        return latest ? presentCollected(latest) : presentUncollected(ending);
      }),
      // Collected endings stay in the list after the author has removed them.
      ...reached.filter((epilogue) => !isOffered(epilogue)).map(presentCollected),
    ];
    // The sort changes the array in place, which is fine for a list built in this request. It is
    // stable: endings of equal rarity stay in the story's order, followed by the removed ones.
    return {
      endings: query.orderBy === "rarity" ? endings.sort((a, b) => getRank(a) - getRank(b)) : endings,
    };
  });

  // A user who hasn't reached the ending gets an empty page, not an error.
  tavio.get(`${snapshot}/base-endings/:endingId/epilogues`, ({ user, params, query }) =>
    answerPage(
      epilogues
        .of(user.id, readWorkId(params.snapshotId))
        .filter(({ baseEndingId }) => baseEndingId === params.endingId),
      query,
    ),
  );

  // Epilogues whose text failed are listed too, unless exceptError is exactly the string "true".
  tavio.get(`${snapshot}/user-custom-endings`, ({ user, params, query }) =>
    answerPage(
      epilogues
        .of(user.id, readWorkId(params.snapshotId))
        .filter(
          (each) => hasOwnCard(each) && !(query.exceptError === "true" && each.isEpilogueGenerationError),
        ),
      query,
    ),
  );

  tavio.get(`${snapshot}/epilogues/:epilogueId`, ({ user, params }) =>
    presentEpilogue(findEpilogue(user, params.epilogueId)),
  );

  tavio.get("/collected-endings/stories/:storyId/has-new", ({ user, params }) =>
    world.newlyCollected.has(`${user.id} endings ${params.storyId}`),
  );
  // The key must be built exactly as in has-new above, or the mark would stay after the user has
  // looked.
  tavio.post("/collected-endings/stories/:storyId/check", ({ user, params }) => {
    world.newlyCollected.delete(`${user.id} endings ${params.storyId}`);
  });

  // Both share endpoints filter through this, so isShareable and the offered sets agree with the
  // epilogues that are then listed.
  const getShared = (user: Account, storyId: string) =>
    epilogues.of(user.id, storyId).filter((each) => !each.isEpilogueGenerationError);

  tavio.get("/collected-endings/share/stories/:storyId/base-info", ({ user, params }): ShareBaseInfo => {
    const story = findStory(params.storyId);
    const shared = getShared(user, story._id);
    return {
      isShareable: shared.length > 0,
      collectedStartingSets: story.startingSets
        .filter((set) => shared.some(({ baseSetId }) => baseSetId === set.baseSetId))
        .map(({ baseSetId, name }) => ({ baseSetId, name })),
    };
  });

  tavio.get(
    "/collected-endings/share/stories/:storyId/base-sets/:baseSetId/epilogues",
    ({ user, params, query }) =>
      answerPage(
        getShared(user, params.storyId).filter(({ baseSetId }) => baseSetId === params.baseSetId),
        query,
      ),
  );

  tavio.post("/collected-endings/epilogues/:id/ending-cards/primary", ({ user, params, body }) => {
    const epilogue = findEpilogue(user, params.id);
    // Without this check an id from another epilogue could be stored, and getPrimaryCard would
    // then quietly show the default card.
    if (!epilogue.endingCards.some(({ _id }) => _id === body.endingCardId)) throw notFound("card");
    epilogue.primaryCardId = body.endingCardId;
  });

  tavio.post("/collected-endings/epilogues/:id/ending-cards/batch-delete", ({ user, params, body }) => {
    const epilogue = findEpilogue(user, params.id);
    const ids = toIds(body.customEndingCardIds);
    const isDefault = (id: string) =>
      epilogue.endingCards.some(({ _id, isCustom }) => _id === id && !isCustom);
    // Refuses the whole request if a single id is a default card, because getPrimaryCard relies on
    // one being left. Ids that match no card are passed over.
    if (!ids.length || ids.some(isDefault)) throw badRequest("Only own cards can be deleted");
    epilogue.endingCards = epilogue.endingCards.filter(({ _id }) => !ids.includes(_id));
    // If the primary card was among the deleted, getPrimaryCard falls back to the default card and
    // its id is stored; otherwise this changes nothing.
    epilogue.primaryCardId = getPrimaryCard(epilogue)._id;
  });

  gen.get("/story-endings/ending-cards/custom/cost-info", ({ user }) => cards.getCost(user.id));
  gen.post("/story-endings/stories/:storyId/epilogues/:id/ending-cards/custom", ({ user, params }) => {
    const epilogue = findEpilogue(user, params.id);
    // The user owns the epilogue at this point, but the story in the path has to be its story,
    // too.
    if (epilogue.storyId !== params.storyId) throw notFound("epilogue");
    return { requestId: cards.order(epilogue).requestId };
  });
  gen.get("/story-endings/epilogues/:id/ending-cards/custom/:requestId", ({ user, params }) => {
    // The epilogue is looked up first, so a request id alone doesn't lead to a job: the user must
    // also own the epilogue.
    const job = cards.getJob(findEpilogue(user, params.id), params.requestId);
    if (!job) throw notFound("card");
    return { status: job.status, imageUrl: job.imageUrl };
  });
};
