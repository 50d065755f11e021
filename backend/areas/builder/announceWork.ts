import type { World } from "../../world";
import type { StoredStory } from "../content/catalogue";
import type { StoredCharacter } from "../content/createCharacters";
import { createWorkRestrictions } from "../content/workRestrictions";
import { tellFollowers } from "./tellFollowers";

/** Followers hear of a work when everybody can find it for the first time. */
export function announceWork(world: World, work: StoredStory | StoredCharacter) {
  const restrictions = world.part(createWorkRestrictions);
  if (work.visibility !== "public" || restrictions.of(work._id).wasPublic) return;
  restrictions.add(work._id, { wasPublic: true });
  tellFollowers(world, "startingSets" in work ? "story" : "character", work);
}
