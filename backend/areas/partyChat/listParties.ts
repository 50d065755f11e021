import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { canOpen } from "../content/access";
import type { Party } from "./createParties";
import { presentParty } from "./presentParty";

type Wish = { storyId?: string; genreIds?: string };

/** The public parties that this viewer may look into: a story's list also names those that have begun. */
export function listParties(world: World, viewer: Account | undefined, { storyId, genreIds }: Wish) {
  const genres = typeof genreIds === "string" ? genreIds.split(",") : undefined;
  const isShown = ({ status, visibility, story }: Party) =>
    visibility === "public" &&
    (storyId === undefined ? status === "waiting" : status !== "deleted" && storyId === story._id) &&
    (!genres || genres.includes(story.genre._id)) &&
    canOpen(world, viewer, story);
  return world.parties
    .all()
    .filter(isShown)
    .map((party) => presentParty(world, party, viewer));
}
