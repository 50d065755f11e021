/** What the full-screen display of an ending goes by: times in milliseconds, sizes in points. */
export const FADE_DURATION = 300;
export const FLIP_DELAY = 2000;
export const LOTTIE_REMOVE_DELAY = 0;
export const PADDING_HORIZONTAL = 16;
export const GRADIENT_HEIGHT_RATIO = 68 / 203;
export const RARITY_WIDTH = 125;
export const RANK_WIDTH = 48;
