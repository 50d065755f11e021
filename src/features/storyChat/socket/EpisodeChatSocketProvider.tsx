import { useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useEffect, useLayoutEffect, useRef } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { getEndingStatus } from "@/features/chat/api/getEndingStatus";
import { chatInfiniteQuery } from "@/features/chat/chatInfiniteQuery";
import { chatQueryKeys } from "@/features/chat/chatQueryKeys";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { invalidateEpisodeChatListQueries } from "@/features/chat/invalidateEpisodeChatListQueries";
import { chatModelChoice } from "@/features/chat/models/chatModelChoice";
import type { SocketAck } from "@/features/chat/records";
import { reloadRecentStoryChats } from "@/features/chat/reloadRecentStoryChats";
import { useStreamingAnswerStore } from "@/features/chatEngine/answers/useStreamingAnswerStore";
import { createRoomNews } from "@/features/chatEngine/connection/createRoomNews";
import { useChatConnection } from "@/features/chatEngine/connection/useChatConnection";
import { useNewestTurn } from "@/features/chatEngine/messages/useNewestTurn";
import { useSelectedVersionStore } from "@/features/chatEngine/messages/useSelectedVersionStore";
import {
  useEpisodeChatDataAction,
  useEpisodeChatDataState,
} from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  type EpisodeChatSocketAction,
  EpisodeChatSocketActionContext,
  EpisodeChatSocketStateContext,
  EpisodeChatSocketTransientStateContext,
  type GenerateRequest,
} from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatEpilogueStreamingStatus } from "@/features/storyChat/enums";
import { useEpilogueStore } from "@/features/storyChat/epilogue/useEpilogueStore";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import type { ChatMessage } from "@/features/storyChat/records";
import { updateSnapshotsOnReroll } from "@/features/storyChat/snapshots/updateSnapshots";
import { INITIAL_SNAPSHOTS_INFO, useSnapshots } from "@/features/storyChat/snapshots/useSnapshots";
import { clearEpisodeChatSpeedControlledStream, storyChatStream } from "./speedControlledStream";
import { useCollectionEvents } from "./useCollectionEvents";
import { useGenerations } from "./useGenerations";
import { useStreamTuning } from "./useStreamTuning";

const PACED_EVENTS = [
  "generationError",
  "userMessageCreated",
  "characterMessageLoading",
  "characterMessageGenerating",
  "parameterLoading",
  "characterMessageGenerated",
];

/** The choice's own failure has been told already. */
const NOT_SENT: SocketAck = { result: "fail", error: { statusCode: 409, message: "" } };

const getParentTurnId = ({ parentTurnId }: ChatMessage) => parentTurnId;

type GenerateAction = "send" | "reroll" | "continue" | "autoPlay";

/**
 * What the room before has left in the app-wide stores is not this room's. It goes before the room is painted, and
 * before the effects of what lies inside fill the stores again.
 */
function useFreshRoom(chatId: string) {
  const queryClient = useQueryClient();
  const { deletePlaceholders, forgetOlderPages } = useEpisodeChatMessageListActions();
  useEffect(() => forgetOlderPages, [forgetOlderPages]);
  useLayoutEffect(() => {
    deletePlaceholders();
    useSnapshots.getState().setSnapshotsInfo(INITIAL_SNAPSHOTS_INFO);
    return () => {
      clearEpisodeChatSpeedControlledStream();
      useStreamingAnswerStore.getState().setAnswer(chatId, null);
      void invalidateEpisodeChatListQueries(queryClient);
      void reloadRecentStoryChats(queryClient, chatId);
    };
  }, [queryClient, deletePlaceholders, chatId]);
}

