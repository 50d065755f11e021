/*
 * Keeps who follows whom, and serves the routes that follow, unfollow and change the notification
 * setting. The routes address people by profile id; `find` turns that into the `zorliUid` under
 * which follows are stored. A new follow also sends an alarm to the followed user.
 */
import type { Area } from "../core/createService";
import { badRequest, HttpError, notFound } from "../core/HttpError";
import { firstFollows } from "../seed/community/follows";
import type { Account } from "./accounts/accounts";
import { sendAlarm } from "./alarms/sendAlarm";
import { isAuthorBlocked } from "./blocks/blocks";
import { describeAuthor } from "./profiles/profiles";

/** Followers of all users, with their setting for notifications about new works. */
export function createFollows() {
  /** Followers by followed user. */
  const follows = new Map<string, Map<string, { isNotified: boolean }>>();
  // The empty map for an unknown user isn't stored, so reading or removing leaves no entry behind;
  // only `set` puts it in.
  const of = (followed: string) => follows.get(followed) ?? new Map<string, { isNotified: boolean }>();
  // `Map.set` returns the map itself, so this stores the extended followers. Setting an existing
  // pair replaces its setting without a duplicate.
  const set = (follower: string, followed: string, isNotified: boolean) =>
    void follows.set(followed, of(followed).set(follower, { isNotified }));
  // Seeded follows start with notifications on, while those made through the route start with them
  // off.
  for (const [follower, followed] of firstFollows) set(follower, followed, true);
  return {
    get: (follower: string, followed: string) => of(followed).get(follower),
    set,
    // True only if there was such a follow.
    remove: (follower: string, followed: string) => of(followed).delete(follower),
    followersOf: (zorliUid: string) => [...of(zorliUid).keys()],
    followedBy: (zorliUid: string) =>
      [...follows].flatMap(([followed, followers]) => (followers.has(zorliUid) ? followed : [])),
    /** Removes a user as follower and as followed. */
    forget(zorliUid: string) {
      // Drops the user's own followers first, then the user from the followers of the rest.
      follows.delete(zorliUid);
      for (const followers of follows.values()) followers.delete(zorliUid);
    },
  };
}

export const followRoutes: Area = ({ world, services: { tavio } }) => {
  const follows = world.part(createFollows);
  const path = "/profiles/:profileId/follow";

  const find = (user: Account, profileId: string) => {
    const profile = world.profiles.byId(profileId);
    if (!profile) throw notFound("profile");
    if (profile.userId === user.id) throw badRequest("Users can't follow themselves");
    return profile.zorliUid;
  };

  tavio.post(path, ({ user, params }) => {
    const followed = find(user, params.profileId);
    // Ends a repeated request early; going on would reset the setting to false and call
    // `sendAlarm` again.
    if (follows.get(user.zorliUid, followed)) return;
    if (isAuthorBlocked(world, user, followed))
      throw new HttpError(403, "Blocked", { userMessage: "차단한 제작자는 팔로우할 수 없어요" });
    follows.set(user.zorliUid, followed, false);
    sendAlarm(world, {
      subject: "newFollow",
      by: user.zorliUid,
      to: followed,
      title: `${describeAuthor(world, user.zorliUid).nickname}님이 팔로우했어요`,
      body: "어떤 분인지 프로필을 둘러보세요",
      link: `user/${user.zorliUid}`,
      onceFor: `follow ${user.zorliUid}`,
    });
  });
  tavio.delete(path, ({ user, params }) => {
    follows.remove(user.zorliUid, find(user, params.profileId));
  });
  tavio.patch(path, ({ user, params, body }) => {
    const followed = find(user, params.profileId);
    const isNotified = body.notificationSetting?.newCharacter;
    // Without this check, the `set` below would create a follow.
    if (!follows.get(user.zorliUid, followed)) throw notFound("follow");
    // A missing or non-boolean setting changes nothing, and the request still succeeds.
    if (typeof isNotified === "boolean") follows.set(user.zorliUid, followed, isNotified);
  });
};
