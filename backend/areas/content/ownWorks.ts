import type { ContentCategory } from "@/lib/contentCategory";
import { HttpError, notFound } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import type { StoredStory } from "./catalogue";
import type { StoredCharacter } from "./createCharacters";

/** Finds a work that belongs to the user. */
export function findOwnWork(world: World, user: Account, type: ContentCategory, id: string) {
  const { stories, characters } = world.catalogue;
  const work = type === "story" ? stories.get(id) : characters.get(id);
  if (!work) throw notFound("work");
  if (work.zorliUid !== user.zorliUid) throw new HttpError(403, "Another user's work");
  return work;
}

/** Finds an own work by ids such as "story-winter-duke". */
export function findListedWork(world: World, user: Account, entryId: unknown) {
  const [, type, id = ""] = /^(story|character)-(.+)$/.exec(String(entryId)) ?? [];
  if (type !== "story" && type !== "character") throw notFound("work");
  return findOwnWork(world, user, type, id);
}

/** Changes a work's author, for scenarios. */
export function changeAuthor(person: string, work: StoredStory | StoredCharacter | undefined) {
  if (work) work.zorliUid = person;
}
