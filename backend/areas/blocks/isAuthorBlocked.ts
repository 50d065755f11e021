import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createBlocks } from "./createBlocks";

/** Whether somebody wants to see nothing of a person, also once that person has left. */
export const isAuthorBlocked = (world: World, viewer: Account | undefined, zorliUid: string): boolean =>
  viewer !== undefined && world.part(createBlocks).has(viewer.id, "profile", zorliUid);
