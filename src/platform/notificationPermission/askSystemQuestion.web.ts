/**
 * Blocks the page until the user answers; cancelling gives false.
 */
export const askSystemQuestion = async (title: string): Promise<boolean> => window.confirm(title);
