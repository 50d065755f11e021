/*
 * Registers the same set of endpoints for stories and for characters by looping over a small
 * table, and adds the lists of liked works. Setting and removing an action both go through
 * setAction, which keeps the stored actions and the work's likeCount in step. Setting one can also
 * file a report, alert the author or delete the user's chats, and these effects depend on the
 * order of the steps in the handler. Authors change the visibility and comments of their works
 * through a separate route that checks ownership first.
 */
import type { UserAction } from "@/features/userActions/records";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import { paginate } from "../../core/input";
import type { Account } from "../accounts/accounts";
import { sendAlarm } from "../alarms/sendAlarm";
import { announceWork } from "../builder/announceWork";
import { changeVisibility } from "../myContent/changeVisibility";
import { describeAuthor } from "../profiles/profiles";
import { fileReport, readReport } from "../reports";
import { canFind } from "./access";
import type { StoredStory } from "./catalogue";
import type { StoredCharacter } from "./createCharacters";
import { presentCharacter, presentStory } from "./present";

const ACTIONS: UserAction[] = ["like", "dislike", "report", "block"];
const REPORT_TYPES = ["harmful", "malicious", "bad_quality", "etc"];
/**
 * Setting one of these removes the other. Report and block have no entry, so they leave likes and
 * dislikes as they are.
 */
const OPPOSITES: Partial<Record<UserAction, UserAction>> = { like: "dislike", dislike: "like" };

/** Likes, blocks and reports of works, and settings of own works. */
export const userActionRoutes: Area = ({ world, services: { tavio } }) => {
  const kinds = [
    { path: "/stories/:id", actions: "story-user-actions", works: world.catalogue.stories },
    { path: "/characters/:id", actions: "character-user-actions", works: world.catalogue.characters },
  ] as const;

  /** Sets or removes an action and updates the number of likes. */
  const setAction = (
    user: Account,
    work: StoredStory | StoredCharacter,
    action: UserAction,
    isSet: boolean,
  ) => {
    const { userActions } = world;
    // Leaving early when nothing changes keeps likeCount right: from 10, a first like gives 11, a
    // second like stays at 11, and removing it gives 10 again.
    if (userActions.has(user.id, action, work._id) === isSet) return;
    if (isSet) userActions.set(user.id, action, work._id);
    else userActions.unset(user.id, action, work._id);
    if (action === "like") work.likeCount += isSet ? 1 : -1;
  };

  for (const { path, actions, works } of kinds) {
    const link = path.startsWith("/stories") ? "info" : "single-character";
    const find = (id: string) => {
      const work = works.get(id);
      if (!work) throw notFound("work");
      return work;
    };
    // An unknown id gives 404 before ownership is looked at; an existing work of someone else
    // gives 403.
    const findOwn = (id: string, user: Account) => {
      const work = find(id);
      if (work.zorliUid !== user.zorliUid) throw new HttpError(403, "Another user's work");
      return work;
    };

    tavio.post(`${path}/${actions}`, ({ user, params, body }) => {
      const work = find(params.id);
      const { _id, zorliUid, status, visibility } = work;
      const action: UserAction = body.action;
      if (!ACTIONS.includes(action)) throw badRequest("No such action");
      const isOwn = zorliUid === user.zorliUid;
      // Other users get the same 404 for an inactive or private work as for an unknown id. Authors
      // pass, so they can still like their own drafts.
      if (!isOwn && (status !== "active" || visibility === "private")) throw notFound("work");
      if (isOwn && (action === "block" || action === "report"))
        throw new HttpError(403, "Own work", { userMessage: "내 작품은 차단하거나 신고할 수 없어요" });
      // This comes before setAction, so a report that is refused with an error doesn't mark the
      // work as reported.
      if (action === "report")
        fileReport(world, {
          by: user.id,
          about: path.replace(":id", _id),
          ...readReport(body, REPORT_TYPES),
        });
      setAction(user, work, action, true);
      const opposite = OPPOSITES[action];
      if (opposite) setAction(user, work, opposite, false);
      // The onceFor key depends only on the user and the work, so a like that is removed and set
      // again carries the same key.
      if (action === "like")
        sendAlarm(world, {
          subject: "receiveLike",
          by: user.zorliUid,
          to: zorliUid,
          title: `${describeAuthor(world, user.zorliUid).nickname}님이 좋아해요`,
          body: work.name,
          link: `${link}/${_id}`,
          onceFor: `like ${user.id} ${_id}`,
        });
      // The chats are deleted for good: removing the block later only clears the action and brings
      // none of them back.
      if (action === "block") {
        world.characterChats.removeOf(user.id, _id);
        for (const room of world.chats.of(user.id)) if (room.story._id === _id) world.chats.remove(room._id);
      }
    });

    // Status and visibility are not checked here, so users can take back an action on a work that
    // has since become private or inactive.
    tavio.delete(`${path}/${actions}/:action`, ({ user, params }) => {
      setAction(user, find(params.id), params.action, false);
    });

    tavio.patch(
      path === "/stories/:id" ? `${path}/v2` : `${path}/comment-block`,
      ({ user, params, body }) => {
        const work = findOwn(params.id, user);
        // The announcement follows the change, so it sees the new visibility. If the change
        // throws, the comment setting below isn't applied either.
        if (body.visibility !== undefined) {
          changeVisibility(world, work, body);
          announceWork(world, work);
        }
        // Values other than true and false are ignored without an error.
        if (typeof body.isCommentBlocked === "boolean") work.isCommentBlocked = body.isCommentBlocked;
      },
    );

    tavio.open.get(`${path}/share-url`, ({ params, request }) => ({
      shareUrl: `${request.protocol}://${request.host}/${link}/${encodeURIComponent(find(params.id)._id)}`,
    }));
  }
};

/** Liked works that are still visible. */
export const likedRoutes: Area = ({ world, services: { tavio } }) => {
  const { stories, characters } = world.catalogue;
  // An id whose work is no longer in the catalogue becomes an empty array, which flatMap drops.
  const findLiked = <Work>(works: Map<string, Work>, user: Account) =>
    world.userActions.of(user.id, "like").flatMap((id) => works.get(id) ?? []);

  tavio.get("/stories/me/liked", ({ user, query }) => {
    const wantsAdult = query.isAdultOnly === "true";
    // With neither flag, stories of both kinds pass. isAdultOnly leaves only adult ones and
    // isSafetyOnly only the others, so both together give an empty list.
    const liked = findLiked(stories, user).filter(
      (story) =>
        canFind(world, user, story, wantsAdult) &&
        (story.isAdult ? query.isSafetyOnly !== "true" : !wantsAdult),
    );
    // Filtering comes before paging, so hidden stories don't leave gaps in a page.
    const { items, nextCursor } = paginate(liked, query, 18);
    return { stories: items.map((story) => presentStory(world, story, user)), nextCursor };
  });

  tavio.get("/characters/me/liked", ({ user, query }) => {
    const liked = findLiked(characters, user).filter((character) => canFind(world, user, character));
    const { items, nextCursor } = paginate(liked, query);
    return { characters: items.map((character) => presentCharacter(world, character, user)), nextCursor };
  });
};
