import type { World } from "../../world";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { createKnownWorks } from "../content/createKnownWorks";
import { tellFollowers } from "./tellFollowers";

/** Followers hear of a work when everybody can find it for the first time. */
export function announceWork(world: World, work: StoredStory | StoredCharacter) {
  const known = world.part(createKnownWorks);
  if (work.visibility !== "public" || known.has(work._id)) return;
  known.add(work._id);
  tellFollowers(world, "startingSets" in work ? "story" : "character", work);
}
