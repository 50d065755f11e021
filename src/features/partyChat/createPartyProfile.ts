import type { PartyProfile } from "./records";

/** A form's texts as a profile: what was left empty is absent. */
export const createPartyProfile = ({
  nickname,
  profileImageUrl,
  description,
  information,
}: PartyProfile): PartyProfile => ({
  nickname,
  profileImageUrl,
  ...(description && { description }),
  ...(information && { information }),
});
