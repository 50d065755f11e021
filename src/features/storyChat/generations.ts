/*
 * Connects the answer engine of useAnswers to a story chat room. The data context supplies the
 * room, its model and its flags; the engine gets the list actions, the message query and a
 * callback for each stage of a generation. When an answer is done, has failed or is lost, the
 * epilogue's parameter loading ends and, in rooms with parameters, the displayed stats are
 * adjusted. The hook returns the engine's own result with some entries added or replaced.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { type Answer, useAnswers } from "@/features/chat/answers";
import { episodeChatDraftKey } from "@/features/chat/drafts";
import { ChatMessageListSortOrder, type ChatModel } from "@/features/chat/records";
import { useChatErrorHandler } from "@/features/chat/useChatErrorHandler";
import { refreshBalances } from "@/features/wallet/balance";
import { useUpdateWelcomeMissionStatus } from "@/features/welcomeMission/welcomeMission";
import { useLogGenerateEpisodeChatEvent } from "./analytics/generationEvents";
import { useLogEpisodeChatEvent } from "./analytics/roomEvents";
import { useEpisodeChatDataState } from "./contexts/EpisodeChatDataContext";
import type { GenerationKind } from "./contexts/EpisodeChatSocketContext";
import { invalidateLatestHint } from "./hints";
import { useEpisodeChatMessageListActions } from "./messages";
import { chatInfiniteQuery } from "./queries";
import { type ChatMessage, EpisodeChatMessageRole } from "./records";
import { usePatchChatReplacementModel } from "./roomMutations";
import {
  logStatChanges,
  updateSnapshotsOnError,
  updateSnapshotsOnMessageGenerated,
  useSnapshots,
} from "./snapshots";

/** The list's placeholder for a streaming answer. */
const createPlaceholder = (
  chatId: string,
  { _id, pebbitModel }: ChatModel,
  { generateGroupId, prevParentTurnId }: Answer,
): ChatMessage => ({
  _id: generateGroupId,
  streamingId: generateGroupId,
  chatId,
  chatModelId: _id,
  pebbitModel,
  content: "",
  hasStreamed: true,
  isContinuallyGeneratable: false,
  isContinued: false,
  model: "",
  parentTurnId: prevParentTurnId,
  role: EpisodeChatMessageRole.ASSISTANT,
  situationImages: [],
  userId: "",
});

/**
 * Passed to useAnswers as the kind for an answer whose origin it doesn't know. With isReroll
 * false, its stat changes are logged as "normal".
 */
const UNKNOWN_KIND: GenerationKind = {
  isAutoPlay: false,
  isContinue: false,
  isRecommended: false,
  isReroll: false,
  hasPressedSituationalPrompt: false,
};

/** Runs the room's answers and updates what they change: stats, hints, missions and the balance. */
export function useGenerations() {
  const queryClient = useQueryClient();
  const { chatId, currentChatModel, characterInfo, deprecateAnnouncementId, hasEnding, hasParameters } =
    useEpisodeChatDataState();
  const log = useLogGenerateEpisodeChatEvent();
  const { logClickModelUnavailableModalBtn } = useLogEpisodeChatEvent();
  const { mutateAsync: replaceModel } = usePatchChatReplacementModel(chatId);
  const handleChatError = useChatErrorHandler({
    announcementId: deprecateAnnouncementId,
    logPressModelDialog: logClickModelUnavailableModalBtn,
    replaceModel,
  });
  const { updateMissionStatus } = useUpdateWelcomeMissionStatus();
  // Turned on by the parameterLoading handler and off when an answer is done, has failed or is
  // lost. A new way for a generation to end has to turn it off as well, or the loading state
  // stays.
  const [isEpilogueParameterLoading, setIsEpilogueParameterLoading] = useState(false);

  function showStats(answer: ChatMessage, isReroll: boolean) {
    // Read before the update, which replaces the snapshots in the store; logStatChanges needs the
    // former ones to compare with.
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

  // messages names the newest-first list, whatever sort order the reader has chosen in the data
  // state.
  const answers = useAnswers<GenerationKind, ChatMessage>({
    roomId: chatId,
    draftKey: episodeChatDraftKey(chatId),
    list: useEpisodeChatMessageListActions(),
    messages: chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder: ChatMessageListSortOrder.DESC }),
    unknownKind: UNKNOWN_KIND,
    // The generateGroupId serves as both _id and streamingId. With a prevParentTurnId the
    // placeholder shares the turn of an earlier answer, as versions do; without one it belongs to
    // no turn.
    createPlaceholder: (answer) => createPlaceholder(chatId, currentChatModel, answer),
    onBegun: (generation) => log.logGenerateStart({ chatEventProperties: generation }),
    onOpened: (generation) => log.logGenerateOpen({ chatEventProperties: generation }),
    onDone(message, generation) {
      setIsEpilogueParameterLoading(false);
      // The empty catch keeps a failed mission update from becoming an unhandled rejection; the
      // steps below don't wait for it.
      updateMissionStatus().catch(() => {});
      log.logGenerateDone({ chatEventProperties: generation, message });
      void refreshBalances(queryClient);
      if (hasEnding) void invalidateLatestHint({ queryClient, chatId });
      // Stats are touched only when the story has parameters; the reroll flag just decides how the
      // change is logged.
      if (hasParameters) showStats(message, generation.isReroll);
    },
    onFailed(error, generation) {
      setIsEpilogueParameterLoading(false);
      // A failure may come without a generation. Then no event is logged, but stats, balance and
      // the error handler still get their turn.
      if (generation) log.logGenerateFail({ chatEventProperties: generation, error });
      if (hasParameters) updateSnapshotsOnError(queryClient, chatId);
      void refreshBalances(queryClient);
      handleChatError(error);
    },
  });

  // The spread has to come first, since handlers and onLost replace the engine's entries of the
  // same name. That is why its handlers are spread in again: without them only parameterLoading
  // would be left.
  return {
    ...answers,
    handleChatError,
    handlers: { ...answers.handlers, parameterLoading: () => setIsEpilogueParameterLoading(true) },
    isEpilogueParameterLoading,
    logStop() {
      // The generation is looked up at the moment of the call, so logStop has to run while the
      // answer is still running; afterwards it logs nothing.
      const generation = answers.getRunning();
      if (generation) log.logGenerateStop({ chatEventProperties: generation });
    },
    onLost() {
      // The engine's own onLost must be called here, because this method hides it. The rest
      // follows onFailed, but without a fail event, a balance refresh or an error message.
      answers.onLost();
      setIsEpilogueParameterLoading(false);
      if (hasParameters) updateSnapshotsOnError(queryClient, chatId);
    },
  };
}
