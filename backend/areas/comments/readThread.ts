import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { isAuthorBlocked } from "../blocks/blocks";
import { createComments } from "./createComments";

/** Comments without those of users whom the viewer has blocked. */
export const readThread = (world: World, thread: string, viewer: Account | undefined) =>
  world
    .part(createComments)
    .of(thread)
    .filter(({ by }) => !isAuthorBlocked(world, viewer, by));
