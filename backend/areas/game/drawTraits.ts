/*
 * Draws the blessings and penalties of a new character and works out how they change the sum of
 * its stats. Callers pass that change on to the stat roll, so traits come first.
 */
import type { ARPGTraitCounts } from "@/features/arpg/records/game";
import { createRandom } from "../../covers/random";
import { blessings, penalties } from "../../seed/game/traits";

/** Random traits, and the change of the stats' sum that they cause. */
export function drawTraits(seed: string, counts: { blessing: ARPGTraitCounts; penalty: ARPGTraitCounts }) {
  const random = createRandom(`${seed} traits`);
  const draw = (levels: typeof blessings, { high, medium, low }: ARPGTraitCounts) =>
    [
      { level: levels.high, count: high },
      { level: levels.medium, count: medium },
      { level: levels.low, count: low },
    ].flatMap(({ level, count }) => {
      // Each drawn trait leaves this copy, which rules out duplicates and keeps the seed list
      // whole.
      const left = [...level.traits];
      return Array.from({ length: Math.min(count, left.length) }, () => {
        const trait = random.pick(left);
        left.splice(left.indexOf(trait), 1);
        return { name: trait.name, point: level.point };
      });
    });
  const sum = (traits: { point: number }[]) => traits.reduce((total, { point }) => total + point, 0);
  const blessingTraits = draw(blessings, counts.blessing);
  const penaltyTraits = draw(penalties, counts.penalty);
  // Names are enough from here on, as the points live on only in statChange: penalties worth 2 and
  // blessings worth 3 give -1.
  return {
    traits: [...blessingTraits, ...penaltyTraits].map(({ name }) => name),
    statChange: sum(penaltyTraits) - sum(blessingTraits),
  };
}
