/*
 * True once some group has a row; [] and [[], []] give false.
 */
import type { ContextMenuItem } from "./records";

export const hasItems = (items: ContextMenuItem[][]) => items.some((group) => group.length > 0);
