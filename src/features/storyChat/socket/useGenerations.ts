/*
 * Follows each answer of the open story from request to end, and passes the results on to the
 * stats bar, the logs, the hints, the mission and the balance. useAnswers runs the generation and
 * calls back when it begins, opens, is done or fails; this hook adds what is special to stories.
 * Done, failure and a lost connection all end the parameter loading state, which the
 * parameterLoading event starts.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { useAnswers } from "@/features/chat/answers";
import { episodeChatDraftKey } from "@/features/chat/drafts";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useExplainRefusal } from "@/features/chat/useExplainRefusal";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import { useLogGenerateEpisodeChatEvent } from "@/features/storyChat/analytics/useLogGenerateEpisodeChatEvent";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { GenerationKind } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { invalidateLatestHint } from "@/features/storyChat/hints/invalidateLatestHint";
import { logStatChanges } from "@/features/storyChat/messages/logStatChanges";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import { usePatchChatReplacementModel } from "@/features/storyChat/room/usePatchChatReplacementModel";
import {
  updateSnapshotsOnError,
  updateSnapshotsOnMessageGenerated,
} from "@/features/storyChat/snapshots/updateSnapshots";
import { useSnapshots } from "@/features/storyChat/snapshots/useSnapshots";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import type { ChatMessage } from "@/features/storyRooms/records";
import { refreshBalances } from "@/features/wallet/balance";
import { useUpdateWelcomeMissionStatus } from "@/features/welcomeMission/welcomeMission";
import { createPlaceholder } from "./createPlaceholder";

/**
 * Stands in when an answer arrives whose request isn't known here. With isReroll false, its stats
 * are logged as a normal change.
 */
const UNKNOWN_KIND: GenerationKind = {
  isAutoPlay: false,
  isContinue: false,
  isRecommended: false,
  isReroll: false,
  hasPressedSituationalPrompt: false,
};

/** The answers of the open story, and what they change: stats, hints, missions, the balance. */
export function useGenerations() {
  const queryClient = useQueryClient();
  const { chatId, currentChatModel, characterInfo, deprecateAnnouncementId, hasEnding, hasParameters } =
    useEpisodeChatDataState();
  const log = useLogGenerateEpisodeChatEvent();
  const { logClickModelUnavailableModalBtn } = useLogEpisodeChatEvent();
  const { mutateAsync: replaceModel } = usePatchChatReplacementModel(chatId);
  const explainRefusal = useExplainRefusal({
    announcementId: deprecateAnnouncementId,
    logPressModelDialog: logClickModelUnavailableModalBtn,
    replaceModel,
  });
  const { updateMissionStatus } = useUpdateWelcomeMissionStatus();
  const [isEpilogueParameterLoading, setIsEpilogueParameterLoading] = useState(false);

  function showStats(answer: ChatMessage, isReroll: boolean) {
    // Has to come before the update: afterwards the store holds the new stats, and the log would
    // find no former values or level names in it.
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

  // The list, the messages and the placeholder all belong to this chatId, so an answer ends up in
  // the room that asked for it.
  const answers = useAnswers<GenerationKind, ChatMessage>({
    roomId: chatId,
    draftKey: episodeChatDraftKey(chatId),
    list: useEpisodeChatMessageListActions(),
    messages: chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder: ChatMessageListSortOrder.DESC }),
    unknownKind: UNKNOWN_KIND,
    // Uses the model chosen at the latest render, so the placeholder shows the one that is to
    // answer.
    createPlaceholder: (answer) => createPlaceholder(chatId, currentChatModel, answer),
    onBegun: (generation) => log.logGenerateStart({ chatEventProperties: generation }),
    onOpened: (generation) => log.logGenerateOpen({ chatEventProperties: generation }),
    onDone(message, generation) {
      setIsEpilogueParameterLoading(false);
      // A mission that can't be updated must not disturb a finished answer, so its failure is
      // swallowed.
      updateMissionStatus().catch(() => {});
      log.logGenerateDone({ chatEventProperties: generation, message });
      void refreshBalances(queryClient);
      // Hints are refreshed only for stories with an ending, and only after a whole answer.
      if (hasEnding) void invalidateLatestHint({ queryClient, chatId });
      // Comes last and needs the finished message, since that carries the parameterSnapshots.
      // Whether it was a reroll affects the log only, not the bar.
      if (hasParameters) showStats(message, generation.isReroll);
    },
    onFailed(error, generation) {
      setIsEpilogueParameterLoading(false);
      // A failure can come without a known generation; then there is nothing to log, but the steps
      // below still apply.
      if (generation) log.logGenerateFail({ chatEventProperties: generation, error });
      // A reroll may have moved the bar to an earlier turn, so it goes back to the newest cached
      // answer with stats.
      if (hasParameters) updateSnapshotsOnError(queryClient, chatId);
      void refreshBalances(queryClient);
      explainRefusal(error);
    },
  });

  // The order matters: handlers and onLost come after the spread and replace those of answers.
  // Each therefore includes the original, by spreading it or by calling it.
  return {
    ...answers,
    explainRefusal,
    handlers: { ...answers.handlers, parameterLoading: () => setIsEpilogueParameterLoading(true) },
    isEpilogueParameterLoading,
    logStop() {
      // Without a running answer, such as when it ended just before the press, no stop is logged.
      const generation = answers.getRunning();
      if (generation) log.logGenerateStop({ chatEventProperties: generation });
    },
    // The done and failed events may no longer arrive after a lost connection, so the loading
    // state and the bar are put right here as well.
    onLost() {
      answers.onLost();
      setIsEpilogueParameterLoading(false);
      if (hasParameters) updateSnapshotsOnError(queryClient, chatId);
    },
  };
}
