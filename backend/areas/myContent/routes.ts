/*
 * Serves authors their own works and their unregistered drafts. Works come from the catalogue and
 * are filtered, sorted, paged and only then presented, while drafts live in a separate store and
 * are listed until their work id appears in the catalogue. Deleting a work only marks it, so its
 * record remains for existing chats, whereas deleting a draft removes it from the store. The
 * changing routes look a work up for the signed-in user before they touch it.
 */
import type { MyContentItem } from "@/features/myContent/records";
import type { ContentCategory } from "@/lib/contentCategory";
import type { Area } from "../../core/createService";
import { notFound, refuse } from "../../core/HttpError";
import { paginate } from "../../core/input";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { announceWork } from "../builder/announceWork";
import { createDrafts, presentDraft } from "../builder/drafts";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { findListedWork, findOwnWork } from "../content/ownWorks";
import { presentCharacter, presentStory } from "../content/present";
import { createWorkRestrictions, findSanction } from "../content/workRestrictions";
import { toSearchItem } from "../search/findResults";
import { createSeries } from "../series/createSeries";
import { sortWorks } from "../series/sortWorks";
import { getCreatorCash } from "../wallet/cashStoreRoutes";
import { changeVisibility } from "./changeVisibility";

type StoredWork = StoredStory | StoredCharacter;

/**
 * Decides by the presence of the `fanfic` key, which TypeScript also uses to narrow the union to a
 * story.
 */
const getType = (work: StoredWork): ContentCategory => ("fanfic" in work ? "story" : "character");

/** The author's registered works, except deleted ones. */
const findOwnWorks = ({ catalogue }: World, { zorliUid }: Account): StoredWork[] =>
  [...catalogue.stories.values(), ...catalogue.characters.values()].filter(
    (work) => work.zorliUid === zorliUid && work.status !== "deleted",
  );

/** A work with the details that only its author sees. */
function presentOwnWork(world: World, work: StoredWork, owner: Account): MyContentItem {
  // The owner is passed as the viewer, so the status and the `original` details are those shown to
  // the author.
  const { status, likeCount, commentCount, original } =
    "fanfic" in work ? presentStory(world, work, owner) : presentCharacter(world, work, owner);
  // `isConverted` is optional in the restrictions, and the entry needs a plain boolean.
  const { isConverted = false } = world.part(createWorkRestrictions).of(work._id);
  return {
    ...toSearchItem(world, getType(work), work),
    sourceId: work._id,
    type: getType(work),
    name: work.name,
    profileImage: work.profileImage ?? {},
    visibility: work.visibility,
    status,
    isAdult: "isAdult" in work && work.isAdult,
    isConvertedToAdult: isConverted,
    totalMessageCount: work.totalMessageCount,
    likeCount,
    commentCount,
    original,
    ...("fanfic" in work && { fanfic: work.fanfic }),
    moderationInfo: findSanction(world, work._id)?.info,
  };
}

export const myContentRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.get("/content/me", ({ user, query }) => {
    // A missing or empty filter lets all works through, and two filters must both match. An
    // unknown value matches nothing and gives an empty list rather than an error.
    const wanted = findOwnWorks(world, user).filter(
      (work) =>
        (!query.type || query.type === getType(work)) &&
        (!query.visibility || query.visibility === work.visibility),
    );
    // Sorting has to come before paging, or each page would be ordered only within itself. The
    // total is taken from this list too: 12 matches with a limit of 5 give five entries and a
    // `totalCount` of 12.
    const sorted = sortWorks(wanted, query.sort ?? "createdAt.desc");
    const { items, nextCursor } = paginate(sorted, query);
    return {
      contents: items.map((work) => presentOwnWork(world, work, user)),
      totalCount: sorted.length,
      nextCursor,
    };
  });

  tavio.delete("/content/:entryId", ({ user, params }) => {
    const work = findListedWork(world, user, params.entryId);
    // Originals are refused before anything is changed, so a refused deletion leaves both the work
    // and its series as they were.
    if (work.original?.isOriginal) throw refuse("타비오 오리지널 작품은 삭제할 수 없어요", 403);
    // Existing chats stay.
    work.status = "deleted";
    // The catalogue keeps the deleted record, so the series have to be told separately to drop it.
    world.part(createSeries).removeStory(work._id);
  });

  tavio.patch("/characters/:id/visibility", ({ user, params, body }) => {
    const character = findOwnWork(world, user, "character", params.id);
    // The visibility changes first: if that throws, the work isn't announced.
    changeVisibility(world, character, body);
    announceWork(world, character);
  });

  tavio.get("/creators/cash", ({ user }) => ({ balance: getCreatorCash(world, user) }));
};

/** Unregistered drafts. */
export const draftRoutes: Area = ({ world, services: { tavio } }) => {
  const drafts = world.part(createDrafts);
  const { stories, characters } = world.catalogue;
  // Deleted works count as registered, since their records stay in the catalogue. A draft left
  // over from a deleted work therefore doesn't reappear in the list.
  const isRegistered = (workId: string) => stories.has(workId) || characters.has(workId);

  const list = (user: Account, type: ContentCategory, query: object) => {
    // Registered works are removed before paging, so they don't use up places on a page.
    const unregistered = drafts.of(user.id, type).filter(({ workId }) => !isRegistered(workId));
    return paginate(unregistered, query, 10).items.map(presentDraft);
  };
  const remove = (user: Account, type: ContentCategory, workId: string) => {
    // The lookup goes by work id alone and can find another user's draft, which is why the owner
    // is compared below.
    const draft = drafts.get(workId);
    // Accept repeated requests.
    if (!draft) return;
    // A draft of the wrong type is treated like a stranger's: a character's draft can't be deleted
    // through the route for stories. Both cases answer as if there were no such draft.
    if (draft.userId !== user.id || draft.type !== type) throw notFound("draft");
    drafts.remove(workId);
  };

  tavio.get("/temp-stories", ({ user, query }) => ({ tempStories: list(user, "story", query) }));
  tavio.get("/characters/drafts", ({ user, query }) => ({ characterDrafts: list(user, "character", query) }));
  tavio.delete("/temp-stories/:id", ({ user, params }) => remove(user, "story", params.id));
  tavio.delete("/characters/:id/drafts", ({ user, params }) => remove(user, "character", params.id));
};
