import type { EndingRarity } from "@/features/collectedEndings/records";

const COLORS: Record<EndingRarity, [string, string]> = {
  R: ["#EB6E3C00", "#EB6E3C52"],
  SR: ["#5BAC9600", "#5BAC9666"],
  SSR: ["#78639A00", "#6333B080"],
};
const UNGRADED: [string, string] = ["#89E1FF00", "#308EF380"];

/** By its light a display tells the grade of an ending. */
export const getEndingGradientColors = (rarity?: EndingRarity | null): [string, string] =>
  (rarity && COLORS[rarity]) || UNGRADED;
