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

/** The chip's facts for the events of the answer that it leads to. */
export type ShortcutUsage = Required<
  Pick<ShortcutChip, "name" | "sourceType" | "inputMethod" | "isPinned">
> & { id: string; hasNaturalLanguage: boolean };

/** What a person writes down of a shortcut. */
export type ShortcutCommandFields = Pick<ShortcutCommand, "name" | "description" | "isPublic"> & {
  prompt: string;
};

export type ShortcutReportType = "malicious" | "sexual" | "violence" | "wrong_information";

/** The shortcuts on offer in one chat. */
export type ChatShortcutCommands = {
  /** The reader's own and the creator's. */
  total: ShortcutCommand[];
  /** The popular part of the public hub. */
  hub: ShortcutCommand[];
};

/** A part of a text, in UTF-16 units; without length it is a caret. */
export type TextRange = { start: number; end: number };

export type ShortcutPanelTabKey = "total" | "creator" | "personal" | "hub";
