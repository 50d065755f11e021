import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import type { StoredStory } from "./catalogue";
import { maySeeAdult } from "./present";

/** Whether somebody may open a story: read its beginnings and play it. */
export const mayRead = (
  world: World,
  viewer: Account | undefined,
  { _id, status, visibility, isAdult, zorliUid }: StoredStory,
): boolean =>
  status === "active" &&
  !world.marks.has(viewer?.id, "block", _id) &&
  (visibility !== "private" || zorliUid === viewer?.zorliUid) &&
  (!isAdult || maySeeAdult(world, viewer));
