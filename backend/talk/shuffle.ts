import { createRandom } from "../covers/random";

/** Another order for each seed, and always the same for one. */
export function shuffle<Item>(items: Item[], seed: string): Item[] {
  const random = createRandom(seed);
  return items
    .map((item) => ({ item, at: random.between(0, 1) }))
    .sort((a, b) => a.at - b.at)
    .map(({ item }) => item);
}
