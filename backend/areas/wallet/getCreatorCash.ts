import type { World } from "../../world";
import type { Account } from "../accounts/accounts";

const MESSAGES_PER_CASH = 100;

/** Certified creators earn by how much their works are played, less what they have spent. */
export function getCreatorCash(world: World, user: Account): number {
  if (world.profiles.ofAccount(user.zorliUid)?.isCertifiedCreator !== true) return 0;
  const works = [...world.catalogue.stories.values(), ...world.catalogue.characters.values()].filter(
    ({ zorliUid }) => zorliUid === user.zorliUid,
  );
  const messages = works.reduce((sum, { totalMessageCount }) => sum + totalMessageCount, 0);
  return Math.floor(messages / MESSAGES_PER_CASH) - (world.wallets.of(user.id).spentCash ?? 0);
}
