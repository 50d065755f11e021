import { createRandom } from "../../covers/random";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import type { StoredStory } from "../content/catalogue";
import { findStories } from "../home/findStories";
import { sortWorks } from "../series/sortWorks";

/** How much of a story was played by parties. */
const countPartyMessages = ({ _id, totalMessageCount }: StoredStory) =>
  Math.round(totalMessageCount * createRandom(`${_id} parties`).between(0, 0.2));

/** As many as this make a story one for parties. */
const MANY = 10_000;

/** The stories that parties play, ordered as the list's address says. */
export function findPartyStories(
  world: World,
  viewer: Account | undefined,
  { target, sort }: { target?: string; sort?: string },
): StoredStory[] {
  const played = new Set(world.parties.all().map(({ story }) => story._id));
  const found = findStories(world, viewer, { target, isAdult: "false" })
    .filter((story) => played.has(story._id) || countPartyMessages(story) > MANY)
    .sort((a, b) => countPartyMessages(b) - countPartyMessages(a));
  return sortWorks(found, sort);
}
