import { useState } from "react";
import type { PartyChatTypingUsers } from "@/features/partyChat/contexts/PartyChatSocketContext";
import type { PartyTypingUser } from "@/features/partyChat/records";

/** Signals come once a second while somebody's input has the focus. */
const STALE_MS = 2000;
const NOBODY: PartyChatTypingUsers = new Map();

/** The members who are typing. The map changes only when somebody comes, goes or signals again. */
export function useManageTypingUsers() {
  const [typingUsers, setTypingUsers] = useState(NOBODY);
  const keep = (isKept: (userId: string, timestamp: number) => boolean) =>
    setTypingUsers((users) => {
      const kept = [...users].filter(([userId, { timestamp }]) => isKept(userId, timestamp));
      return kept.length === users.size ? users : new Map(kept);
    });
  return {
    typingUsers,
    addTypingUser: (user: PartyTypingUser) =>
      setTypingUsers((users) => new Map(users).set(user.userId, { ...user, timestamp: Date.now() })),
    removeTypingUser: (userId?: string) => keep((each) => each !== userId),
    removeExpiredTypingUsers() {
      const now = Date.now();
      keep((_userId, timestamp) => now - timestamp < STALE_MS);
    },
  };
}
