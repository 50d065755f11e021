/**
 * Builds the path of a badge picture from its name without extension.
 */
export const getBadgeUrl = (picture: string) => `/cdn/badges/${picture}.webp`;
