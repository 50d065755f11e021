/**
 * Korean time is 9 hours ahead of UTC all year.
 */
export const SEOUL_OFFSET_MS = 9 * 60 * 60 * 1000;
