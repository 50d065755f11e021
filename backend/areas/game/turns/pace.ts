/** How long things take at a person's pace, in milliseconds. */
export const PACE = {
  action: 1100,
  check: 800,
  situation: 900,
  /** A look at what has to be thrown. */
  suspense: 900,
  /** While phones play the dice and what came of them, the story goes on being written. */
  dice: 5500,
};

/** Nobody wants to be torn away from a sentence by the next dice. */
export const getReadingTime = (text = "") => Math.min(3000, text.length * 20);
/** What came of it is followed by cards that push it away. */
export const getLongReadingTime = (text = "") => Math.min(5000, text.length * 40);
