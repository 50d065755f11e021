export const NUM_COLUMNS = 2;
/** Between the cards, in both directions. */
export const GAP = 10;
export const MARGIN = 16;
/** From a card's corner to its mark. */
export const INDICATOR_OFFSET = 12;
