/** Phones have their fonts before the first screen. */
export const useLettersLoaded = (_isTextDrawn: boolean) => true;
