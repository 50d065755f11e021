/*
 * Supplies the comparators that sort story lists and the sort menu that a list section offers.
 * createSorts writes order names into addresses, and getOrder turns those names back into
 * comparators when such an address is requested. "unseen" has no comparator here: the list route
 * chooses another finder for it.
 */
import type { HomeSectionQuery } from "@/features/home/records";
import { lookUp } from "../../core/input";
import { createRandom } from "../../covers/random";
import type { World } from "../../world";
import { createComments } from "../comments/createComments";
import type { StoredStory } from "../content/catalogue";

type Ranked = Pick<StoredStory, "_id" | "totalMessageCount" | "createdAt" | "likeCount">;
type Order = (a: Ranked, b: Ranked) => number;

const popular: Order = (a, b) => b.totalMessageCount - a.totalMessageCount;
const ORDERS: Record<string, Order> = {
  newest: (a, b) => b.createdAt.localeCompare(a.createdAt),
  liked: (a, b) => b.likeCount - a.likeCount,
};

const orderByComments = (world: World): Order => {
  const { of } = world.part(createComments);
  // Adds up the comments under both kinds of address, so an id counts wherever its comments were
  // left.
  const count = ({ _id }: Ranked) => of(`stories/${_id}`).length + of(`characters/${_id}`).length;
  return (a, b) => count(b) - count(a);
};

/** Pseudo-random ranking, constant for a period. */
const rankBy = (period: string): Order => {
  // The root narrows the gap between works: 400 messages give 20 and 100 give 10, so factors of
  // 0.6 and 1.5 put the smaller work first, 15 to 12.
  const weight = ({ _id, totalMessageCount }: Ranked) =>
    totalMessageCount ** 0.5 * createRandom(`${_id} ${period}`).between(0.5, 1.6);
  return (a, b) => weight(b) - weight(a);
};

/** Order of a list: a period's ranking, a named order, or by popularity. */
export function getOrder(world: World, { order = "", period }: { order?: string; period?: string }): Order {
  // A period wins over a named order, even if both are given.
  if (period) return rankBy(period);
  return order === "commented" ? orderByComments(world) : (lookUp(ORDERS, order) ?? popular);
}

/** Sort options of a list. `path` is the list's URL. */
export const createSorts = (path: string, filters: Record<string, string>): HomeSectionQuery[] =>
  [
    // Works of the rows above come last.
    ...(filters.page ? [["추천순", "unseen"]] : []),
    ["인기순", "popular"],
    ["최신순", "newest"],
    ["좋아요순", "liked"],
    ["댓글순", "commented"],
  ].map(([name = "", order = ""]) => ({
    name,
    resourceUrl: `${path}?${new URLSearchParams({ ...filters, order })}`,
    shouldSaveLocally: true,
  }));
