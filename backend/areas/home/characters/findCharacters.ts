import type { World } from "../../../world";
import type { Account } from "../../accounts/accounts";
import { mayFind } from "../../content/access";
import type { StoredCharacter } from "../../content/createCharacters";
import { getGenre } from "../../content/workParts";
import { getOrder } from "../getOrder";
import { getGenresOf } from "./genres";

type Wish = {
  /** A page of the character home. */
  page?: string;
  target?: string;
  tag?: string;
  order?: string;
  period?: string;
  /** "true": of the last months only. */
  isNew?: string;
};

const NEW_MS = 150 * 24 * 60 * 60 * 1000;

/** The characters that this viewer may find, chosen and ordered as a list's address says. */
export function findCharacters(world: World, viewer: Account | undefined, wish: Wish): StoredCharacter[] {
  const genreIds = getGenresOf(wish.page)?.map((name) => getGenre(name)._id);
  const newSince = new Date(Date.now() - NEW_MS).toISOString();
  return [...world.catalogue.characters.values()]
    .filter(
      (character) =>
        mayFind(world, viewer, character) &&
        (!genreIds || genreIds.includes(character.genre?._id ?? "")) &&
        (!wish.target || wish.target === "all" || (character.target ?? wish.target) === wish.target) &&
        (!wish.tag || character.tags?.includes(wish.tag)) &&
        (wish.isNew !== "true" || character.createdAt > newSince),
    )
    .sort(getOrder(world, wish));
}
