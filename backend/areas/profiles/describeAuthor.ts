/*
 * Answers questions about an author from the current profiles: the creator record and whether the
 * author is certified. Lookups go by zorliUid, and a missing profile is a normal case, not an
 * error.
 */
import type { Creator } from "@/features/content/records";
import type { World } from "../../world";

type People = Pick<World, "profiles">;

/** The author's current data. Deleted accounts have no profile. */
export function describeAuthor({ profiles }: People, zorliUid: string): Creator {
  const profile = profiles.ofAccount(zorliUid);
  if (!profile) return { nickname: "탈퇴한 작가", isCertifiedCreator: false, zorliUid, isWithdrawn: true };
  const { _id: profileId, userId, nickname, isCertifiedCreator = false } = profile;
  return { nickname, isCertifiedCreator, profileId, userId, zorliUid, isWithdrawn: false };
}

/**
 * The strict comparison gives false for a missing profile as well as for an unset flag.
 */
export const isCertified = ({ profiles }: People, zorliUid: string): boolean =>
  profiles.ofAccount(zorliUid)?.isCertifiedCreator === true;

/** Whether the author exists and isn't certified. */
export const isNewcomer = (people: People, zorliUid: string): boolean =>
  people.profiles.ofAccount(zorliUid) !== undefined && !isCertified(people, zorliUid);
