/** Favourite genres by user. */
export const createFavouriteGenres = () => new Map<string, string[]>();
