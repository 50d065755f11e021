import type { World } from "../../world";
import type { GameCard } from "./GameCard";
import { createDiscovered, findOption, isHidden } from "./options";

/** Marks the card's hidden brood and class as discovered by the player. */
export function discoverHidden(world: World, { userId, hero }: GameCard) {
  const discovered = world.part(createDiscovered);
  for (const [kind, id] of [["brood", hero.brood] as const, ["class", hero.job] as const]) {
    const option = findOption(kind, id);
    if (option && isHidden(option)) discovered.add(`${userId} ${kind} ${id}`);
  }
}
