import { useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import type { SocketAck } from "@/features/chat/records";
import { useLogGenerateEpisodeChatEvent } from "@/features/storyChat/analytics/useLogGenerateEpisodeChatEvent";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type {
  GenerateRequest,
  GenerationRecord,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatStreamingStatus } from "@/features/storyChat/enums";
import { invalidateLatestHint } from "@/features/storyChat/hints/invalidateLatestHint";
import { logStatChanges } from "@/features/storyChat/messages/logStatChanges";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import { useStreamingAnswerStore } from "@/features/storyChat/messages/useStreamingAnswerStore";
import type { ChatMessage } from "@/features/storyChat/records";
import {
  updateSnapshotsOnError,
  updateSnapshotsOnMessageGenerated,
} from "@/features/storyChat/snapshots/updateSnapshots";
import { useSnapshots } from "@/features/storyChat/snapshots/useSnapshots";
import { refreshBalances } from "@/features/wallet/refreshBalances";
import { useUpdateWelcomeMissionStatus } from "@/features/welcomeMission/useUpdateWelcomeMissionStatus";
import { uuid } from "@/lib/uuid";
import { createPlaceholder } from "./createPlaceholder";
import { useFailedGeneration } from "./useFailedGeneration";
import { usePendingText } from "./usePendingText";

type Generation = GenerationRecord & {
  restoreInput?: () => void;
  /** The person's message, once the server has stored it. */
  userMessageId?: string;
  /** It began before the room was entered. */
  isOlder?: boolean;
};

const NOT_ASKED_FOR: GenerateRequest = {
  isAutoPlay: false,
  isContinue: false,
  isRecommended: false,
  isReroll: false,
  hasPressedSituationalPrompt: false,
};

const { setAnswer } = useStreamingAnswerStore.getState();

/** The life of an answer, from the request until it is stored or has failed. */
export function useGenerations() {
  const queryClient = useQueryClient();
  const { chatId, currentChatModel, characterInfo, hasEnding, hasParameters } = useEpisodeChatDataState();
  const messageList = useEpisodeChatMessageListActions();
  const log = useLogGenerateEpisodeChatEvent();
  const pendingText = usePendingText(chatId);
  const { explainFailure, reloadNewestPage } = useFailedGeneration();
  const { updateMissionStatus } = useUpdateWelcomeMissionStatus();
  const [streamingStatus, setStreamingStatus] = useState<EpisodeChatStreamingStatus>(
    EpisodeChatStreamingStatus.DISCONNECTED,
  );
  const [isEpilogueParameterLoading, setIsEpilogueParameterLoading] = useState(false);
  const current = useRef<Generation | undefined>(undefined);

  /** A line that is down stays so until the room is entered again. */
  const advance = (next: EpisodeChatStreamingStatus) =>
    setStreamingStatus((old) => (old === EpisodeChatStreamingStatus.DISCONNECTED ? old : next));

  /** False when an answer is being written already: a second press would be paid, too. */
  function begin(request: GenerateRequest, prevParentTurnId?: string): boolean {
    if (current.current) return false;
    const { message, handleSuccessCallback, restoreInput, ...kind } = request;
    const generation = {
      ...kind,
      restoreInput,
      prevParentTurnId,
      generateGroupId: uuid(),
      startAt: Date.now(),
    };
    current.current = generation;
    advance(EpisodeChatStreamingStatus.LOADING);
    pendingText.keep(message, messageList.getFirstUserMessage()?._id);
    log.logGenerateStart({ chatEventProperties: generation });
    return true;
  }

  /** An answer may go on that was asked for before the line was cut, or on another device. */
  const getCurrent = () => {
    current.current ??= { ...NOT_ASKED_FOR, isOlder: true, generateGroupId: uuid(), startAt: Date.now() };
    return current.current;
  };

  function showText(text: string) {
    const generation = getCurrent();
    const { generateGroupId } = generation;
    setAnswer({ chatId, streamingId: generateGroupId, text });
    if (!messageList.hasMessage(generateGroupId))
      messageList.storeMessage(createPlaceholder(chatId, currentChatModel, generation));
  }

  function end() {
    current.current = undefined;
    setAnswer(null);
    setIsEpilogueParameterLoading(false);
    advance(EpisodeChatStreamingStatus.READY);
  }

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

  function fail({ result, error }: SocketAck) {
    if (result !== "fail" || !error) return;
    const generation = current.current;
    // The server has the message and only its receipt got lost: the answer will come.
    if (error.statusCode === 0 && generation?.userMessageId) return;
    if (generation) {
      log.logGenerateFail({ chatEventProperties: generation, error });
      messageList.deleteMessageById(generation.generateGroupId);
      if (generation.userMessageId) messageList.deleteMessageById(generation.userMessageId);
    }
    if (generation?.restoreInput) generation.restoreInput();
    else pendingText.restore();
    // Without a receipt the message may have arrived all the same; that shows later.
    if (error.statusCode !== 0) pendingText.drop();
    end();
    if (hasParameters) updateSnapshotsOnError(queryClient, chatId);
    explainFailure(error);
    // Which message has gone with it only the server knows.
    if (!generation || generation.isOlder) void reloadNewestPage();
  }

  const handlers = {
    userMessageCreated({ data }: SocketAck<ChatMessage>) {
      if (!data?._id) return;
      getCurrent().userMessageId = data._id;
      pendingText.takeBack();
      messageList.storeMessage(data);
    },

    characterMessageLoading({ result }: SocketAck) {
      if (result !== "success") return;
      advance(EpisodeChatStreamingStatus.LOADING);
      log.logGenerateOpen({ chatEventProperties: getCurrent() });
      showText("");
    },

    characterMessageGenerating({ result, data }: SocketAck<{ chunk: string }>) {
      if (result !== "success" || data?.chunk === undefined) return;
      advance(EpisodeChatStreamingStatus.STREAMING);
      showText(data.chunk);
    },

    parameterLoading: () => setIsEpilogueParameterLoading(true),

    characterMessageGenerated({ result, data }: SocketAck<ChatMessage>) {
      if (result !== "success" || !data) return;
      const generation = getCurrent();
      const answer = { ...data, streamingId: generation.generateGroupId };
      updateMissionStatus().catch(() => {});
      log.logGenerateDone({ chatEventProperties: generation, message: answer });
      messageList.storeMessage(answer, generation.generateGroupId);
      end();
      pendingText.drop();
      void refreshBalances(queryClient);
      if (hasEnding) void invalidateLatestHint({ queryClient, chatId });
      if (hasParameters) showStats(answer, generation.isReroll);
    },

    generationError: fail,
  };

  return {
    streamingStatus,
    isEpilogueParameterLoading,
    handlers,
    begin,
    fail,
    logStop: () => current.current && log.logGenerateStop({ chatEventProperties: current.current }),

    async onEntered(isAgain: boolean) {
      const cut = current.current;
      end();
      setStreamingStatus(EpisodeChatStreamingStatus.READY);
      pendingText.settle().catch(() => {});
      if (isAgain) await reloadNewestPage();
      if (cut) messageList.deleteMessageById(cut.generateGroupId);
    },

    onLost() {
      setStreamingStatus(EpisodeChatStreamingStatus.DISCONNECTED);
      if (hasParameters) updateSnapshotsOnError(queryClient, chatId);
    },
  };
}
