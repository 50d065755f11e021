/*
 * Clears a user out of one store after another, with the account record itself last. Some stores
 * know the user by `id` and others by `zorliUid`, so both are taken from the account.
 */
import type { World } from "../../world";
import { createFollows } from "../follows/createFollows";
import { leave } from "../partyChat/membership";
import { createSeries } from "../series/createSeries";
import type { Account } from "./accounts";

/** Deletes a user's data. Works and comments stay without the name. */
export function deleteAccount(world: World, { id, zorliUid }: Account) {
  const { all, subscriptions } = world.part(createSeries);
  // The count only drops where a subscription was really removed, so series the user never
  // subscribed to keep theirs.
  for (const series of all.values())
    if (subscriptions.delete(`${id} ${series._id}`)) series.subscriberCount -= 1;
  world.part(createFollows).forget(zorliUid);
  for (const place of world.parties.of(id)) leave(world, place);
  for (const room of world.chats.of(id)) world.chats.remove(room._id);
  for (const { character } of world.characterChats.of(id)) world.characterChats.removeOf(id, character._id);
  world.wallets.empty(id);
  world.profiles.remove(zorliUid);
  world.accounts.replace(id);
}
