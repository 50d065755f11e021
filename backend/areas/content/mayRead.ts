import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { isBlocked } from "../blocks/isBlocked";
import type { StoredStory } from "./catalogue";
import { maySeeAdult } from "./present";

/** Whether somebody may open a story: read its beginnings and play it. */
export const mayRead = (world: World, viewer: Account | undefined, story: StoredStory): boolean =>
  story.status === "active" &&
  !isBlocked(world, viewer, story) &&
  (story.visibility !== "private" || story.zorliUid === viewer?.zorliUid) &&
  (!story.isAdult || maySeeAdult(world, viewer));
