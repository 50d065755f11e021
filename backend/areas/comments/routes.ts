/*
 * Registers the same comment routes for stories, characters and feeds. A handler first finds the
 * thread, which also decides whether the user may open it, then checks rights and fields, and
 * changes the store last. Lookups return the stored records themselves, so edits, likes and pins
 * take effect by writing to them. Comments are sent only through presentComment, which hides what
 * the viewer may not see.
 */
import type { CommentListPage } from "@/features/comments/records";
import { uuid } from "@/lib/uuid";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import { lookUp, paginate } from "../../core/input";
import type { Account } from "../accounts/accounts";
import { sendAlarm } from "../alarms/sendAlarm";
import { createEpilogues } from "../endings/epilogues";
import { describeAuthor } from "../profiles/profiles";
import { fileReport } from "../reports";
import { giveGift } from "../wallet/giveGift";
import { createComments, readThread, type StoredComment } from "./createComments";
import { createThreadFinder } from "./createThreadFinder";
import { countLikes, presentComment } from "./presentComment";
import { readAttachment, readContent, readGift, readReport } from "./readFields";

/**
 * An edited comment may be twice as long as a new one.
 */
const MAX_LENGTHS = { written: 1000, edited: 2000 };

/**
 * The keys are the accepted values of `sort`. The dates are ISO strings in UTC, so comparing them
 * as text sorts them by time. With equal likes the newer comment comes first.
 */
const ORDERS: Record<string, (a: StoredComment, b: StoredComment) => number> = {
  "likeCount.desc": (a, b) => countLikes(b) - countLikes(a) || b.createdAt.localeCompare(a.createdAt),
  "createdAt.desc": (a, b) => b.createdAt.localeCompare(a.createdAt),
  "createdAt.asc": (a, b) => a.createdAt.localeCompare(b.createdAt),
};

const forbid = (message: string, userMessage: string) => new HttpError(403, message, { userMessage });

