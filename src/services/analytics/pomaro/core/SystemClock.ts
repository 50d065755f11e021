export const SECONDS = 1000;
export const MINUTES = 60 * SECONDS;

/** The library's one source of time, in milliseconds since the epoch. */
export const SystemClock = { now: () => Date.now() };
