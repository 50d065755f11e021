/** A phone's app is one window: nobody else writes what it keeps. */
export const thisWindow = {
  id: "",
  /** Which of these windows are gone. */
  findClosed: async (ids: string[]): Promise<string[]> => ids,
};
