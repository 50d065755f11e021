export const STRIP_HEIGHT = 40;
export const BAR_WIDTH = 40;
export const BAR_HEIGHT = 6;
/** Over the strip's end, where its items fade away. */
export const FADE_WIDTH = 56;
