/**
 * Limits folder names by code points, not UTF-16 units, so an emoji made of a surrogate pair
 * counts as one and is not cut in half.
 */
export const CHAT_FOLDER_NAME_MAX_LENGTH = 32;

export const isOverMaxLength = (text: string) => [...text].length > CHAT_FOLDER_NAME_MAX_LENGTH;

export const clampToMaxLength = (text: string) =>
  isOverMaxLength(text) ? [...text].slice(0, CHAT_FOLDER_NAME_MAX_LENGTH).join("") : text;
