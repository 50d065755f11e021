/** A list of tabs may have become shorter than the index says. */
export const clampIndex = (index: number, count: number) => Math.max(0, Math.min(index, count - 1));
