/** The genres that each person chose at the beginning, by name. */
export const createFavouriteGenres = () => new Map<string, string[]>();
