import { filterShortcutsByKeyword } from "@/features/shortcuts/filterShortcutsByKeyword";
import type { ShortcutCommand } from "@/features/shortcuts/records";

type Lists = { base: ShortcutCommand[]; hubMatches: ShortcutCommand[]; query: string };

/** The chat's own shortcuts, and below them what the hub has to the same words. */
export const buildTotalTabList = ({ base, hubMatches, query }: Lists) => [
  ...filterShortcutsByKeyword(base, query),
  ...hubMatches,
];
