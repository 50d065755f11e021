/*
 * Connects an entered member to the party's socket and shares the connection, turn, typing and
 * emoji state through separate contexts. Incoming events are split between the member events and
 * the answer, which work on the same turn object. User actions go out as requests whose acks are
 * checked here. Refused connections, failed answers and ack errors all end in one failure path
 * that reports the error and reloads the room. On entering, the room is refreshed and text left
 * pending by an earlier send is resolved.
 */
import { useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useState } from "react";
import { useStableActions } from "@/components/common/hooks/callbacks";
import { useChatConnection } from "@/features/chat/connection";
import { partyChatDraftKey, resolvePendingText, useChatInputDraftStore } from "@/features/chat/drafts";
import type { SocketAck } from "@/features/chat/records";
import { useResetRoomState } from "@/features/chat/rooms";
import { useChatErrorHandler } from "@/features/chat/useChatErrorHandler";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { refreshBalances } from "@/features/wallet/balance";
import { useLogGeneratePartyChatEvent, useLogPartyChatAction } from "./analytics";
import { usePartyAnswer, useTurnProperties } from "./answers";
import { usePartyChatDataState } from "./contexts/PartyChatDataContext";
import {
  PartyChatEmojiContext,
  type PartyChatSocketAction,
  PartyChatSocketActionContext,
  PartyChatSocketStateContext,
  PartyChatTypingContext,
} from "./contexts/PartyChatSocketContext";
import { useManageEmojiAnimation, useManageTypingUsers, usePartyEvents } from "./memberEvents";
import { getPartyMessageList, usePartyChatMessageListActions } from "./messages";
import { usePatchPartyChatReplacementModel } from "./mutations";
import { partyChatInfinityQuery, useResetPartyChat } from "./queries";
import type { PartyChatRequests } from "./records";

/** Connects the party, sends the user's requests and handles its events. */
export function PartyChatSocketProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const room = usePartyChatDataState();
  const { deprecateAnnouncementId, partyChatId, partyChatStatus, userStatus } = room;
  // The draft store is keyed by party, and sending and re-entering have to use the same key to
  // find the same pending text.
  const draftKey = partyChatDraftKey(partyChatId);
  const { resetPartyChat, resetUserPartyChat } = useResetPartyChat();
  const turn = useTurnProperties();
  const typing = useManageTypingUsers();
  const emojis = useManageEmojiAnimation();
  const events = usePartyEvents({ turn, emojis, typing });
  const { logGenerateStart } = useLogGeneratePartyChatEvent();
  const { logPressModelUnavailableModalBtn } = useLogPartyChatAction();
  const { mutateAsync: replaceModel } = usePatchPartyChatReplacementModel(partyChatId);
  const handleChatError = useChatErrorHandler({
    announcementId: deprecateAnnouncementId,
    logPressModelDialog: logPressModelUnavailableModalBtn,
    replaceModel: () => replaceModel(),
  });
  const [isConnected, setIsConnected] = useState(false);
  const [isInputFocused, setIsInputFocused] = useState(false);
  const list = usePartyChatMessageListActions();
  useResetRoomState({
    roomId: partyChatId,
    list,
    // Leaving marks the cached room lists as stale, so they are fetched again instead of showing
    // the state from before the visit.
    onLeft: () =>
      void queryClient.invalidateQueries({ queryKey: partyChatInfinityQuery.getPartyChatRoomList._def }),
  });

  // A rejected read becomes undefined, so callers may ignore the promise without causing an
  // unhandled rejection.
  const readNewestPage = () => list.readNewestPage(getPartyMessageList(room)).catch(() => undefined);
  const refresh = () => {
    resetPartyChat();
    resetUserPartyChat();
    void refreshBalances(queryClient);
  };

  // After an error the local state may no longer match the server, so the party, membership,
  // balances and newest messages are all read again.
  function fail(error: NonNullable<SocketAck["error"]>) {
    handleChatError(error);
    refresh();
    void readNewestPage();
  }
  const answer = usePartyAnswer({ turn, onDone: refresh, onFailed: fail });

  // Only a user whose status is entered passes a room id; for any other status, such as kicked, it
  // is undefined.
  const { request, signal, reconnect, hasGivenUp } = useChatConnection({
    namespace: "/party-chats",
    roomField: "partyChatId",
    roomId: userStatus === "entered" ? partyChatId : undefined,
    handlers: { ...events.handlers, ...answer.handlers },
    // Runs when the room is entered. The streamed answer is dropped and the data reloaded first,
    // since events may have been missed while disconnected.
    async onEntered() {
      setIsConnected(true);
      answer.drop();
      refresh();
      // Read from the store at this moment, so the handler does not depend on the profile of an
      // earlier render.
      const { userId } = useUserProfileStore.getState().userProfile ?? {};
      // Supplies the user's own messages from the newest page for comparison with the pending
      // text. A failed read gives undefined, which stays distinct from an empty list.
      await resolvePendingText(draftKey, async () =>
        (await readNewestPage())?.filter((message) => message.userId === userId),
      );
    },
    onLost: () => setIsConnected(false),
    onRefused: fail,
  });

  // For requests that need nothing on success: a missing ack is ignored, and only an ack with an
  // error leads to fail.
  async function send(event: keyof PartyChatRequests, payload?: object) {
    const ack = await request(event, payload);
    if (ack?.error) fail(ack.error);
  }

  const actions = useStableActions<PartyChatSocketAction>({
    async handleSendMessage({ eventName, message, shortcutUsage, restoreInputCallback }) {
      // Noted before turn.read() below, so that the logged properties are taken after the turn has
      // learned of this send.
      turn.noteSending(shortcutUsage);
      logGenerateStart({ chatEventProperties: turn.read(), isWaiting: partyChatStatus === "waiting" });
      const ack = await request(eventName, { message });
      // Success flushes the pending text, and any other ack puts the input back. With no ack the
      // outcome is unknown, so neither happens and the pending text is left for onEntered to
      // resolve.
      if (ack?.result === "success") useChatInputDraftStore.getState().flushPending(draftKey);
      else if (ack) restoreInputCallback();
      // Separate from the branches above, so a refused message both restores the input and reloads
      // the room.
      if (ack?.error) fail(ack.error);
    },
    handleStartPartyChat: () => send("startPartyChat"),
    handleSkip: () => send("skip"),
    handleProceed: () => send("proceed"),
    handleRetry: () => send("retry"),
    handleSendEmoji: (emoji) => send("sendEmoji", emoji),
    // Typing goes out through signal, and no ack is evaluated for it, unlike the requests above.
    handleStartUserTyping: () => signal("startUserTyping"),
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
          hasLostConnection: hasGivenUp,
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
