/*
 * Divides characters among the rows of a character home page and orders the page's list around
 * them. Each row asks findCharacters for candidates and takes those that no earlier row has
 * claimed. findUnseenCharactersFirst repeats this choice for the same viewer and page, then moves
 * the claimed characters down in the list.
 */
import { characterBanners } from "../../../seed/home/characterBanners";
import type { World } from "../../../world";
import type { Account } from "../../accounts/accounts";
import type { StoredCharacter } from "../../content/createCharacters";
import { createFollows } from "../../follows";
import { isCertified, isNewcomer } from "../../profiles/profiles";
import { findCharacters } from "./findCharacters";
import { FIRST, getGenresOf } from "./genres";

/** So many fill a genre's row; where fewer than twice as many are, the list alone shows them all. */
const RISING = 5;

/** The characters in the rows of a page: none shows whom another one does. */
export function pickCharacterRows(world: World, viewer: Account | undefined, page: string) {
  // Shared by the calls of take within one request, and compared by object identity. Copies of the
  // characters would get past it.
  const shown = new Set<StoredCharacter>();
  const take = (characters: StoredCharacter[], count: number) => {
    const taken = characters.filter((character) => !shown.has(character)).slice(0, count);
    for (const character of taken) shown.add(character);
    return taken;
  };
  const find = (wish: Parameters<typeof findCharacters>[2]) => findCharacters(world, viewer, wish);
  if (page !== FIRST) {
    const rising = getGenresOf(page) ? find({ page, period: "live" }) : [];
    // Nine candidates give no row, while ten give a row of five.
    return { rising: rising.length < 2 * RISING ? [] : take(rising, RISING) };
  }

  const all = find({});
  const newest = find({ order: "newest" });
  const followed = new Set(viewer ? world.part(createFollows).followedBy(viewer.zorliUid) : []);
  // The order of these properties is the order of claiming: a popular character that is also a
  // banner appears only as a banner, and the popular row takes the next one instead. Guests follow
  // nobody, so their following row is empty.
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

/** A page's own list begins with whom its rows don't show. */
export function findUnseenCharactersFirst(
  world: World,
  viewer: Account | undefined,
  wish: Parameters<typeof findCharacters>[2] & { page: string },
) {
  const seen = new Set(Object.values(pickCharacterRows(world, viewer, wish.page)).flat());
  // False counts as 0 and true as 1, so unseen characters come first. Within each group the stable
  // sort keeps the order of findCharacters.
  return findCharacters(world, viewer, wish).sort((a, b) => Number(seen.has(a)) - Number(seen.has(b)));
}