export const commentRoutes: Area = ({ world, services: { tavio } }) => {
  const comments = world.part(createComments);
  for (const [kind, findThread] of Object.entries(createThreadFinder(world))) {
    const path = `/${kind}/:id/comments`;
    // Searches only the thread of the given work or post, so a comment's id under another work's
    // path gives 404.
    const find = ({ id, commentId }: { id: string; commentId: string }, viewer?: Account) => {
      const { maker, thread } = findThread(id, viewer);
      const comment = comments.of(thread).find(({ _id }) => _id === commentId);
      if (!comment) throw notFound("comment");
      return { comment, maker, thread };
    };
    // The maker is checked before the kind of comment, so others get 403 for a reply too, and only
    // the maker learns that replies can't be pinned.
    const findForMaker = (params: { id: string; commentId: string }, user: Account) => {
      const found = find(params, user);
      if (found.maker !== user.zorliUid) throw forbid("Not the maker", "제작자만 할 수 있어요");
      if (found.comment.parentId) throw badRequest("Replies can't be pinned");
      return found;
    };
    /** Validates that an attached ending belongs to the user and the story. */
    const readOwnEnding = (user: Account, thread: string, given: object) => {
      const card = readAttachment(given);
      const epilogue = world.part(createEpilogues).find(user.id, card.epilogueId);
      const isOwn = epilogue?.endingCards.some(({ _id }) => _id === card.endingCardId);
      // An unknown ending and another user's ending get the same answer. The thread must be that
      // of the ending's own story, so endings can't be attached to comments on characters or
      // posts.
      if (!isOwn || thread !== `stories/${epilogue?.storyId}`) throw notFound("ending");
      return card;
    };
    // Applies to writing and editing. Likes, reports and deletions stay possible for a blocked
    // writer.
    const checkMayWrite = (user: Account) => {
      if (comments.blockedWriters.get(user.zorliUid)?.isBlocked)
        throw forbid("Barred", "댓글 작성이 차단되었습니다.");
    };

    // Routes under `open` also serve guests, for whom `user` is undefined.
    tavio.open.get(path, ({ user, params, query }): CommentListPage => {
      const { maker, thread } = findThread(params.id, user);
      // Without a parentId in the query both sides become "", which leaves the top-level comments.
      // With one, only its replies are left. Sorting works in place, which is fine because the
      // filters have already made a new array. An unknown order falls back to the most liked.
      const listed = readThread(world, thread, user)
        .filter(({ parentId }) => (parentId ?? "") === (query.parentId ?? ""))
        .sort(lookUp(ORDERS, query.sort) ?? ORDERS["likeCount.desc"]);
      const { items, nextCursor } = paginate(listed, query);
      return { comments: items.map((each) => presentComment(world, each, maker, user)), nextCursor };
    });

    tavio.open.get(`${path}/pinned`, ({ user, params }) => {
      const { maker, thread } = findThread(params.id, user);
      // The viewer's version of the thread is searched, so a pinned comment of a blocked author
      // gives null, just as if nothing were pinned.
      const pinned = readThread(world, thread, user).find(({ pinnedAt }) => pinnedAt);
      return pinned ? presentComment(world, pinned, maker, user) : null;
    });

    tavio.open.get(`${path}/:commentId`, ({ user, params }) => {
      const { comment, maker } = find(params, user);
      return presentComment(world, comment, maker, user);
    });

    tavio.post(path, ({ user, params, body }) => {
      const { maker, thread, link } = findThread(params.id, user);
      checkMayWrite(user);
      const content = readContent(body.content, MAX_LENGTHS.written);
      const gift = readGift(body.supportPebbitQuantity);
      // null and "" count as no parent, so they lead to a top-level comment and not to a 404.
      const parentId: string | undefined = body.parentId || undefined;
      // Only a top-level comment of this thread can be a parent. Removing a comment relies on
      // this, because it takes away direct replies and looks no deeper.
      const parent = comments.of(thread).find(({ _id, parentId: above }) => _id === parentId && !above);
      if (parentId && !parent)
        throw new HttpError(404, "No such comment", { userMessage: "삭제된 댓글이에요" });
      const endingCard = body.endingCard && readOwnEnding(user, thread, body.endingCard);
      // Pay last, after all validations.
      if (gift > 0) giveGift(world, user, { to: maker, amount: gift, link });
      // The gift is already paid at this point. A check added below could refuse the comment after
      // the user has been charged.
      const now = new Date().toISOString();
      const comment: StoredComment = {
        _id: uuid(),
        thread,
        by: user.zorliUid,
        content,
        createdAt: now,
        updatedAt: now,
        ...(parentId && { parentId }),
        otherLikes: 0,
        likedBy: new Set(),
        isChanged: false,
        isBlind: false,
        pinnedAt: null,
        gift,
        ...(endingCard && { endingCard }),
      };
      comments.add(comment);
      const { nickname } = describeAuthor(world, user.zorliUid);
      // A reply is announced to the writer of the parent, and any other comment to the author of
      // the work or post. The title and the subject follow the same distinction.
      sendAlarm(world, {
        subject: parent ? "newReply" : kind === "feeds" ? "feedNewComment" : "newComment",
        by: user.zorliUid,
        to: parent?.by ?? maker,
        title: `${nickname}님이 ${parent ? "답글" : "댓글"}을 남겼어요`,
        body: content,
        link,
      });
      return presentComment(world, comment, maker, user);
    });

    tavio.patch(`${path}/:commentId`, ({ user, params, body }) => {
      const { comment, maker, thread } = find(params, user);
      // The author of the work is refused here too: authors can delete others' comments, but not
      // change their words.
      if (comment.by !== user.zorliUid) throw forbid("Another user's comment", "내 댓글만 수정할 수 있어요");
      checkMayWrite(user);
      comment.content = readContent(body.content, MAX_LENGTHS.edited);
      // A missing field keeps the present ending, null or another empty value removes it, and an
      // object replaces it once it has passed the check.
      if (body.endingCard !== undefined)
        comment.endingCard = body.endingCard ? readOwnEnding(user, thread, body.endingCard) : undefined;
      comment.isChanged = true;
      comment.updatedAt = new Date().toISOString();
      return presentComment(world, comment, maker, user);
    });

    tavio.delete(`${path}/:commentId`, ({ user, params }) => {
      const { comment, maker } = find(params, user);
      // Either role is enough: the writer of the comment or the author of the work.
      if (comment.by !== user.zorliUid && maker !== user.zorliUid)
        throw forbid("Another user's comment", "내 댓글만 삭제할 수 있어요");
      comments.remove(comment);
    });

    tavio.post(`${path}/:commentId/like`, ({ user, params }) => {
      // The likes are a set, so liking twice changes nothing, and neither does taking back a like
      // that was never given.
      find(params, user).comment.likedBy.add(user.zorliUid);
    });
    tavio.delete(`${path}/:commentId/like`, ({ user, params }) => {
      find(params, user).comment.likedBy.delete(user.zorliUid);
    });

    tavio.post(`${path}/:commentId/pin`, ({ user, params }) => {
      const { comment, thread } = findForMaker(params, user);
      // A thread has at most one pin, so all are cleared first. The order matters: clearing
      // afterwards would remove the new pin as well.
      for (const each of comments.of(thread)) each.pinnedAt = null;
      comment.pinnedAt = new Date().toISOString();
    });
    tavio.delete(`${path}/:commentId/pin`, ({ user, params }) => {
      findForMaker(params, user).comment.pinnedAt = null;
    });

    tavio.post(`${path}/:commentId/report`, ({ user, params, body }) => {
      const { comment } = find(params, user);
      // Comes before the fields are read, so a report on one's own comment gives 403 whatever the
      // body holds.
      if (comment.by === user.zorliUid) throw forbid("Own comment", "내 댓글은 신고할 수 없어요");
      const { type, content: text } = readReport(body);
      fileReport(world, { by: user.id, about: `comments/${comment._id}`, type, text });
    });
  }

  tavio.get("/profiles/:profileId/comment-block", ({ user, params }) => {
    // An unknown profile and another user's profile both give 404, so the answer doesn't tell them
    // apart.
    if (world.profiles.byId(params.profileId)?.userId !== user.id) throw notFound("profile");
    // Blocks are stored under the zorliUid, while the profile above is compared by user id. The
    // two can't be exchanged. A user without an entry isn't blocked.
    return comments.blockedWriters.get(user.zorliUid) ?? { isBlocked: false };
  });
};
