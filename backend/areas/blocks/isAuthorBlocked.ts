import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createBlocks } from "./createBlocks";

/** Whether somebody wants to see nothing of a person. */
export function isAuthorBlocked(world: World, viewer: Account | undefined, zorliUid: string): boolean {
  const author = viewer && world.profiles.ofAccount(zorliUid);
  return author !== undefined && world.part(createBlocks).has(viewer?.id ?? "", "profile", author._id);
}
