/*
 * Serves the feed: paged lists by writer, single posts, writing, likes and reports. Requests that
 * name a post go through `findPost`, so a missing post or a blocked author ends them before
 * anything changes; edits and deletions go on through `findOwn`, which also demands ownership.
 * Text passes `readContent` before it is stored, and posts leave through `presentPost`, which fits
 * them to the viewer. Posts live in the world's shared `createFeedPosts` part, and handlers change
 * the stored objects in place.
 */
import type { CommentWriter } from "@/features/comments/records";
import type { FeedPage, FeedPost } from "@/features/feeds/records";
import { uuid } from "@/lib/uuid";
import type { Area } from "../../core/createService";
import { badRequest, HttpError } from "../../core/HttpError";
import { hasRefusedWord, lookUp, paginate } from "../../core/input";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { sendAlarm } from "../alarms/sendAlarm";
import { isAuthorBlocked } from "../blocks/blocks";
import { readThread } from "../comments/createComments";
import { describeWriter } from "../comments/presentComment";
import { createFollows } from "../follows";
import { describeAuthor } from "../profiles/profiles";
import { fileReport } from "../reports";
import { hasExternalPicture } from "../uploads/pictureUrls";
import { createFeedPosts, findPost, type StoredPost } from "./feedPosts";

/** Writer of posts by deleted accounts. */
const DELETED_WRITER: CommentWriter = {
  _id: "none",
  userId: "none",
  zorliUid: "none",
  nickname: "탈퇴한 이용자",
};

/**
 * Likes by accounts are kept as a set and the others as a plain number, so only the set can tell
 * whether a viewer liked the post.
 */
const countPostLikes = ({ otherLikes, likedBy }: StoredPost) => otherLikes + likedBy.size;

/** Only the writer sees a hidden post's text. */
function presentPost(world: World, post: StoredPost, viewer: Account | undefined): FeedPost {
  const { _id, by, content, isBlind, isChanged, updatedAt } = post;
  // False without a viewer, so a request with no user gets an empty text for a hidden post.
  const isOwner = viewer?.zorliUid === by;
  return {
    _id,
    content: isBlind && !isOwner ? "" : content,
    writer: describeWriter(world, by) ?? DELETED_WRITER,
    likeCount: countPostLikes(post),
    isLiked: viewer !== undefined && post.likedBy.has(viewer.zorliUid),
    commentCount: readThread(world, `feeds/${_id}`, viewer).length,
    isOwner,
    isChanged,
    isBlind,
    updatedAt,
  };
}

/** Removed from the text of notifications. */
const PICTURES = /!\[[^\]]*\]\([^)]*\)/g;
const MAX_LENGTH = 2000;
const MAX_REASON_LENGTH = 500;
const REASONS = ["malicious", "sexual", "violence", "wrong_information", "etc"];

/**
 * Newest first. Strings from `toISOString` sort in the order of their times, so no dates need
 * parsing.
 */
const byDate = (a: StoredPost, b: StoredPost) => b.createdAt.localeCompare(a.createdAt);
/**
 * Posts with equal likes fall back to the date, which keeps their order steady from page to page.
 */
const ORDERS: Record<string, typeof byDate> = {
  "createdAt.desc": byDate,
  "likeCount.desc": (a, b) => countPostLikes(b) - countPostLikes(a) || byDate(a, b),
};

/**
 * Returns the text unchanged or throws: 422 for a wrong type, an empty text or more than 2,000
 * characters, 400 for refused words or external pictures.
 */
function readContent(content: unknown): string {
  if (typeof content !== "string" || content === "" || content.length > MAX_LENGTH)
    throw new HttpError(422, "No such text", { userMessage: "피드는 2,000자까지 쓸 수 있어요" });
  if (hasRefusedWord(content))
    throw new HttpError(400, "Sensitive content", {
      userMessage: "입력하신 내용에 부적절한 요소가 포함되어 있습니다.",
    });
  if (hasExternalPicture(content))
    throw new HttpError(400, "A picture from elsewhere", {
      userMessage: "다른 곳의 이미지는 글에 넣을 수 없어요",
    });
  return content;
}

