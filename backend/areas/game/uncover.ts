import type { World } from "../../world";
import type { GameCard } from "./GameCard";
import { createUncovered, findOption, isHidden } from "./options";

/** A player who has been given a hidden brood or class knows it from now on. */
export function uncover(world: World, { userId, hero }: GameCard) {
  const uncovered = world.part(createUncovered);
  for (const [kind, id] of [["brood", hero.brood] as const, ["class", hero.job] as const]) {
    const option = findOption(kind, id);
    if (option && isHidden(option)) uncovered.add(`${userId} ${kind} ${id}`);
  }
}
