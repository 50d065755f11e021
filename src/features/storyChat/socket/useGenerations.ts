import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { episodeChatDraftKey } from "@/features/chat/drafts/draftKeys";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { useAnswers } from "@/features/chatEngine/answers/useAnswers";
import { usePendingText } from "@/features/chatEngine/drafts/usePendingText";
import { useSelectedVersionStore } from "@/features/chatEngine/messages/useSelectedVersionStore";
import type { EnteredRoom } from "@/features/chatEngine/records";
import { useLogGenerateEpisodeChatEvent } from "@/features/storyChat/analytics/useLogGenerateEpisodeChatEvent";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type {
  GenerationKind,
  GenerationRecord,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { invalidateLatestHint } from "@/features/storyChat/hints/invalidateLatestHint";
import { logStatChanges } from "@/features/storyChat/messages/logStatChanges";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import {
  updateSnapshotsOnError,
  updateSnapshotsOnMessageGenerated,
} from "@/features/storyChat/snapshots/updateSnapshots";
import { useSnapshots } from "@/features/storyChat/snapshots/useSnapshots";
import { getChatMessageList } from "@/features/storyRooms/api/getChatMessageList";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import type { ChatMessage } from "@/features/storyRooms/records";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useUpdateWelcomeMissionStatus } from "@/features/welcomeMission/useUpdateWelcomeMissionStatus";
import { createPlaceholder } from "./createPlaceholder";
import { useFailedGeneration } from "./useFailedGeneration";

type Kind = GenerationKind & {
  /** The version that was on screen when another was asked for. */
  chosenVersionId?: string;
};

const NOT_ASKED_FOR: Kind = {
  isAutoPlay: false,
  isContinue: false,
  isRecommended: false,
  isReroll: false,
  hasPressedSituationalPrompt: false,
};

/** So many messages may have been written on another device until the reader comes back to this one. */
const NEWEST = 30;

/** The answers of the open story, with all that follows from them: stats, hints, missions, the balance. */
export function useGenerations() {
  const queryClient = useQueryClient();
  const { chatId, currentChatModel, characterInfo, hasEnding, hasParameters } = useEpisodeChatDataState();
  const list = useEpisodeChatMessageListActions();
  const log = useLogGenerateEpisodeChatEvent();
  const explainFailure = useFailedGeneration();
  const { updateMissionStatus } = useUpdateWelcomeMissionStatus();
  const [isEpilogueParameterLoading, setIsEpilogueParameterLoading] = useState(false);
  const pendingText = usePendingText({
    draftKey: episodeChatDraftKey(chatId),
    loadNewest: async () => (await getChatMessageList({ chatId, limit: NEWEST })).messages,
  });

  function showStats(answer: ChatMessage, isReroll: boolean) {
    const old = useSnapshots.getState().snapshotsInfo;
    updateSnapshotsOnMessageGenerated(answer);
    logStatChanges({
      changeType: isReroll ? "reroll" : "normal",
      characterInfo,
      chatId,
      messageId: answer._id,
      old,
      snapshots: answer.parameterSnapshots,
    });
  }

  const answers = useAnswers<Kind, ChatMessage>({
    roomId: chatId,
    list,
    pendingText,
    unknownKind: NOT_ASKED_FOR,
    messages: chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder: ChatMessageListSortOrder.DESC }),
    createPlaceholder: (answer) => createPlaceholder(chatId, currentChatModel, answer),
    onBegun: (generation) => log.logGenerateStart({ chatEventProperties: generation }),
    onOpened: (generation) => log.logGenerateOpen({ chatEventProperties: generation }),
    onDone(message, generation) {
      setIsEpilogueParameterLoading(false);
      updateMissionStatus().catch(() => {});
      log.logGenerateDone({ chatEventProperties: generation, message });
      void refreshBalances(queryClient);
      if (hasEnding) void invalidateLatestHint({ queryClient, chatId });
      if (hasParameters) showStats(message, generation.isReroll);
    },
    onFailed(error, generation) {
      setIsEpilogueParameterLoading(false);
      if (generation) log.logGenerateFail({ chatEventProperties: generation, error });
      const { chosenVersionId, prevParentTurnId } = generation ?? {};
      if (chosenVersionId && prevParentTurnId)
        useSelectedVersionStore.getState().selectVersion(prevParentTurnId, chosenVersionId);
      if (hasParameters) updateSnapshotsOnError(queryClient, chatId);
      // What it cost has been given back.
      void refreshBalances(queryClient);
      explainFailure(error);
    },
    onMissed() {
      void refreshBalances(queryClient);
      if (hasEnding) void invalidateLatestHint({ queryClient, chatId });
      if (hasParameters) updateSnapshotsOnError(queryClient, chatId);
    },
  });

  return {
    ...answers,
    handlers: { ...answers.handlers, parameterLoading: () => setIsEpilogueParameterLoading(true) },
    isEpilogueParameterLoading,
    logStop() {
      const generation: GenerationRecord | undefined = answers.getRunning();
      if (generation) log.logGenerateStop({ chatEventProperties: generation });
    },
    onEntered(room?: EnteredRoom) {
      setIsEpilogueParameterLoading(false);
      answers.onEntered(room);
    },
    onLost() {
      answers.onLost();
      if (hasParameters) updateSnapshotsOnError(queryClient, chatId);
    },
  };
}
