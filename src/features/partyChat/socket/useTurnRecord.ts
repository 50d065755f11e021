/*
 * Keeps one analytics record in a closure, so changing it renders nothing. Sending, noting a
 * sender and closing all renew the group id and the start time; senders add up until `close`
 * empties them.
 */
import { useState } from "react";
import type { PartyChatEventProperties } from "@/features/partyChat/analytics/PartyChatEventProperties";
import { uuid } from "@/lib/uuid";

const createRecord = (): PartyChatEventProperties => ({
  generateGroupId: uuid(),
  startAt: Date.now(),
  isProceed: false,
  userDistinctUserIds: new Set(),
  hasPressedSituationalPrompt: false,
  userInputCount: 0,
});

/** What is known of the answer that comes next. Nothing draws it. */
export function useTurnRecord() {
  // The state is never set, so the same object with the same methods lasts as long as the
  // component.
  const [turn] = useState(() => {
    let record = createRecord();
    /** Used since the last message. */
    let hasPressedPrompt = false;
    const change = (next: Partial<PartyChatEventProperties>) => {
      // Replaces the record, so one that `read` gave out earlier stays as it was.
      record = { ...record, ...next };
    };
    const renew = (next: Partial<PartyChatEventProperties> = {}) =>
      change({ generateGroupId: uuid(), startAt: Date.now(), ...next });
    return {
      read: () => record,
      change,
      /** Somebody has done something that the answer may follow. */
      renew,
      notePressedPrompt() {
        hasPressedPrompt = true;
      },
      noteSending(shortcutUsage: PartyChatEventProperties["shortcutUsage"]) {
        // A press counts for one message: it moves into the record and is then cleared.
        renew({ shortcutUsage, hasPressedSituationalPrompt: hasPressedPrompt });
        hasPressedPrompt = false;
      },
      // The set holds a sender once: a, b, a makes two.
      noteSender: (userId?: string) =>
        renew(userId ? { userDistinctUserIds: new Set([...record.userDistinctUserIds, userId]) } : {}),
      /** The answer is there. */
      close: () => renew({ isProceed: false, shortcutUsage: undefined, userDistinctUserIds: new Set() }),
    };
  });
  return turn;
}

export type TurnRecord = ReturnType<typeof useTurnRecord>;
