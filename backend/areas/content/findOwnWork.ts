/*
 * Looks up a story or character and makes sure that the user is its author before handing out the
 * live record.
 */
import type { ContentCategory } from "@/lib/contentCategory";
import { HttpError, notFound } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";

/** Finds a work that belongs to the user. */
export function findOwnWork(world: World, user: Account, type: ContentCategory, id: string) {
  const { stories, characters } = world.catalogue;
  const work = type === "story" ? stories.get(id) : characters.get(id);
  if (!work) throw notFound("work");
  // An unknown id fails as not found, an existing work of another author with 403.
  if (work.zorliUid !== user.zorliUid) throw new HttpError(403, "Somebody else's work");
  return work;
}
