import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createBlocks } from "./createBlocks";

/** Whether the viewer has blocked an author, who may have deleted their account. */
export const isAuthorBlocked = (world: World, viewer: Account | undefined, zorliUid: string): boolean =>
  viewer !== undefined && world.part(createBlocks).has(viewer.id, "profile", zorliUid);
