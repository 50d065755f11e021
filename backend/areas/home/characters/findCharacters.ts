/*
 * Filters and sorts the catalogue's characters for a viewer, and divides them among the rows of a
 * character home page. findCharacters is the base of the rest: pickCharacterRows calls it with
 * different filters, and findUnseenCharactersFirst picks the rows again to learn which characters
 * to move down. Both rely on getting the same objects from the catalogue, since sets compare them
 * by identity.
 */
import { characterBanners } from "../../../seed/home";
import type { World } from "../../../world";
import type { Account } from "../../accounts/accounts";
import { canFind } from "../../content/access";
import type { StoredCharacter } from "../../content/createCharacters";
import { getGenre } from "../../content/workParts";
import { createFollows } from "../../follows";
import { isCertified, isNewcomer } from "../../profiles/profiles";
import { getOrder } from "../orders";
import { FIRST, getGenresOf } from "./genres";

/**
 * The values are text from a query. A filter that is left out sets no limit.
 */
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
  // Undefined for a page without genres, which then accepts characters of any genre, including
  // those with none.
  const genreIds = getGenresOf(filters.page)?.map((name) => getGenre(name)._id);
  // Comparing dates as text gives their order in time only while createdAt has this same ISO
  // format.
  const newSince = new Date(Date.now() - NEW_MS).toISOString();
  // Spreading the values makes a new array, so sorting leaves the catalogue's order alone. A
  // character without a target passes for any requested target.
  return [...world.catalogue.characters.values()]
    .filter(
      (character) =>
        canFind(world, viewer, character) &&
        (!genreIds || genreIds.includes(character.genre?._id ?? "")) &&
        (!filters.target ||
          filters.target === "all" ||
          (character.target ?? filters.target) === filters.target) &&
        (!filters.tag || character.tags?.includes(filters.tag)) &&
        (filters.isNew !== "true" || character.createdAt > newSince),
    )
    .sort(getOrder(world, filters));
}

/** Length of a genre's row. Genres with fewer than twice as many characters have no row. */
const RISING_LENGTH = 5;

/** Characters of a page's rows, without duplicates. */
export function pickCharacterRows(world: World, viewer: Account | undefined, page: string) {
  const shown = new Set<StoredCharacter>();
  const take = (characters: StoredCharacter[], count: number) => {
    // Characters already shown are removed before cutting, so later ones fill the gap: if two of
    // the first eight are taken, the ninth and tenth move up.
    const taken = characters.filter((character) => !shown.has(character)).slice(0, count);
    for (const character of taken) shown.add(character);
    return taken;
  };
  const find = (filters: Parameters<typeof findCharacters>[2]) => findCharacters(world, viewer, filters);
  if (page !== FIRST) {
    const rising = getGenresOf(page) ? find({ page, period: "live" }) : [];
    // With nine characters the row stays empty; with ten it shows five and leaves five for the
    // list alone.
    return { rising: rising.length < 2 * RISING_LENGTH ? [] : take(rising, RISING_LENGTH) };
  }

  const all = find({});
  const newest = find({ order: "newest" });
  const followed = new Set(viewer ? world.part(createFollows).followedBy(viewer.zorliUid) : []);
  // Properties are evaluated from top to bottom, and each take claims its characters for good.
  // Moving a property therefore changes what the rows contain. Banner ids the viewer can't find
  // are dropped before the four are chosen.
  return {
    banners: take(
      characterBanners.flatMap(([id]) => all.find(({ _id }) => _id === id) ?? []),
      4,
    ),
    popular: take(find({ period: "daily" }), 8),
    following: take(
      newest.filter(({ zorliUid }) => followed.has(zorliUid)),
      4,
    ),
    official: take(
      newest.filter(({ zorliUid }) => isCertified(world, zorliUid)),
      6,
    ),
    consoling: take(find({ tag: "위로", order: "liked" }), 6),
    rising: take(
      newest.filter(({ zorliUid }) => isNewcomer(world, zorliUid)),
      6,
    ),
  };
}

/** Sorts characters of the rows above the list to its end. */
export function findUnseenCharactersFirst(
  world: World,
  viewer: Account | undefined,
  filters: Parameters<typeof findCharacters>[2] & { page: string },
) {
  const seen = new Set(Object.values(pickCharacterRows(world, viewer, filters.page)).flat());
  // The sort is stable, so both groups keep their order: a, b, c with b in a row becomes a, c, b.
  return findCharacters(world, viewer, filters).sort((a, b) => Number(seen.has(a)) - Number(seen.has(b)));
}
