import type { RepresentativeBadge } from "@/features/userProfile/records";

export type ShortcutSourceType = "PERSONAL" | "CREATOR" | "HUB";

export type ShortcutCommand = {
  _id: string;
  /** Typed after "/". */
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
  /** Set if an operator has removed it from the hub. */
  adminBlockedAt?: string | null;
};

/** The chat of a shortcut panel. */
export type ShortcutSource = { type: "chat"; chatId: string } | { type: "partyChat"; partyChatId: string };

export type ShortcutInputMethod = "slash_key" | "btn";

/** The input's shortcut, displayed as "/name" from `start`. */
export type ShortcutChip = {
  _id: string;
  name: string;
  start: number;
  sourceType?: ShortcutSourceType;
  inputMethod?: ShortcutInputMethod;
  isPinned?: boolean;
};

/** The shortcut's properties in the answer's events. */
export type ShortcutUsage = Required<
  Pick<ShortcutChip, "name" | "sourceType" | "inputMethod" | "isPinned">
> & { id: string; hasNaturalLanguage: boolean };

/** The fields of the shortcut's form. */
export type ShortcutCommandFields = Pick<ShortcutCommand, "name" | "description" | "isPublic"> & {
  prompt: string;
};

export type ShortcutReportType = "malicious" | "sexual" | "violence" | "wrong_information";

/** The shortcuts available in a chat. */
export type ChatShortcutCommands = {
  /** The user's and the creator's. */
  total: ShortcutCommand[];
  /** Popular shortcuts of the public hub. */
  hub: ShortcutCommand[];
};

/** A range of a text in UTF-16 units, like a selection. */
export type TextRange = { start: number; end: number };

export type ShortcutPanelTabKey = "total" | "creator" | "personal" | "hub";
