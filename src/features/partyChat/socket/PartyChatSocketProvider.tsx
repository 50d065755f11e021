/*
 * Joins the hooks of a party room into one connection and hands its state and actions to the
 * children through four contexts. Events from the server go to usePartyEvents and usePartyAnswer;
 * what the reader does goes out through usePartySending, usePartyActs or a plain request. After
 * entering, the room catches up on missed messages, and only then do the answer, the sending and
 * the acts settle what the cut left open. One turn record is shared by sending, events and answer,
 * so they describe the same turn. Most actions are held back until the room is up to date.
 */
import { useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { useStableActions } from "@/components/common/hooks/useStableActions";
import { NO_ANSWER } from "@/features/chatEngine/connection/NO_ANSWER";
import { useChatConnection } from "@/features/chatEngine/connection/useChatConnection";
import { useCatchUp } from "@/features/chatEngine/room/useCatchUp";
import { useFreshRoom } from "@/features/chatEngine/room/useFreshRoom";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  PartyChatEmojiContext,
  type PartyChatSocketAction,
  PartyChatSocketActionContext,
  PartyChatSocketStateContext,
  PartyChatTypingContext,
} from "@/features/partyChat/contexts/PartyChatSocketContext";
import { useResetPartyChat } from "@/features/partyChat/data/useResetPartyChat";
import { getPartyMessageList } from "@/features/partyChat/messages/getPartyMessageList";
import { usePartyChatMessageListActions } from "@/features/partyChat/messages/usePartyChatMessageListActions";
import { useReadNewestPartyMessages } from "@/features/partyChat/messages/useReadNewestPartyMessages";
import { partyChatInfinityQuery } from "@/features/partyChat/partyChatInfinityQuery";
import type { PartyMessage } from "@/features/partyChat/records";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useManageEmojiAnimation } from "./useManageEmojiAnimation";
import { useManageTypingUsers } from "./useManageTypingUsers";
import { usePartyActs } from "./usePartyActs";
import { usePartyAnswer } from "./usePartyAnswer";
import { usePartyEvents } from "./usePartyEvents";
import { usePartyRefusal } from "./usePartyRefusal";
import { usePartySending } from "./usePartySending";
import { useTurnRecord } from "./useTurnRecord";

