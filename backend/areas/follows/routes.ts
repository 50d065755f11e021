/*
 * Serves following, unfollowing and the notification setting, and keeps the counts in both
 * profiles in step with the stored follows. Counts are changed only when a follow is really added
 * or removed, so repeated requests don't shift them.
 */
import type { Area } from "../../core/Area";
import { badRequest, notFound } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { createFollows } from "./createFollows";

export const followRoutes: Area = ({ world, services: { tavio } }) => {
  const follows = world.part(createFollows);
  const path = "/profiles/:profileId/follow";

  const changeCount = (zorliUid: string, field: "followerCount" | "followingCount", step: number) => {
    const profile = world.profiles.ofAccount(zorliUid);
    // Saves a copy with one count changed. A missing count is taken as 0, and a step of -1 from 0
    // stays at 0. An account without a profile is skipped.
    if (profile) world.profiles.save({ ...profile, [field]: Math.max(0, (profile[field] ?? 0) + step) });
  };
  const find = (user: Account, profileId: string) => {
    const profile = world.profiles.byId(profileId);
    if (!profile) throw notFound("profile");
    if (profile.userId === user.id) throw badRequest("Nobody follows themselves");
    return profile.zorliUid;
  };
  const count = (user: Account, followed: string, step: number) => {
    changeCount(user.zorliUid, "followingCount", step);
    changeCount(followed, "followerCount", step);
  };

  tavio.post(path, ({ user, params }) => {
    const followed = find(user, params.profileId);
    // A second request ends here, before the counts rise again.
    if (follows.get(user.zorliUid, followed)) return;
    follows.set(user.zorliUid, followed, false);
    count(user, followed, 1);
  });
  tavio.delete(path, ({ user, params }) => {
    const followed = find(user, params.profileId);
    // `remove` returns false if nothing was followed, and then the counts stay.
    if (follows.remove(user.zorliUid, followed)) count(user, followed, -1);
  });
  tavio.patch(path, ({ user, params, body }) => {
    const followed = find(user, params.profileId);
    const isTold = body?.notificationSetting?.newCharacter;
    if (!follows.get(user.zorliUid, followed)) throw notFound("follow");
    if (typeof isTold === "boolean") follows.set(user.zorliUid, followed, isTold);
  });
};
