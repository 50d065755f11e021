/** The text that was told longest ago. */
export const chooseOldest = (told: string, texts: string[]) =>
  [...texts].sort((a, b) => told.lastIndexOf(a) - told.lastIndexOf(b)).at(0);
