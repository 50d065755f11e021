/**
 * Strips every square bracket and nothing else: "[12]" gives "12", and "[a]" gives "a".
 */
export const extractNumber = (text: string) => text.replace(/[[\]]/g, "");
