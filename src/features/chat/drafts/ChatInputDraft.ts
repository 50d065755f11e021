/** A stored message that is being changed. */
export type EditedMessage = { _id: string; chatId: string; content: string };

export type ChatInputDraft = {
  /** What the input shows. */
  draft: string;
  /** The last message sent whose answer has not arrived yet. */
  pending: string;
  /** The draft's own id, from its first letter on: so often it may be sent, it is stored and paid once. */
  draftId?: string;
  pendingId?: string;
  /** What has come back, or another window holds too, and may have arrived all the same: the text begins with it. */
  returned?: string;
  /** The browser's window that it was written in. */
  owner?: string;
  edited?: EditedMessage;
};

export type ChatInputDrafts = {
  drafts: Record<string, ChatInputDraft>;
  /** When somebody has signed out last: nothing older may come back. */
  clearedAt: number;
};
