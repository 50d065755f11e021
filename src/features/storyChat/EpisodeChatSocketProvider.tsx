import { useQueryClient } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { useChatConnection } from "@/features/chat/connection";
import { useNewestFirst, useNewestTurn, useSelectedVersionStore } from "@/features/chat/messageList";
import { ChatMessageListSortOrder } from "@/features/chat/records";
import { useResetRoomState } from "@/features/chat/rooms";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { storyChatStream, useStreamTuning } from "./answerStream";
import { useEpisodeChatDataAction, useEpisodeChatDataState } from "./contexts/EpisodeChatDataContext";
import {
  type EpisodeChatSocketAction,
  EpisodeChatSocketActionContext,
  EpisodeChatSocketStateContext,
  EpisodeChatSocketTransientStateContext,
  type GenerateRequest,
} from "./contexts/EpisodeChatSocketContext";
import {
  EpisodeChatEpilogueStreamingStatus,
  getEndingStatus,
  useCollectionEvents,
  useEpilogueStore,
} from "./endings";
import { useGenerations } from "./generations";
import { useEpisodeChatMessageListActions } from "./messages";
import { chatInfiniteQuery, invalidateEpisodeChatListQueries } from "./queries";
import type { ChatMessage } from "./records";
import { INITIAL_SNAPSHOTS_INFO, updateSnapshotsOnReroll, useSnapshots } from "./snapshots";

const PACED_EVENTS = [
  "generationError",
  "userMessageCreated",
  "characterMessageLoading",
  "characterMessageGenerating",
  "parameterLoading",
  "characterMessageGenerated",
];

const getParentTurnId = ({ parentTurnId }: ChatMessage) => parentTurnId;

type GenerateAction = "send" | "reroll" | "continue" | "autoPlay";

/** Holds the room's live connection, and turns requests and events into messages. */
export function EpisodeChatSocketProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const { chatId, characterInfo, hasParameters, sortOrder } = useEpisodeChatDataState();
  const { setSortOrder } = useEpisodeChatDataAction();
  const toast = useToast();
  const { lastMessage, hasVersions } = useNewestTurn({
    query: chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder: ChatMessageListSortOrder.DESC }),
    getTurnId: getParentTurnId,
  });
  const list = useEpisodeChatMessageListActions();
  const tuning = useStreamTuning();
  const { handlers, ask, logStop, status, isEpilogueParameterLoading, ...generations } = useGenerations();
  const collectionEvents = useCollectionEvents();
  useResetRoomState({
    roomId: chatId,
    list,
    onOpened: () => useSnapshots.getState().setSnapshotsInfo(INITIAL_SNAPSHOTS_INFO),
    onLeft() {
      void invalidateEpisodeChatListQueries(queryClient);
      void queryClient.invalidateQueries({ queryKey: homeQueryKeys.getHomePage._def });
    },
  });

  const { request, reconnect, hasGivenUp } = useChatConnection({
    namespace: "/v3/chats",
    roomField: "chatId",
    roomId: characterInfo.isProhibited ? undefined : chatId,
    handlers: { ...handlers, ...collectionEvents },
    pace: hasParameters ? { stream: storyChatStream, events: PACED_EVENTS, tuning } : undefined,
    onEntered: generations.onEntered,
    onLost: generations.onLost,
    onRefused: generations.handleChatError,
  });

  async function reroll(kind: GenerateRequest) {
    const prevParentTurnId = lastMessage?.parentTurnId;
    // The new version shows from its first word on.
    useSelectedVersionStore.getState().selectVersion(prevParentTurnId ?? "");
    const isAccepted = await ask({ event: "reroll", kind, prevParentTurnId }, request);
    if (isAccepted && hasParameters) updateSnapshotsOnReroll(queryClient, chatId);
  }

  /** The story goes on from the version on screen; the server drops the others. */
  async function goOn(event: GenerateAction, generateRequest: GenerateRequest) {
    const { message, restoreInput, ...kind } = generateRequest;
    const chosen = hasVersions ? lastMessage : undefined;
    const before = event === "autoPlay" ? lastMessage : chosen;
    const payload = { prevMessageId: before?._id, ...(event === "send" && { message }) };
    const isAccepted = await ask({ event, kind, restoreInput, payload }, request);
    if (isAccepted && chosen) list.filterMessageByParentTurnId(chosen);
  }

  const { runNewestFirst, ...scheduled } = useNewestFirst({
    sortOrder,
    setSortOrder,
    run(wanted: { action: GenerateAction; request: GenerateRequest }) {
      if (wanted.action === "reroll") void reroll(wanted.request);
      else void goOn(wanted.action, wanted.request);
    },
  });

  const action: EpisodeChatSocketAction = {
    handleSend: (wanted) => runNewestFirst({ action: "send", request: wanted }),
    handleReroll: (wanted) => runNewestFirst({ action: "reroll", request: wanted }),
    handleContinue: (wanted) => runNewestFirst({ action: "continue", request: wanted }),
    handleAutoPlay: (wanted) => runNewestFirst({ action: "autoPlay", request: wanted }),
    async handleStop() {
      logStop();
      await request("stop");
    },
    async handleRegenerateEpilogue(messageId) {
      const { change } = useEpilogueStore.getState();
      const { REQUESTED } = EpisodeChatEpilogueStreamingStatus;
      change({ status: REQUESTED, title: "", content: "", rewrittenMessageId: messageId });
      const ack = await request("regenerateEpilogue", { messageId });
      if (ack?.result === "success") return;
      change({ status: EpisodeChatEpilogueStreamingStatus.ERROR });
      toast({ title: ack?.error?.message || "에필로그를 쓰지 못했어요" });
    },
    ...scheduled,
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
