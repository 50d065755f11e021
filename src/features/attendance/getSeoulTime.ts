const SEOUL_OFFSET_MS = 9 * 60 * 60 * 1000;

/** The clock in Seoul, in the date's UTC fields. */
export const getSeoulTime = () => new Date(Date.now() + SEOUL_OFFSET_MS);
