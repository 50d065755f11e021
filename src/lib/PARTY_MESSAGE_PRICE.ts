/** In pebbits, whichever mode answers; the host pays as much for an answer ahead of time. */
export const PARTY_MESSAGE_PRICE = 25;
