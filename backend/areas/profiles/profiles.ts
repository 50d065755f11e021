/*
 * Keeps the profiles in memory and answers questions about authors. createProfiles fills a map
 * keyed by zorliUid from the seeded people, and the functions it returns read, replace and remove
 * entries there. The author functions look into this store on each call, so a changed nickname or
 * certification shows at once.
 */
import type { Creator } from "@/features/content/records";
import type { UserProfile } from "@/features/userProfile/records";
import { daysAgo } from "../../core/time";
import { firstEarned, wornBadges } from "../../seed/community/badges";
import { readers } from "../../seed/community/people";
import { DELETED_AUTHOR, OFFICIAL_ACCOUNT, people } from "../../seed/people";
import type { World } from "../../world";
import { createRepresentativeBadge } from "../assignments/assignments";
import { getSizes } from "../pictures/settings";

/** Date of the selected badges. */
const BADGE_DATE = daysAgo(92);

/**
 * The index runs over the joined list, so inserting somebody early shifts the derived values of
 * those behind. Among the people, indexes 1, 4, 7 and so on are certified; index 9 gives a
 * successAssignmentsCount of 1 + 9 % 7 = 3.
 */
export function createProfiles() {
  const profiles = new Map<string, UserProfile>(
    [...people, ...readers, OFFICIAL_ACCOUNT].map(({ id, nickname, introduction }, index) => [
      id,
      {
        _id: `profile-${id}`,
        userId: `user-${id}`,
        zorliUid: id,
        nickname,
        introduction,
        profileImage: getSizes(`/cdn/people/${id}.webp`),
        gender: "none",
        birth: "1999-05-17",
        target: "all",
        service: "tavio",
        isCertifiedCreator: id === OFFICIAL_ACCOUNT.id || (index < people.length && index % 3 === 1),
        representativeBadge: createRepresentativeBadge(wornBadges[id], BADGE_DATE),
        successAssignmentsCount: id === "jiu" ? firstEarned.length : 1 + (index % 7),
        isNewbie: false,
        hasOnboarding: true,
        isAllowSensitiveContents: false,
        uiSetting: { isEpisodeBubbleEnabled: false },
        agreements: [{ type: "OPERATION_POLICY", isAgreed: true }],
      },
    ]),
  );
  // Removed after the map is built, so the others keep their indexes, and describeAuthor reports
  // this author as withdrawn.
  profiles.delete(DELETED_AUTHOR);
  return {
    all: () => [...profiles.values()],
    ofAccount: (zorliUid: string) => profiles.get(zorliUid),
    // Has to search the values, because the map is keyed by zorliUid and not by _id.
    byId: (id: string) => [...profiles.values()].find((profile) => profile._id === id),
    // Replaces the whole entry, so callers must pass a complete profile or lose the other fields.
    save: (profile: UserProfile) => profiles.set(profile.zorliUid, profile),
    remove: (zorliUid: string) => profiles.delete(zorliUid),
  };
}

type People = Pick<World, "profiles">;

/** The author's current data. Deleted accounts have no profile. */
export function describeAuthor({ profiles }: People, zorliUid: string): Creator {
  const profile = profiles.ofAccount(zorliUid);
  if (!profile) return { nickname: "탈퇴한 작가", isCertifiedCreator: false, zorliUid, isWithdrawn: true };
  const { _id: profileId, userId, nickname, isCertifiedCreator = false } = profile;
  return { nickname, isCertifiedCreator, profileId, userId, zorliUid, isWithdrawn: false };
}

/**
 * Also false for a missing profile, which is why isNewcomer checks separately that one exists.
 */
export const isCertified = ({ profiles }: People, zorliUid: string): boolean =>
  profiles.ofAccount(zorliUid)?.isCertifiedCreator === true;

/** Whether the author exists and isn't certified. */
export const isNewcomer = (people: People, zorliUid: string): boolean =>
  people.profiles.ofAccount(zorliUid) !== undefined && !isCertified(people, zorliUid);
