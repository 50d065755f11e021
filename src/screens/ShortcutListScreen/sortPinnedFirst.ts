/*
 * Puts pinned shortcuts first, keeping each group's order; a missing isPinned counts as unpinned.
 */
import { partition } from "es-toolkit/array/partition";
import type { ShortcutCommand } from "@/features/shortcuts/records";

export const sortPinnedFirst = (items: ShortcutCommand[]): ShortcutCommand[] =>
  partition(items, ({ isPinned }) => isPinned === true).flat();
