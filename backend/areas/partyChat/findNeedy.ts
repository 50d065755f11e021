import type { World } from "../../world";
import { getPresent, type Party, type PartyMember } from "./createParties";
import { createPartyLine } from "./createPartyLine";
import { isInNeed } from "./needs";

/** Who needs company and is there for it. Until they have gone on, the story listens to them alone. */
export const findNeedy = (world: World, party: Party): PartyMember | undefined =>
  getPresent(party).find(
    (member) =>
      !member.isCompanion &&
      world.part(createPartyLine).isThere(party._id, member.userId) &&
      isInNeed(party, member),
  );
