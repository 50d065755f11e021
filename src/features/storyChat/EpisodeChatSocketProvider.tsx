/*
 * Keeps one episode room connected and publishes what can be done with it, its streaming state and
 * its newest message through three contexts. A generate action goes through runNewestFirst to run,
 * which picks reroll or continueStory; both hand the request function to ask and change local data
 * only after acceptance. Events travel the other way, from the connection into the handlers of
 * useGenerations and useCollectionEvents. Stopping and rewriting an epilogue call request
 * directly, outside that path.
 */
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

/**
 * These names are given to the connection together with storyChatStream, and only in rooms with
 * parameters; other rooms pass no pace at all.
 */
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

/** Connects the room, sends its requests and handles its events. */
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
  // The snapshot store is global, so opening a room puts it back to its initial value; otherwise
  // it would still hold what an earlier room left there. Leaving marks the chat lists and the home
  // page stale, and nothing waits for those refetches.
  useResetRoomState({
    roomId: chatId,
    list,
    onOpened: () => useSnapshots.getState().setSnapshotsInfo(INITIAL_SNAPSHOTS_INFO),
    onLeft() {
      void invalidateEpisodeChatListQueries(queryClient);
      void queryClient.invalidateQueries({ queryKey: homeQueryKeys.getHomePage._def });
    },
  });

  // A prohibited story passes undefined as its room id. Collection events are spread last, so one
  // that shared a name with a generation handler would replace it.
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
    // Select the new version.
    useSelectedVersionStore.getState().selectVersion(prevParentTurnId ?? "");
    // A refused reroll leaves the snapshots as they were, since they are updated only after
    // acceptance and only when the room has parameters.
    const isAccepted = await ask({ event: "reroll", kind, prevParentTurnId }, request);
    if (isAccepted && hasParameters) updateSnapshotsOnReroll(queryClient, chatId);
  }

  /** Continues from the selected version; the server deletes the others. */
  async function continueStory(event: GenerateAction, generateRequest: GenerateRequest) {
    // The message is taken out so that it travels only in the payload of a send, and restoreInput
    // goes to ask separately; the remaining flags form kind.
    const { message, restoreInput, ...kind } = generateRequest;
    const selected = hasVersions ? lastMessage : undefined;
    // Auto play names the newest message as its predecessor even when there is just one version.
    // Send and continue name it only when versions exist; without them prevMessageId is undefined.
    const before = event === "autoPlay" ? lastMessage : selected;
    const payload = { prevMessageId: before?._id, ...(event === "send" && { message }) };
    const isAccepted = await ask({ event, kind, restoreInput, payload }, request);
    // The list is filtered after acceptance, so a refusal keeps the versions on screen. Without
    // versions selected is undefined and the list is left alone, also for auto play.
    if (isAccepted && selected) list.filterMessageByParentTurnId(selected);
  }

  const { runNewestFirst, ...scheduled } = useNewestFirst({
    sortOrder,
    setSortOrder,
    run(next: { action: GenerateAction; request: GenerateRequest }) {
      if (next.action === "reroll") void reroll(next.request);
      else void continueStory(next.action, next.request);
    },
  });

  const action: EpisodeChatSocketAction = {
    handleSend: (generateRequest) => runNewestFirst({ action: "send", request: generateRequest }),
    handleReroll: (generateRequest) => runNewestFirst({ action: "reroll", request: generateRequest }),
    handleContinue: (generateRequest) => runNewestFirst({ action: "continue", request: generateRequest }),
    handleAutoPlay: (generateRequest) => runNewestFirst({ action: "autoPlay", request: generateRequest }),
    // Logs before awaiting the request, so the log does not depend on the server's reply.
    async handleStop() {
      logStop();
      await request("stop");
    },
    async handleRegenerateEpilogue(messageId) {
      const { change } = useEpilogueStore.getState();
      const { REQUESTED } = EpisodeChatEpilogueStreamingStatus;
      // Title and content are emptied before the request goes out, so the old epilogue is gone
      // while the new one is awaited.
      change({ status: REQUESTED, title: "", content: "", rewrittenMessageId: messageId });
      const ack = await request("regenerateEpilogue", { messageId });
      // Success leaves the store untouched here. A missing ack counts as failure, like a negative
      // one; an absent or empty error message falls back to the fixed text.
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
