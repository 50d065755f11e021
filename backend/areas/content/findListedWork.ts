import { notFound } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { findOwnWork } from "./findOwnWork";

/** An own work by its entry in a list: those are named by kind and work. */
export function findListedWork(world: World, user: Account, entryId: unknown) {
  const [, type, id = ""] = /^(story|character)-(.+)$/.exec(String(entryId)) ?? [];
  if (type !== "story" && type !== "character") throw notFound("work");
  return findOwnWork(world, user, type, id);
}
