/**
 * Answers false at once, so shared code can ask in browsers too.
 */
export const hasLostPicture = async () => false;
