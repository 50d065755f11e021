/** A persona that the reader plays in chats. */
export type ChatProfileData = {
  _id: string;
  name: string;
  information?: string;
  /** New chats take it by default. */
  isRepresentative: boolean;
};
