import type { RepresentativeBadge } from "@/features/userProfile/records";

export type ShortcutSourceType = "PERSONAL" | "CREATOR" | "HUB";

export type ShortcutCommand = {
  _id: string;
  /** What is typed after "/". */
  name: string;
  description: string;
  prompt?: string;
  isPublic?: boolean;
  isPinned?: boolean;
  isOwn?: boolean;
  sourceType?: ShortcutSourceType;
  importCount?: number;
  badge?: RepresentativeBadge | null;
  nickname?: string;
  profileImage?: string | null;
  /** Set while an operator keeps it out of the hub. */
  adminBlockedAt?: string | null;
};

/** The chat in which a shortcut panel works. */
export type ShortcutSource = { type: "chat"; chatId: string } | { type: "partyChat"; partyChatId: string };

export type ShortcutInputMethod = "slash_key" | "btn";

/** The one shortcut placed in an input, marked as "/name" from `start` on. */
export type ShortcutChip = {
  _id: string;
  name: string;
  start: number;
  sourceType?: ShortcutSourceType;
  inputMethod?: ShortcutInputMethod;
  isPinned?: boolean;
};
