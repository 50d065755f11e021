import type { World } from "../../../world";
import type { Account } from "../../accounts/accounts";
import { mayFind } from "../../content/access";
import type { StoredCharacter } from "../../content/createCharacters";
import { getGenre } from "../../content/workParts";
import { getOrder } from "../getOrder";
import { getGenresOf } from "./genres";

type Filters = {
  /** Page of the character home. */
  page?: string;
  target?: string;
  tag?: string;
  order?: string;
  period?: string;
  /** "true": only characters of the last months. */
  isNew?: string;
};

const NEW_MS = 150 * 24 * 60 * 60 * 1000;

/** Finds characters by the query of a list's URL. */
export function findCharacters(
  world: World,
  viewer: Account | undefined,
  filters: Filters,
): StoredCharacter[] {
  const genreIds = getGenresOf(filters.page)?.map((name) => getGenre(name)._id);
  const newSince = new Date(Date.now() - NEW_MS).toISOString();
  return [...world.catalogue.characters.values()]
    .filter(
      (character) =>
        mayFind(world, viewer, character) &&
        (!genreIds || genreIds.includes(character.genre?._id ?? "")) &&
        (!filters.target ||
          filters.target === "all" ||
          (character.target ?? filters.target) === filters.target) &&
        (!filters.tag || character.tags?.includes(filters.tag)) &&
        (filters.isNew !== "true" || character.createdAt > newSince),
    )
    .sort(getOrder(world, filters));
}
