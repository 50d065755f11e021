/*
 * Turns the members' socket events into local state and refetches. Two small hooks hold the typing
 * members and the animated emojis; their results are passed to `usePartyEvents`, whose handlers
 * update them, add messages to the list, inform `turn` and ask anew for stale server data. A
 * handler does nothing unless the event's result is "success". The turn count and the countdown
 * live in `usePartyEvents` itself and are returned beside the handlers.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { AppState } from "react-native";
import { refreshBalances } from "@/features/wallet/balance";
import type { TurnProperties } from "./answers";
import { usePartyChatDataState } from "./contexts/PartyChatDataContext";
import type { PartyChatTypingUsers, PartyEmojiAnimation } from "./contexts/PartyChatSocketContext";
import { usePartyChatMessageListActions } from "./messages";
import { useResetPartyChat } from "./queries";
import type { PartyChatEvents, PartyTypingUser } from "./records";

/** Typing signals are sent once a second. */
const STALE_MS = 2000;
const NO_USERS: PartyChatTypingUsers = new Map();

/** The typing members. The map keeps its identity if nothing has changed. */
export function useManageTypingUsers() {
  const [typingUsers, setTypingUsers] = useState(NO_USERS);
  // If nobody is dropped, the old map is returned and React sees no change of state; a new map on
  // each check would rerender the readers for nothing.
  const keep = (isKept: (userId: string, timestamp: number) => boolean) =>
    setTypingUsers((users) => {
      const kept = [...users].filter(([userId, { timestamp }]) => isKept(userId, timestamp));
      return kept.length === users.size ? users : new Map(kept);
    });
  return {
    typingUsers,
    // Works on a copy, since the current map is state. A repeated signal replaces the member's
    // timestamp but keeps their place in the order.
    addTypingUser: (user: PartyTypingUser) =>
      setTypingUsers((users) => new Map(users).set(user.userId, { ...user, timestamp: Date.now() })),
    // An undefined id equals no key, so nobody is removed.
    removeTypingUser: (userId?: string) => keep((each) => each !== userId),
    // No timer runs here: the caller must call this regularly. A signal 1999 ms old stays, one
    // 2000 ms old goes.
    removeExpiredTypingUsers() {
      const now = Date.now();
      keep((_userId, timestamp) => now - timestamp < STALE_MS);
    },
  };
}

const MAX_EMOJIS = 20;

/** The animated emojis, oldest first. */
export function useManageEmojiAnimation() {
  const [emojiAnimations, setEmojiAnimations] = useState<PartyEmojiAnimation[]>([]);
  return {
    emojiAnimations,
    addEmojiAnimation(emojiImageUrl: string, profileImageUrl: string) {
      const startTime = Date.now();
      // The random part tells apart emojis that arrive in the same millisecond.
      const emoji = { id: `${startTime}-${Math.random()}`, emojiImageUrl, profileImageUrl, startTime };
      // `slice(-19)` keeps the newest 19 and the new one makes 20; a shorter queue is kept whole.
      setEmojiAnimations((queue) => [...queue.slice(1 - MAX_EMOJIS), emoji]);
    },
    removeEmojiAnimation: (id: string) =>
      setEmojiAnimations((queue) =>
        queue.some((emoji) => emoji.id === id) ? queue.filter((emoji) => emoji.id !== id) : queue,
      ),
  };
}

type Events = Pick<
  PartyChatEvents,
  | "currentTurnMessageCount"
  | "emojiReceived"
  | "partyChatStarted"
  | "playingUserMessageReceived"
  | "systemMessageReceived"
  | "userKicked"
  | "userTalkMessageReceived"
  | "userTypingStarted"
>;
/**
 * Requires a handler for each picked event, with that event's own payload type.
 */
type Handlers = { [Name in keyof Events]: (event: Events[Name]) => void };

type Options = {
  turn: TurnProperties;
  emojis: ReturnType<typeof useManageEmojiAnimation>;
  typing: ReturnType<typeof useManageTypingUsers>;
};

const TURN_NOTICES = ["managerProceed", "userSkipped"];
/** When a member leaves, a paid answer may be cancelled and refunded. */
const LEAVE_NOTICES = ["userExited", "userKicked"];

/** Handles the members' events. */
export function usePartyEvents({ turn, emojis, typing }: Options) {
  const queryClient = useQueryClient();
  const { userPartyChatId } = usePartyChatDataState();
  const { prependMessage } = usePartyChatMessageListActions();
  const { resetPartyChat, resetUserPartyChat } = useResetPartyChat();
  const [currentTurnCount, setCurrentTurnCount] = useState(0);
  const [showCountdown, setShowCountdown] = useState(false);

  const handlers: Handlers = {
    userTalkMessageReceived({ result, data }) {
      if (result !== "success" || !data) return;
      prependMessage(data);
      typing.removeTypingUser(data.userId);
    },

    playingUserMessageReceived({ result, data }) {
      if (result !== "success" || !data) return;
      prependMessage(data);
      typing.removeTypingUser(data.userId);
      // Runs for every member's playing message, not just the user's own; user talk above leaves
      // turn, membership and balances alone.
      turn.noteSender(data.userId);
      resetUserPartyChat();
      void refreshBalances(queryClient);
    },

    systemMessageReceived({ result, data }) {
      if (result !== "success" || !data) return;
      prependMessage(data);
      // A message without a system type gets "", which is in neither list, so it only joins the
      // message list and refreshes the party.
      const type = data.system?.type ?? "";
      if (TURN_NOTICES.includes(type)) {
        turn.renew({ isProceed: type === "managerProceed" });
        resetUserPartyChat();
      }
      if (LEAVE_NOTICES.includes(type)) {
        void refreshBalances(queryClient);
        resetUserPartyChat();
      }
      // Done for each type. "userKicked", for example, refreshes balances, membership and party,
      // while "partyChatStarted" reaches only this last step.
      resetPartyChat();
    },

    currentTurnMessageCount({ result, data }) {
      if (result !== "success" || !data) return;
      // A count of 0 is shown but not passed on below, so `turn` keeps the last count above 0.
      setCurrentTurnCount(data.count);
      // The answer's events need the count of its own turn.
      if (data.count) turn.change({ userInputCount: data.count });
    },

    userTypingStarted({ result, data }) {
      if (result === "success" && data) typing.addTypingUser(data);
    },

    /** Animations don't run in the background, so emojis would accumulate. */
    emojiReceived({ result, data }) {
      if (result !== "success" || !data || AppState.currentState !== "active") return;
      emojis.addEmojiAnimation(data.emojiImageUrl, data.profileImageUrl);
    },

    userKicked({ result, data }) {
      // Only the user's own removal matters here: the refetched membership carries the new status,
      // from which the blocked text is chosen.
      if (result === "success" && data?.userPartyChatId === userPartyChatId) resetUserPartyChat();
    },

    partyChatStarted({ result }) {
      if (result !== "success") return;
      // Nothing here ends the countdown, which is why its setter is returned.
      setShowCountdown(true);
      resetPartyChat();
    },
  };

  return { handlers, currentTurnCount, showCountdown, setShowCountdown };
}
