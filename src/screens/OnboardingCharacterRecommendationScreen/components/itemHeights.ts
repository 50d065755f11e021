/**
 * Fixed card heights; the focused card stands 72 taller than the others.
 */
export const FOCUSED_ITEM_HEIGHT = 502;
export const SIDE_ITEM_HEIGHT = 430;
