import type { World } from "../../world";
import type { StoredStory } from "../content/catalogue";
import { createBonds } from "../content/createBonds";
import type { StoredCharacter } from "../content/createCharacters";
import { tellFollowers } from "./tellFollowers";

/** Followers hear of a work when everybody can find it for the first time. */
export function announceWork(world: World, work: StoredStory | StoredCharacter) {
  const bonds = world.part(createBonds);
  if (work.visibility !== "public" || bonds.of(work._id).wasPublic) return;
  bonds.add(work._id, { wasPublic: true });
  tellFollowers(world, "startingSets" in work ? "story" : "character", work);
}
