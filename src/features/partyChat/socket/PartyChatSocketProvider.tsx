import { useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { useStableActions } from "@/components/common/hooks/useStableActions";
import { useChatConnection } from "@/features/chatEngine/connection/useChatConnection";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  PartyChatEmojiContext,
  type PartyChatSocketAction,
  PartyChatSocketActionContext,
  PartyChatSocketStateContext,
  PartyChatTypingContext,
} from "@/features/partyChat/contexts/PartyChatSocketContext";
import { useResetPartyChat } from "@/features/partyChat/data/useResetPartyChat";
import { useReloadPartyMessages } from "@/features/partyChat/messages/useReloadPartyMessages";
import type { PartyChatRequests } from "@/features/partyChat/records";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useFreshPartyRoom } from "./useFreshPartyRoom";
import { useManageEmojiAnimation } from "./useManageEmojiAnimation";
import { useManageTypingUsers } from "./useManageTypingUsers";
import { usePartyAnswer } from "./usePartyAnswer";
import { usePartyEvents } from "./usePartyEvents";
import { usePartyRefusal } from "./usePartyRefusal";
import { usePartySending } from "./usePartySending";
import { useTurnRecord } from "./useTurnRecord";

/** Holds the room's live connection: what the members say and do, and what the story answers. */
export function PartyChatSocketProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const { partyChatId, partyChatStatus, userStatus } = usePartyChatDataState();
  const reloadMessages = useReloadPartyMessages();
  const { resetPartyChat, resetUserPartyChat } = useResetPartyChat();
  const turn = useTurnRecord();
  const typing = useManageTypingUsers();
  const emojis = useManageEmojiAnimation();
  const explain = usePartyRefusal();
  const sending = usePartySending({ turn, explain });
  const events = usePartyEvents({ turn, noteArrival: sending.noteArrival, emojis, typing });
  const [hasEntered, setHasEntered] = useState(false);
  const [isInputFocused, setIsInputFocused] = useState(false);
  useFreshPartyRoom();

  const askAnew = () => {
    resetPartyChat();
    resetUserPartyChat();
  };
  const answer = usePartyAnswer({
    turn,
    onDone: askAnew,
    onFailed(error) {
      explain(error);
      askAnew();
      void reloadMessages();
    },
  });

  const isMember = userStatus === "entered" && partyChatStatus !== "deleted";
  const { request, reconnect, hasGivenUp } = useChatConnection({
    namespace: "/party-chats",
    roomField: "partyChatId",
    roomId: isMember ? partyChatId : undefined,
    handlers: { ...events.handlers, ...answer.handlers },
    /** What was said until now, and what the cut line has kept back, only the server knows. */
    onEntered() {
      setHasEntered(true);
      answer.drop();
      askAnew();
      void reloadMessages();
      void sending.settle();
    },
    onLost: () => setHasEntered(false),
  });
  const isConnected = isMember && hasEntered;

  // The way in may be closed for good: the party is over, or somebody was put out meanwhile.
  const findOut = useEffectEvent(askAnew);
  useEffect(() => {
    if (hasGivenUp) findOut();
  }, [hasGivenUp]);

  // No line brings the last words to somebody who has no way in any more.
  const readLastWords = useEffectEvent(() => void reloadMessages());
  useEffect(() => {
    if (!isMember) readLastWords();
  }, [isMember]);

  async function act<Name extends keyof PartyChatRequests>(name: Name, payload: PartyChatRequests[Name]) {
    const { result, error } = await request(name, payload);
    if (result === "fail" && error) explain(error);
  }

  const actions = useStableActions<PartyChatSocketAction>({
    handleSendMessage: (message) => sending.send(message, request),
    handleStartPartyChat: () => act("startPartyChat", {}),
    handleSkip: () => act("skip", {}),
    async handleProceed() {
      await act("proceed", {});
      void refreshBalances(queryClient);
    },
    handleRetry: () => act("retry", {}),
    handleSendEmoji: (emoji) => act("sendEmoji", emoji),
    handleStartUserTyping: () => void request("startUserTyping"),
    setHasStarted: answer.setHasStarted,
    setShowCountdown: events.setShowCountdown,
    setIsInputFocused,
    notePressedSituationalPrompt: turn.notePressedPrompt,
    removeExpiredTypingUsers: typing.removeExpiredTypingUsers,
    removeEmojiAnimation: emojis.removeEmojiAnimation,
    reconnect,
  });

  return (
    <PartyChatSocketActionContext value={actions}>
      <PartyChatSocketStateContext
        value={{
          isConnected,
          hasLostConnection: isMember && hasGivenUp,
          streamingMessage: answer.streamingMessage,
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
