/** Between the cells, in both directions. */
export const GAP = 8;
export const PADDING_TOP = 20;
