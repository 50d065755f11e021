/*
 * Derives the state of a party room's controls from the party's data and the socket's state, and
 * pairs each control with its handler. One action button has two roles: it starts a waiting party
 * for a manager and skips the turn in any other case. The handlers log the press and then call the
 * socket action without awaiting it; proceeding does both inside the callback given to `askToPay`,
 * so nothing is logged or sent until that callback runs.
 */
import { useLogPartyChatAction } from "@/features/partyChat/analytics/useLogPartyChatAction";
import type { PartyActionButton } from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "@/features/partyChat/contexts/PartyChatSocketContext";
import type { PartyChatEmoji } from "@/features/partyChat/records";
import { askToPay } from "./askToPay";

/** A member who hasn't written can skip from this many messages on. */
const SKIP_FROM = 2;

/** The turn's buttons, and what they do. */
export function usePartyChatSetup() {
  const { currentMemberCount, isManager, partyChatStatus, userTurnStatus } = usePartyChatDataState();
  const { currentTurnCount, streamingMessage } = usePartyChatSocketState();
  const socket = usePartyChatSocketAction();
  const log = useLogPartyChatAction();
  const isStreaming = streamingMessage !== undefined;
  const isStarting = isManager && partyChatStatus === "waiting";
  // A turn count of 0 blocks even a manager; from 1 on, a manager can proceed.
  const isProceedingDisabled = !isManager || currentTurnCount < 1;

  // Outside of play this falls through to the skip variant, so a caller must also respect
  // `isShowingActionButton`, which is false there.
  const actionButtonProps: PartyActionButton = isStarting
    ? {
        type: "start",
        text: "파티챗 시작하기",
        disabled: currentMemberCount < 2,
        onPress() {
          log.logPressStartPartyChat();
          void socket.handleStartPartyChat();
        },
      }
    : {
        type: "skip",
        text: "건너뛰기",
        disabled: isStreaming || userTurnStatus !== "none" || currentTurnCount < SKIP_FROM,
        onPress() {
          log.logPressSkip();
          void socket.handleSkip();
        },
      };

  return {
    actionButtonProps,
    isProceedingDisabled,
    isSendingDisabled: userTurnStatus === "skipped" || isStreaming,
    isShowingActionButton: partyChatStatus === "playing" || isStarting,
    isShowingProceedButton: isManager && partyChatStatus === "playing",
    onPressEmoji(emoji: PartyChatEmoji) {
      log.logPressEmoji(emoji);
      void socket.handleSendEmoji({ partyChatEmojiId: emoji._id });
    },
    onPressProceed() {
      // Streaming isn't part of `isProceedingDisabled`, so this check is what stops a press while
      // an answer is running.
      if (isProceedingDisabled || isStreaming) return;
      askToPay("proceed", () => {
        log.logPressProceed();
        void socket.handleProceed();
      });
    },
    onPressRetry() {
      log.logPressRetry();
      void socket.handleRetry();
    },
  };
}
