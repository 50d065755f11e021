import { useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useEffect, useLayoutEffect, useRef } from "react";
import { getEndingStatus } from "@/features/chat/api/getEndingStatus";
import { invalidateEpisodeChatListQueries } from "@/features/chat/invalidateEpisodeChatListQueries";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  type EpisodeChatSocketAction,
  EpisodeChatSocketActionContext,
  EpisodeChatSocketStateContext,
  EpisodeChatSocketTransientStateContext,
  type GenerateRequest,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { shouldAutoPlay } from "@/features/storyChat/messages/shouldAutoPlay";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import { useSelectedVersionStore } from "@/features/storyChat/messages/useSelectedVersionStore";
import { useStreamingAnswerStore } from "@/features/storyChat/messages/useStreamingAnswerStore";
import { updateSnapshotsOnReroll } from "@/features/storyChat/snapshots/updateSnapshots";
import { INITIAL_SNAPSHOTS_INFO, useSnapshots } from "@/features/storyChat/snapshots/useSnapshots";
import { clearEpisodeChatSpeedControlledStream } from "./speedControlledStream";
import { useCollectionEvents } from "./useCollectionEvents";
import { useGenerations } from "./useGenerations";
import { useNewestTurn } from "./useNewestTurn";
import { useStoryChatConnection } from "./useStoryChatConnection";
import { useStreamTuning } from "./useStreamTuning";

/**
 * What the room before has left in the app-wide stores is not this room's. It goes before the room is painted, and
 * before the effects of what lies inside fill the stores again.
 */
function useFreshRoom() {
  const queryClient = useQueryClient();
  const { deletePlaceholders } = useEpisodeChatMessageListActions();
  useLayoutEffect(() => {
    deletePlaceholders();
    useSnapshots.getState().setSnapshotsInfo(INITIAL_SNAPSHOTS_INFO);
    useSelectedVersionStore.getState().clearSelectedVersions();
    return () => {
      clearEpisodeChatSpeedControlledStream();
      useStreamingAnswerStore.getState().setAnswer(null);
      void invalidateEpisodeChatListQueries(queryClient);
    };
  }, [queryClient, deletePlaceholders]);
}

/** Holds the room's live connection, and turns requests and events into messages. */
export function EpisodeChatSocketProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const { chatId, characterInfo, hasParameters } = useEpisodeChatDataState();
  const { lastMessage, hasVersions } = useNewestTurn(chatId);
  const { filterMessageByParentTurnId } = useEpisodeChatMessageListActions();
  const scheduled = useRef<GenerateRequest | null>(null);
  const tuning = useStreamTuning();
  const { handlers, begin, fail, logStop, streamingStatus, isEpilogueParameterLoading, onEntered, onLost } =
    useGenerations();
  const collectionEvents = useCollectionEvents();
  useFreshRoom();

  // A message that still waits when the reader leaves goes back into the draft.
  useEffect(() => () => scheduled.current?.restoreInput?.(), []);

  const { request, reconnect, hasGivenUp } = useStoryChatConnection({
    chatId,
    isEnabled: !characterInfo.isProhibited,
    pace: hasParameters ? tuning : undefined,
    handlers: { ...handlers, ...collectionEvents },
    onEntered,
    onLost,
  });

  /** The story goes on from the version on screen. The others are gone for good, once the server has agreed. */
  async function goOn(
    event: "send" | "continue" | "autoPlay",
    generate: GenerateRequest,
    payload: object = {},
  ) {
    if (!begin(generate)) return generate.restoreInput?.();
    const chosen = hasVersions ? lastMessage : undefined;
    const ack = await request(event, { prevMessageId: chosen?._id, ...payload });
    if (ack.result !== "success") return fail(ack);
    if (chosen) filterMessageByParentTurnId(chosen);
    generate.handleSuccessCallback?.();
  }

  const action: EpisodeChatSocketAction = {
    handleSend: (generate) => void goOn("send", generate, { message: generate.message }),
    async handleReroll(generate) {
      if (!begin(generate, lastMessage?.parentTurnId)) return;
      const ack = await request("reroll");
      if (ack.result !== "success") fail(ack);
      else if (hasParameters) updateSnapshotsOnReroll(queryClient, chatId);
    },
    handleContinue: (generate) => void goOn("continue", generate),
    handleAutoPlay: (generate) => void goOn("autoPlay", generate, { prevMessageId: lastMessage?._id }),
    async handleStop() {
      logStop();
      await request("stop");
    },
    setScheduledSubmitMessage(generate) {
      scheduled.current = generate;
    },
    checkScheduledSubmitMessage: () => scheduled.current !== null,
    consumeScheduledSubmitMessage() {
      const generate = scheduled.current;
      scheduled.current = null;
      if (!generate) return;
      if (generate.message) action.handleSend(generate);
      else if (generate.isReroll) action.handleReroll(generate);
      else if (shouldAutoPlay(lastMessage)) action.handleAutoPlay(generate);
      else action.handleContinue(generate);
    },
    reconnect,
  };

  return (
    <EpisodeChatSocketActionContext value={action}>
      <EpisodeChatSocketStateContext
        value={{
          streamingStatus,
          hasLostConnection: hasGivenUp,
          hasDisabledChatInput: getEndingStatus(lastMessage?.endingInfo).isEndingReached,
          isEpilogueParameterLoading,
        }}
      >
        <EpisodeChatSocketTransientStateContext value={{ lastMessage }}>
          {children}
        </EpisodeChatSocketTransientStateContext>
      </EpisodeChatSocketStateContext>
    </EpisodeChatSocketActionContext>
  );
}
