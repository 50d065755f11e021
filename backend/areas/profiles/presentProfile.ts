/*
 * Builds the views of a stored profile that are sent to users. Follower counts are computed from
 * the follow data for each view. The owner then gets the complete profile, and other viewers get
 * the public fields plus their own relation to it.
 */
import { pick } from "es-toolkit";
import type { FollowEntry, UserProfile } from "@/features/userProfile/records";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createFollows } from "../follows";

/**
 * Works as an allowlist: a field added to UserProfile stays hidden from others until it is listed
 * here.
 */
const PUBLIC_FIELDS = [
  "_id",
  "userId",
  "zorliUid",
  "nickname",
  "introduction",
  "profileImage",
  "isCertifiedCreator",
  "representativeBadge",
  "successAssignmentsCount",
  "followerCount",
  "followingCount",
] as const satisfies (keyof UserProfile)[];

export function countFollows(world: World, profile: UserProfile): UserProfile {
  const follows = world.part(createFollows);
  return {
    ...profile,
    followerCount: follows.followersOf(profile.zorliUid).length,
    followingCount: follows.followedBy(profile.zorliUid).length,
  };
}

/** Private fields are only visible to the profile's owner. */
export function presentProfile(world: World, stored: UserProfile, viewer?: Account): UserProfile {
  const profile = countFollows(world, stored);
  // Without a viewer the left side is undefined, so signed-out visitors get the public view. The
  // owner's view lacks a computed isFollowing.
  if (viewer?.zorliUid === profile.zorliUid) return profile;
  const follow = viewer && world.part(createFollows).get(viewer.zorliUid, profile.zorliUid);
  return {
    ...pick(profile, PUBLIC_FIELDS),
    isFollowing: follow !== undefined,
    notificationSetting: { newCharacter: follow?.isNotified ?? false },
  };
}

/** Entry in a list of followers or followed users. */
export function presentFollow(world: World, owner: Account, zorliUid: string): FollowEntry | undefined {
  const profile = world.profiles.ofAccount(zorliUid);
  // Lets callers drop accounts that no longer have a profile.
  if (!profile) return undefined;
  const { _id, userId, nickname, introduction, profileImage, isCertifiedCreator } = profile;
  return {
    _id: `${owner.zorliUid}-${zorliUid}`,
    followedBack: world.part(createFollows).get(owner.zorliUid, zorliUid) !== undefined,
    profile: { _id, userId, zorliUid, nickname, introduction, profileImage, isCertifiedCreator },
  };
}
