/** A persona that the user plays in chats. */
export type ChatProfileData = {
  _id: string;
  name: string;
  information?: string;
  /** The default of new chats. */
  isRepresentative: boolean;
};
