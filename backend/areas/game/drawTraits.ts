import type { ARPGTraitCounts } from "@/features/arpg/records/game";
import { createRandom } from "../../covers/random";
import { blessings, penalties } from "../../seed/game/traits";

/** As many traits of each level as asked for, and what they take from the stats or add to them. */
export function drawTraits(seed: string, counts: { blessing: ARPGTraitCounts; penalty: ARPGTraitCounts }) {
  const random = createRandom(`${seed} traits`);
  const draw = (levels: typeof blessings, { high, medium, low }: ARPGTraitCounts) =>
    [
      { level: levels.high, count: high },
      { level: levels.medium, count: medium },
      { level: levels.low, count: low },
    ].flatMap(({ level, count }) => {
      const left = [...level.traits];
      return Array.from({ length: Math.min(count, left.length) }, () => {
        const trait = random.pick(left);
        left.splice(left.indexOf(trait), 1);
        return { name: trait.name, point: level.point };
      });
    });
  const sum = (traits: { point: number }[]) => traits.reduce((total, { point }) => total + point, 0);
  const gifts = draw(blessings, counts.blessing);
  const burdens = draw(penalties, counts.penalty);
  return { traits: [...gifts, ...burdens].map(({ name }) => name), statChange: sum(burdens) - sum(gifts) };
}
