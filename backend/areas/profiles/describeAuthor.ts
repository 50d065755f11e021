import type { Creator } from "@/features/content/records";
import type { World } from "../../world";

type People = Pick<World, "profiles">;

/** The author of a work as they are today. Whoever has left has no profile, and their works remain. */
export function describeAuthor({ profiles }: People, zorliUid: string): Creator {
  const profile = profiles.ofAccount(zorliUid);
  if (!profile) return { nickname: "탈퇴한 작가", isCertifiedCreator: false, zorliUid, isWithdrawn: true };
  const { _id: profileId, userId, nickname, isCertifiedCreator = false } = profile;
  return { nickname, isCertifiedCreator, profileId, userId, zorliUid, isWithdrawn: false };
}

export const isCertified = ({ profiles }: People, zorliUid: string): boolean =>
  profiles.ofAccount(zorliUid)?.isCertifiedCreator === true;

/** Somebody who isn't certified yet. Whoever has left won't be. */
export const isNewcomer = (people: People, zorliUid: string): boolean =>
  people.profiles.ofAccount(zorliUid) !== undefined && !isCertified(people, zorliUid);
