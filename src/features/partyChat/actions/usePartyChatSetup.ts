import { useEffect, useRef } from "react";
import { useLogPartyChatAction } from "@/features/partyChat/analytics/useLogPartyChatAction";
import type { PartyActionButton } from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import {
  usePartyChatSocketAction,
  usePartyChatSocketState,
} from "@/features/partyChat/contexts/PartyChatSocketContext";
import { useHasAnswerFailed } from "@/features/partyChat/messages/useHasAnswerFailed";
import type { PartyChatEmoji } from "@/features/partyChat/records";
import { askToPay } from "./askToPay";

/** So many messages must be there before somebody may pass who hasn't written. */
const SKIP_FROM = 2;

/** The turn's buttons, and what they do. */
export function usePartyChatSetup() {
  const { currentMemberCount, isManager, partyChatStatus, userTurnStatus } = usePartyChatDataState();
  const { currentTurnCount, streamingMessage } = usePartyChatSocketState();
  const socket = usePartyChatSocketAction();
  const log = useLogPartyChatAction();
  const hasFailed = useHasAnswerFailed();
  const isStreaming = streamingMessage !== undefined;
  const isStarting = isManager && partyChatStatus === "waiting";
  const isProceedingDisabled = !isManager || currentTurnCount < 1;

  // The story may answer while its host is still being asked whether it should.
  const question = useRef<ReturnType<typeof askToPay>>(undefined);
  const isAnswered = isProceedingDisabled || isStreaming;
  useEffect(() => {
    if (isAnswered) void question.current?.close();
  }, [isAnswered]);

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
      if (isAnswered) return;
      // What has failed is paid already: a retry never costs, whatever has happened meanwhile.
      if (hasFailed) {
        log.logPressProceed();
        void socket.handleRetry();
        return;
      }
      question.current = askToPay("proceed", () => {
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
