import type { ShortcutUsage } from "@/features/shortcuts/records";

/** What the events of the next answer tell of it. */
export type PartyChatEventProperties = {
  generateGroupId: string;
  startAt: number;
  shortcutUsage?: ShortcutUsage;
  /** The host didn't wait for everybody. */
  isProceed: boolean;
  /** Who has written in this turn. */
  userDistinctUserIds: ReadonlySet<string>;
  hasPressedSituationalPrompt: boolean;
  userInputCount: number;
};
