/*
 * Applies what the server reports about the members to the room: messages go into the list, typing
 * and emojis to their own hooks, and the turn record learns who wrote and when a new turn begins.
 * Cached party data, the reader's own data and the balances are asked for again where an event may
 * have changed them. An event whose result isn't a success changes nothing. Only the turn's count
 * and the countdown are held as state here.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { AppState } from "react-native";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { useResetPartyChat } from "@/features/partyChat/data/useResetPartyChat";
import { usePartyChatMessageListActions } from "@/features/partyChat/messages/usePartyChatMessageListActions";
import type { PartyChatEvents } from "@/features/partyChat/records";
import { refreshBalances } from "@/features/wallet/balance";
import type { useManageEmojiAnimation } from "./useManageEmojiAnimation";
import type { useManageTypingUsers } from "./useManageTypingUsers";
import type { TurnRecord } from "./useTurnRecord";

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
 * Ties each handler to the payload of its own event, so an event added to the list above without a
 * handler doesn't compile.
 */
type Handlers = { [Name in keyof Events]: (event: Events[Name]) => void };

type Options = {
  turn: TurnRecord;
  emojis: ReturnType<typeof useManageEmojiAnimation>;
  typing: ReturnType<typeof useManageTypingUsers>;
};

const TURN_NOTICES = ["managerProceed", "userSkipped"];
/** With somebody who goes, an answer that was paid for may go, too. It may be the reader, on another device. */
const PARTINGS = ["userExited", "userKicked"];

/** What the members do and what happens to them, apart from the story's answers. */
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
      // The message has arrived, so its sender is no longer shown as typing; there is no need to
      // wait for the signal to expire.
      typing.removeTypingUser(data.userId);
    },

    playingUserMessageReceived({ result, data }) {
      if (result !== "success" || !data) return;
      prependMessage(data);
      typing.removeTypingUser(data.userId);
      // Only playing messages count towards the turn; user talk leaves the turn record alone.
      turn.noteSender(data.userId);
      resetUserPartyChat();
      void refreshBalances(queryClient);
    },

    systemMessageReceived({ result, data }) {
      if (result !== "success" || !data) return;
      prependMessage(data);
      // A message without a system type falls through both lists below and only refreshes the
      // party.
      const type = data.system?.type ?? "";
      if (TURN_NOTICES.includes(type)) {
        // Both notices renew the turn, but only managerProceed marks it as a proceed: after
        // userSkipped isProceed is false.
        turn.renew({ isProceed: type === "managerProceed" });
        resetUserPartyChat();
      }
      if (PARTINGS.includes(type)) {
        void refreshBalances(queryClient);
        resetUserPartyChat();
      }
      // Done for every system message, whichever lists its type is in.
      resetPartyChat();
    },

    currentTurnMessageCount({ result, data }) {
      if (result !== "success" || !data) return;
      // A count of 0 is shown but not written to the turn. After 3 and then 0 the room shows 0,
      // while userInputCount remains 3 for the answer's log.
      setCurrentTurnCount(data.count);
      // The answer's own events tell how many it took in.
      if (data.count) turn.change({ userInputCount: data.count });
    },

    userTypingStarted({ result, data }) {
      if (result === "success" && data) typing.addTypingUser(data);
    },

    /** Where nothing moves they would pile up. */
    emojiReceived({ result, data }) {
      if (result !== "success" || !data || AppState.currentState !== "active") return;
      emojis.addEmojiAnimation(data.emojiImageUrl, data.profileImageUrl);
    },

    userKicked({ result, data }) {
      // Matters only when the member put out is the reader, whose own data is then fetched anew;
      // for others nothing is done here.
      if (result === "success" && data?.userPartyChatId === userPartyChatId) resetUserPartyChat();
    },

    partyChatStarted({ result }) {
      if (result !== "success") return;
      // Set by the event, so the countdown begins for whoever is in the room. Nothing here turns
      // it off; the setter is returned for that.
      setShowCountdown(true);
      resetPartyChat();
    },
  };

  return { handlers, currentTurnCount, showCountdown, setShowCountdown };
}
