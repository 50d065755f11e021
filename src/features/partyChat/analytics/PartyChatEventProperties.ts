import type { PartyShortcutUsage } from "@/features/partyChat/contexts/PartyChatSocketContext";

/** What the events of the next answer tell of it. */
export type PartyChatEventProperties = {
  generateGroupId: string;
  startAt: number;
  shortcutUsage?: PartyShortcutUsage;
  /** The host didn't wait for everybody. */
  isProceed: boolean;
  /** Who has written in this turn. */
  userDistinctUserIds: ReadonlySet<string>;
  hasPressedSituationalPrompt: boolean;
  userInputCount: number;
};