/** Holds the room's live connection: what the members say and do, and what the story answers. */
export function PartyChatSocketProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const room = usePartyChatDataState();
  const { isMember, partyChatId } = room;
  const readNewestMessages = useReadNewestPartyMessages();
  const { resetPartyChat, resetUserPartyChat } = useResetPartyChat();
  const turn = useTurnRecord();
  const typing = useManageTypingUsers();
  const emojis = useManageEmojiAnimation();
  // One way of telling the reader about a refusal, shared by messages, acts, emojis and failed
  // answers.
  const explain = usePartyRefusal();
  const sending = usePartySending({ turn, explain });
  const acts = usePartyActs(explain);
  const events = usePartyEvents({ turn, noteArrival: sending.noteArrival, emojis, typing });
  const [isInputFocused, setIsInputFocused] = useState(false);
  const list = usePartyChatMessageListActions();
  useFreshRoom({
    roomId: partyChatId,
    isGone: !isMember,
    list,
    onLeft: () =>
      void queryClient.invalidateQueries({ queryKey: partyChatInfinityQuery.getPartyChatRoomList._def }),
  });

  // Asks again for the party, the reader's place in it and the balances. It serves a finished
  // answer, a failed one, an entry and a room that isn't found, since any of these may have
  // changed them.
  const askAnew = () => {
    resetPartyChat();
    resetUserPartyChat();
    void refreshBalances(queryClient);
  };
  const answer = usePartyAnswer({
    turn,
    onDone: askAnew,
    // The messages are read again as well, because the half-written row has been dropped by now
    // and the server's list tells what stands in its place.
    onFailed(error) {
      explain(error);
      askAnew();
      void readNewestMessages();
    },
  });

  // While the line is away the list may lack messages. lose marks that, and catchUp, given the
  // newest id the server knows, ends in onCaughtUp with those that were missed.
  const { isUpToDate, checkUpToDate, lose, catchUp } = useCatchUp<PartyMessage>({
    messages: getPartyMessageList(room),
    list,
    settle: sending.settle,
    onCaughtUp(missed) {
      answer.conclude(missed);
      sending.conclude();
      acts.conclude();
    },
  });

  // Without membership there is no room id to connect with. The two sets of handlers share no
  // event name, so neither overrides the other when they are merged.
  const { request, reconnect, hasGivenUp } = useChatConnection({
    namespace: "/party-chats",
    roomField: "partyChatId",
    roomId: isMember ? partyChatId : undefined,
    handlers: { ...events.handlers, ...answer.handlers },
    /** What was said until now, and what the cut line has kept back, only the server knows. */
    onEntered(entered) {
      // Has to come before catchUp: it notes whether an answer is still being written, and
      // conclude relies on that note when the catching up ends.
      answer.onEntered(entered);
      askAnew();
      void catchUp(entered?.newestMessageId);
    },
    onLost: lose,
    // The party is over, or somebody has left it or was put out meanwhile.
    onNotFound: askAnew,
  });
  // Stricter than an open line: after a reconnection it stays false until the missed messages are
  // in. Consumers see this value as the connection state.
  const isConnected = isMember && isUpToDate;

  // No line brings the last words to somebody who has no way in any more.
  const readLastWords = useEffectEvent(() => void readNewestMessages());
  // Runs when membership ends and also on mount for somebody who isn't a member. The effect event
  // calls the latest readNewestMessages without making it a dependency, so a new function doesn't
  // cause another read.
  useEffect(() => {
    if (!isMember) readLastWords();
  }, [isMember]);

  /** Nothing is asked for, nor paid, by somebody who doesn't see yet what has happened. */
  const act = async (name: Parameters<typeof acts.act>[0]) => {
    // The check is made at the moment of the press, not taken from the last render. When it fails
    // nothing is sent, and the reader gets the same explanation as for a request without an
    // answer.
    if (checkUpToDate()) await acts.act(name, request);
    else explain(NO_ANSWER.error);
  };

  const actions = useStableActions<PartyChatSocketAction>({
    // A message that can't go out yet is given back to the input, so the text isn't lost. Nothing
    // is explained here, unlike with the acts below.
    async handleSendMessage(message) {
      if (checkUpToDate()) await sending.send(message, request);
      else message.restoreInputCallback();
    },
    handleStartPartyChat: () => act("startPartyChat"),
    handleSkip: () => act("skip"),
    // The balances are asked for once the act has settled, whether it was accepted, refused or
    // held back.
    async handleProceed() {
      await act("proceed");
      void refreshBalances(queryClient);
    },
    handleRetry: () => act("retry"),
    async handleSendEmoji(emoji) {
      // NO_ANSWER stands in for the acknowledgement when the room is behind, so both cases end in
      // the same check for an error.
      const { error } = checkUpToDate() ? await request("sendEmoji", emoji) : NO_ANSWER;
      if (error) explain(error);
    },
    // A typing signal is sent without the check, and its acknowledgement is ignored: the next
    // signal makes up for a lost one.
    handleStartUserTyping: () => void request("startUserTyping"),
    setHasStarted: answer.setHasStarted,
    setShowCountdown: events.setShowCountdown,
    setIsInputFocused,
    notePressedSituationalPrompt: turn.notePressedPrompt,
    removeExpiredTypingUsers: typing.removeExpiredTypingUsers,
    removeEmojiAnimation: emojis.removeEmojiAnimation,
    reconnect,
  });

  // Typing and emojis have contexts of their own, so components that read only the room's state
  // aren't rendered anew by each signal or emoji.
  return (
    <PartyChatSocketActionContext value={actions}>
      <PartyChatSocketStateContext
        value={{
          isConnected,
          hasLostConnection: hasGivenUp,
          streamingMessage: answer.streamingMessage,
          hasAnswerFailed: answer.hasFailed,
          currentTurnCount: events.currentTurnCount,
          hasStarted: answer.hasStarted,
          showCountdown: events.showCountdown,
          isInputFocused,
        }}
      >
        <PartyChatTypingContext value={typing.typingUsers}>
          <PartyChatEmojiContext value={emojis.emojiAnimations}>{children}</PartyChatEmojiContext>
        </PartyChatTypingContext>
      </PartyChatSocketStateContext>
    </PartyChatSocketActionContext>
  );
}
