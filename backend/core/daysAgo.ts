/**
 * Turns a number of days into the ISO timestamp that long before now.
 */
const DAY_MS = 24 * 60 * 60 * 1000;

export const daysAgo = (days: number): string => new Date(Date.now() - days * DAY_MS).toISOString();
