/** A PNG, and the file's name with its ending. */
export type SavedPicture = { name: string; base64: string };
