import type { PartyChatInfo } from "@/features/partyChat/records";
import { type PartySeed, parties } from "../../seed/parties";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { mayRead } from "../content/mayRead";
import { createMemberships } from "./createMemberships";
import { presentParty } from "./presentParty";

type Wish = { storyId?: string; genreIds?: string };

/** The public parties that this viewer may look into: a story's list also names those that have begun. */
export function listParties(world: World, viewer: Account | undefined, { storyId, genreIds }: Wish) {
  const genres = genreIds?.split(",");
  const closed = world.part(createMemberships);
  const isShown = ({ id, status = "waiting", visibility = "public", ...party }: PartySeed) =>
    visibility === "public" &&
    !closed.isClosed(id) &&
    (storyId === undefined ? status === "waiting" : status !== "deleted" && storyId === party.storyId);
  return parties.filter(isShown).flatMap((party): PartyChatInfo[] => {
    const story = world.catalogue.stories.get(party.storyId);
    if (!story || !mayRead(world, viewer, story)) return [];
    return !genres || genres.includes(story.genre._id) ? [presentParty(world, party, story, viewer)] : [];
  });
}