/** Holds the room's live connection, and turns requests and events into messages. */
export function EpisodeChatSocketProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const { answerPrice, chatId, characterInfo, hasParameters, sortOrder } = useEpisodeChatDataState();
  const { setSortOrder } = useEpisodeChatDataAction();
  const toast = useToast();
  const { lastMessage, hasVersions } = useNewestTurn({
    query: chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder: ChatMessageListSortOrder.DESC }),
    getTurnId: getParentTurnId,
  });
  const list = useEpisodeChatMessageListActions();
  const scheduled = useRef<{ action: GenerateAction; request: GenerateRequest } | null>(null);
  const tuning = useStreamTuning();
  const { handlers, ask, logStop, status, isEpilogueParameterLoading, onEntered, onLost } = useGenerations();
  const collectionEvents = useCollectionEvents();
  useFreshRoom(chatId);

  // A message that still waits when the reader leaves goes back into the draft.
  useEffect(() => () => scheduled.current?.request.restoreInput?.(), []);

  const roomNews = createRoomNews({
    list,
    reloadRoom: () =>
      queryClient.invalidateQueries({ queryKey: chatQueryKeys.getChatRoomInfoV2(chatId).queryKey }),
  });
  const { request, reconnect, hasGivenUp } = useChatConnection({
    namespace: "/v3/chats",
    roomField: "chatId",
    roomId: characterInfo.isProhibited ? undefined : chatId,
    handlers: { ...handlers, ...collectionEvents, ...roomNews },
    pace: hasParameters ? { stream: storyChatStream, events: PACED_EVENTS, tuning } : undefined,
    onEntered,
    onLost,
  });

  /** Answers are written, and paid, by the mode that the reader chose last, at the price that stood there. */
  const send = async (event: string, payload: object) =>
    (await chatModelChoice.whenSaved(chatId))
      ? request(event, { ...payload, shownPrice: String(answerPrice.most) })
      : NOT_SENT;

  async function reroll(kind: GenerateRequest) {
    const { selected, selectVersion } = useSelectedVersionStore.getState();
    const turnId = lastMessage?.parentTurnId ?? "";
    const chosenVersionId = selected[turnId];
    // The new version is what is paid for: it shows from its first word on.
    selectVersion(turnId);
    const isWritten = await ask(
      { event: "reroll", kind: { ...kind, chosenVersionId }, prevParentTurnId: lastMessage?.parentTurnId },
      send,
    );
    if (isWritten && hasParameters) updateSnapshotsOnReroll(queryClient, chatId);
  }

  /** The story goes on from the version on screen. The others are gone for good, once the server has agreed. */
  async function goOn(event: GenerateAction, generateRequest: GenerateRequest) {
    const { message, messageId, restoreInput, handleSuccessCallback, ...kind } = generateRequest;
    const chosen = hasVersions ? lastMessage : undefined;
    const before = event === "autoPlay" ? lastMessage : chosen;
    const payload = { prevMessageId: before?._id, ...(event === "send" && { message }) };
    const isWritten = await ask({ event, kind, messageId, restoreInput, payload }, send);
    if (!isWritten) return;
    if (chosen) list.filterMessageByParentTurnId(chosen);
    if (chosen?.parentTurnId) useSelectedVersionStore.getState().selectVersion(chosen.parentTurnId);
    handleSuccessCallback?.();
  }

  /** The newest answer must be in sight: a list that stands oldest-first is turned round before. */
  function generate(action: GenerateAction, generateRequest: GenerateRequest) {
    if (sortOrder === ChatMessageListSortOrder.ASC) {
      scheduled.current = { action, request: generateRequest };
      setSortOrder(ChatMessageListSortOrder.DESC);
    } else if (action === "reroll") void reroll(generateRequest);
    else void goOn(action, generateRequest);
  }

  const action: EpisodeChatSocketAction = {
    handleSend: (generateRequest) => generate("send", generateRequest),
    handleReroll: (generateRequest) => generate("reroll", generateRequest),
    handleContinue: (generateRequest) => generate("continue", generateRequest),
    handleAutoPlay: (generateRequest) => generate("autoPlay", generateRequest),
    async handleStop() {
      logStop();
      await request("stop");
    },
    async handleRegenerateEpilogue(messageId) {
      const { change } = useEpilogueStore.getState();
      const { REQUESTED } = EpisodeChatEpilogueStreamingStatus;
      change({ status: REQUESTED, title: "", content: "", rewrittenMessageId: messageId });
      const { result, error } = await request("regenerateEpilogue", { messageId });
      if (result === "success") return;
      change({ status: EpisodeChatEpilogueStreamingStatus.ERROR });
      toast({ title: error?.message || "에필로그를 쓰지 못했어요" });
    },
    checkScheduledSubmitMessage: () => scheduled.current !== null,
    consumeScheduledSubmitMessage() {
      const waiting = scheduled.current;
      scheduled.current = null;
      if (waiting) generate(waiting.action, waiting.request);
    },
    reconnect,
  };

  return (
    <EpisodeChatSocketActionContext value={action}>
      <EpisodeChatSocketStateContext
        value={{
          streamingStatus: status,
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
