/** Delays in milliseconds. */
export const PACE = {
  action: 1100,
  check: 800,
  situation: 900,
  /** Before a result. */
  suspense: 900,
  /** Duration of the app's dice animations. */
  dice: 5500,
};

/** Delay before an animation covers the text. */
export const getReadingTime = (text = "") => Math.min(3000, text.length * 20);
/** Delay before several cards push the text away. */
export const getLongReadingTime = (text = "") => Math.min(5000, text.length * 40);
