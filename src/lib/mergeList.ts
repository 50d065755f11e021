import { difference } from "es-toolkit/array/difference";
import { intersection } from "es-toolkit/array/intersection";
import { union } from "es-toolkit/array/union";
import { isEqual } from "es-toolkit/predicate/isEqual";

/** What was added, taken out or moved from `before` to `mine`, done to the list that somebody else has saved. */
export function mergeList<Item>(before: Item[], mine: Item[], theirs: Item[]): Item[] {
  const isMoved = !isEqual(intersection(before, mine), intersection(mine, before));
  const [first, second] = isMoved ? [mine, theirs] : [theirs, mine];
  const gone = [...difference(before, mine), ...difference(before, theirs)];
  return difference(union(first, second), gone);
}