export const feedRoutes: Area = ({ world, services: { tavio } }) => {
  const posts = world.part(createFeedPosts);
  // `findPost` runs first, so an unknown id is a 404 and only an existing post by someone else
  // gets this 403.
  const findOwn = (id: string, user: Account) => {
    const post = findPost(world, id, user);
    if (post.by !== user.zorliUid)
      throw new HttpError(403, "Another user's post", { userMessage: "내 피드만 바꿀 수 있어요" });
    return post;
  };

  tavio.open.get("/feeds", ({ user, query }): FeedPage => {
    // The query names the writer by the profile's `userId`, but posts and blocks are keyed by
    // `zorliUid`, so the profile is needed to translate.
    const writer = world.profiles.all().find(({ userId }) => userId === query.userId);
    // An unknown or blocked writer leads to an empty page with a total of 0, not to an error.
    const isShown = writer && !isAuthorBlocked(world, user, writer.zorliUid);
    const found = isShown ? posts.of(writer.zorliUid) : [];
    // Sorting comes before paging, since a page is a slice of the sorted list. An order that isn't
    // in `ORDERS` falls back to the date.
    const { items, nextCursor } = paginate(found.sort(lookUp(ORDERS, query.sort) ?? byDate), query);
    return {
      feeds: items.map((each) => presentPost(world, each, user)),
      totalCount: found.length,
      nextCursor,
    };
  });
  tavio.open.get("/feeds/:id", ({ user, params }) =>
    presentPost(world, findPost(world, params.id, user), user),
  );

  tavio.post("/feeds", ({ user, body }) => {
    const content = readContent(body.content);
    const now = new Date().toISOString();
    const post: StoredPost = {
      _id: uuid(),
      by: user.zorliUid,
      content,
      createdAt: now,
      updatedAt: now,
      otherLikes: 0,
      likedBy: new Set(),
      isChanged: false,
      isBlind: false,
    };
    // Stored before the alarms go out, so their link leads to an existing post.
    posts.add(post);
    for (const to of world.part(createFollows).followersOf(user.zorliUid))
      sendAlarm(world, {
        subject: "newFeed",
        by: user.zorliUid,
        to,
        title: `${describeAuthor(world, user.zorliUid).nickname}님의 새 피드`,
        body: content.replace(PICTURES, "").trim(),
        link: `feed/${post._id}`,
      });
    return { feedId: post._id };
  });
  tavio.put("/feeds/:id", ({ user, params, body }) => {
    const post = findOwn(params.id, user);
    // The writer can still read and delete a hidden post, but not edit it.
    if (post.isBlind) throw new HttpError(403, "Hidden post", { userMessage: "숨김 처리된 피드예요" });
    // Throws before the first assignment, so a refused text leaves the post and its date as they
    // were. `createdAt` stays too, so an edit doesn't move the post in the list.
    post.content = readContent(body.content);
    post.isChanged = true;
    post.updatedAt = new Date().toISOString();
  });
  tavio.delete("/feeds/:id", ({ user, params }) => posts.remove(findOwn(params.id, user)._id));

  tavio.post("/feeds/:id/like", ({ user, params }) => {
    // Adding to a set twice has no effect, so a repeated like counts once.
    findPost(world, params.id, user).likedBy.add(user.zorliUid);
  });
  tavio.delete("/feeds/:id/like", ({ user, params }) => {
    findPost(world, params.id, user).likedBy.delete(user.zorliUid);
  });

  tavio.post("/feeds/:id/report", ({ user, params, body }) => {
    const post = findPost(world, params.id, user);
    if (post.by === user.zorliUid) throw badRequest("Own post");
    // Without `reportData` the type is undefined, which the next check refuses.
    const { reportType, reportReason } = body.reportData ?? {};
    if (!REASONS.includes(reportType)) throw badRequest("No such reason");
    // The text is optional for each type, but if sent it must be a string of at most 500
    // characters.
    const isText = typeof reportReason === "string" && reportReason.length <= MAX_REASON_LENGTH;
    if (reportReason !== undefined && !isText) throw badRequest("No such text");
    fileReport(world, { by: user.id, about: `feeds/${post._id}`, type: reportType, text: reportReason });
  });
};
