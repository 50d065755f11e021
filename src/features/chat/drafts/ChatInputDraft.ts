import type { ShortcutChip } from "@/features/shortcuts/records";

/** A stored message that is being changed. */
export type EditedMessage = { _id: string; chatId: string; role: string; content: string };

export type ChatInputDraft = {
  /** What the input shows. */
  draft: string;
  /** The draft's shortcut: without it only its name would be sent. */
  chip?: ShortcutChip;
  /** The last message sent whose answer has not arrived yet. */
  pending: string;
  /** The draft's own id, from its first letter on: so often it may be sent, it is stored and paid once. */
  draftId?: string;
  pendingId?: string;
  pendingChip?: ShortcutChip;
  /** What has come back, or another window holds too, and may have arrived all the same: the text begins with it. */
  returned?: string;
  /** The browser's window that it was written in. */
  owner?: string;
  edited?: EditedMessage;
  /** The edited message was deleted meanwhile. */
  isOrphaned?: boolean;
};

export type ChatInputDrafts = {
  drafts: Record<string, ChatInputDraft>;
  /** When somebody has signed out last: nothing older may come back. */
  clearedAt: number;
};
