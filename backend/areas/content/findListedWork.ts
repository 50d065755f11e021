/*
 * Resolves the combined id of a list entry to the work itself, leaving the ownership check to
 * `findOwnWork`.
 */
import { notFound } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { findOwnWork } from "./findOwnWork";

/** Finds an own work by ids such as "story-winter-duke". */
export function findListedWork(world: World, user: Account, entryId: unknown) {
  // Splits at the first hyphen only: "story-winter-duke" gives "story" and "winter-duke".
  const [, type, id = ""] = /^(story|character)-(.+)$/.exec(String(entryId)) ?? [];
  if (type !== "story" && type !== "character") throw notFound("work");
  return findOwnWork(world, user, type, id);
}
