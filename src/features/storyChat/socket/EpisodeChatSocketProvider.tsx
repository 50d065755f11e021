/*
 * Connects the open story room to the server and offers its actions and state to the components
 * below through three contexts. Incoming events are handled by the merged handlers of
 * useGenerations, useCollectionEvents and createRoomNews. Outgoing requests for an answer take one
 * path: an action goes to runNewestFirst, which hands it to reroll or goOn, and these call ask
 * with send as the way out. Both wait for the result of ask before they touch the stats or remove
 * versions, so a refused request leaves those as they were.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { useToast } from "@/components/common/popups/useToast";
import { ChatMessageListSortOrder } from "@/features/chat/enums";
import { createRoomNews } from "@/features/chatEngine/connection/createRoomNews";
import { useChatConnection } from "@/features/chatEngine/connection/useChatConnection";
import { useNewestTurn } from "@/features/chatEngine/messages/useNewestTurn";
import { useSelectedVersionStore } from "@/features/chatEngine/messages/useSelectedVersionStore";
import { sendAsChosen } from "@/features/chatEngine/room/sendAsChosen";
import { useFreshRoom } from "@/features/chatEngine/room/useFreshRoom";
import { useNewestFirst } from "@/features/chatEngine/room/useNewestFirst";
import { homeQueryKeys } from "@/features/content/homeQueryKeys";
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
import { updateSnapshotsOnReroll } from "@/features/storyChat/snapshots/updateSnapshots";
import { INITIAL_SNAPSHOTS_INFO, useSnapshots } from "@/features/storyChat/snapshots/useSnapshots";
import { getEndingStatus } from "@/features/storyRooms/api/getEndingStatus";
import { chatInfiniteQuery } from "@/features/storyRooms/chatInfiniteQuery";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";
import { invalidateEpisodeChatListQueries } from "@/features/storyRooms/invalidateEpisodeChatListQueries";
import type { ChatMessage } from "@/features/storyRooms/records";
import { clearEpisodeChatSpeedControlledStream, storyChatStream } from "./speedControlledStream";
import { useCollectionEvents } from "./useCollectionEvents";
import { useGenerations } from "./useGenerations";
import { useStreamTuning } from "./useStreamTuning";

/**
 * Used only in rooms with parameters. The stats events are in the same list as the text events, so
 * that they go through the same stream and keep their place behind the text.
 */
const PACED_EVENTS = [
  "generationError",
  "userMessageCreated",
  "characterMessageLoading",
  "characterMessageGenerating",
  "parameterLoading",
  "characterMessageGenerated",
];

/**
 * Defined outside the component, so the hook gets the same function on every render.
 */
const getParentTurnId = ({ parentTurnId }: ChatMessage) => parentTurnId;

type GenerateAction = "send" | "reroll" | "continue" | "autoPlay";

/** Holds the room's live connection, and turns requests and events into messages. */
export function EpisodeChatSocketProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const { answerPrice, chatId, characterInfo, hasParameters, isGone, sortOrder } = useEpisodeChatDataState();
  const { setSortOrder } = useEpisodeChatDataAction();
  const toast = useToast();
  // Asks for the newest-first list even if the reader has chosen the other order, because the
  // newest turn is needed here and not the top of the screen.
  const { lastMessage, hasVersions } = useNewestTurn({
    query: chatInfiniteQuery.getChatMessageListV2({ chatId, sortOrder: ChatMessageListSortOrder.DESC }),
    getTurnId: getParentTurnId,
  });
  const list = useEpisodeChatMessageListActions();
  const tuning = useStreamTuning();
  const { handlers, ask, logStop, status, isAskedFor, isEpilogueParameterLoading, onEntered, onLost } =
    useGenerations();
  const collectionEvents = useCollectionEvents();
  // What the room before has left in the app-wide stores is not this room's.
  useFreshRoom({
    roomId: chatId,
    isGone,
    list,
    onOpened: () => useSnapshots.getState().setSnapshotsInfo(INITIAL_SNAPSHOTS_INFO),
    onLeft() {
      clearEpisodeChatSpeedControlledStream();
      void invalidateEpisodeChatListQueries(queryClient);
      void queryClient.invalidateQueries({ queryKey: homeQueryKeys.getHomePage._def });
    },
  });

  // Marks the room's info as stale, so that a room that has changed or can't be found is asked for
  // again.
  const reloadRoom = () =>
    void queryClient.invalidateQueries({ queryKey: chatQueryKeys.getChatRoomInfoV2(chatId).queryKey });
  // A prohibited character passes no room id to the connection. Handlers are merged from left to
  // right, so a later group would replace an earlier handler of the same name.
  const { request, reconnect, hasGivenUp } = useChatConnection({
    namespace: "/v3/chats",
    roomField: "chatId",
    roomId: characterInfo.isProhibited ? undefined : chatId,
    handlers: { ...handlers, ...collectionEvents, ...createRoomNews({ list, reloadRoom }) },
    pace: hasParameters ? { stream: storyChatStream, events: PACED_EVENTS, tuning } : undefined,
    onEntered,
    onLost,
    onNotFound: reloadRoom,
  });

  // Made on each render, so that a request carries the price and room of the latest one.
  const send = sendAsChosen({ roomId: chatId, shownPrice: answerPrice.most, request });

  async function reroll(kind: GenerateRequest) {
    // Taken from the store at the time of the call, since a reroll can run later than the render
    // that created this function.
    const { selected, selectVersion } = useSelectedVersionStore.getState();
    const turnId = lastMessage?.parentTurnId ?? "";
    // Read before the choice for this turn is changed, so that the request still names the version
    // the reader had picked. It is undefined if none was picked.
    const chosenVersionId = selected[turnId];
    // The new version is what is paid for: it shows from its first word on.
    selectVersion(turnId);
    // The turn id travels with the request because the placeholder takes it as its parentTurnId,
    // and so joins the versions of the answer that is being rerolled.
    const isWritten = await ask(
      { event: "reroll", kind: { ...kind, chosenVersionId }, prevParentTurnId: lastMessage?.parentTurnId },
      send,
    );
    // Only now is it certain that a new version is coming. The bar then shows the stats of another
    // turn, as those of the replaced version no longer apply.
    if (isWritten && hasParameters) updateSnapshotsOnReroll(queryClient, chatId);
  }

  /** The story goes on from the version on screen. The others are gone for good, once the server has agreed. */
  async function goOn(event: GenerateAction, generateRequest: GenerateRequest) {
    // What is left in kind describes the generation for ask; the text, the ids and the callbacks
    // are taken out because they are used separately.
    const { message, messageId, restoreInput, handleSuccessCallback, ...kind } = generateRequest;
    // Undefined when the turn has a single version: then there is nothing to choose, and nothing
    // to remove afterwards.
    const chosen = hasVersions ? lastMessage : undefined;
    // Auto play names the last message in any case, the other actions only when the reader had
    // several versions. Sending after a single version gives no prevMessageId; after three
    // versions it is the id of the one on screen.
    const before = event === "autoPlay" ? lastMessage : chosen;
    const payload = { prevMessageId: before?._id, ...(event === "send" && { message }) };
    const isWritten = await ask({ event, kind, messageId, restoreInput, payload }, send);
    // Leaves before the versions are filtered, so a refused request costs the reader none of them.
    if (!isWritten) return;
    if (chosen) list.filterMessageByParentTurnId(chosen);
    // The remembered choice has done its work once the turn has been cut down to the chosen
    // version.
    if (chosen?.parentTurnId) useSelectedVersionStore.getState().selectVersion(chosen.parentTurnId);
    handleSuccessCallback?.();
  }

  // The rest of what the hook returns is spread into the action object below, so its names become
  // part of the context.
  const { runNewestFirst, ...scheduled } = useNewestFirst({
    sortOrder,
    setSortOrder,
    // Neither call is awaited here; both report their outcome through ask and the code after it.
    run(wanted: { action: GenerateAction; request: GenerateRequest }) {
      if (wanted.action === "reroll") void reroll(wanted.request);
      else void goOn(wanted.action, wanted.request);
    },
    // A message that still waits when the reader leaves goes back into the draft.
    onDropped: (wanted) => wanted.request.restoreInput?.(),
  });

  // The four ways to get an answer only hand over their request here. When it runs is up to
  // runNewestFirst, which knows the sort order and can change it.
  const action: EpisodeChatSocketAction = {
    handleSend: (wanted) => runNewestFirst({ action: "send", request: wanted }),
    handleReroll: (wanted) => runNewestFirst({ action: "reroll", request: wanted }),
    handleContinue: (wanted) => runNewestFirst({ action: "continue", request: wanted }),
    handleAutoPlay: (wanted) => runNewestFirst({ action: "autoPlay", request: wanted }),
    // The log comes first because it needs the running generation, which may be over by the time
    // the server replies.
    async handleStop() {
      logStop();
      await request("stop");
    },
    async handleRegenerateEpilogue(messageId) {
      const { change } = useEpilogueStore.getState();
      const { REQUESTED } = EpisodeChatEpilogueStreamingStatus;
      // Set before the request, so that the former title and text are gone while the new epilogue
      // is awaited. rewrittenMessageId says which message it belongs to.
      change({ status: REQUESTED, title: "", content: "", rewrittenMessageId: messageId });
      const { result, error } = await request("regenerateEpilogue", { messageId });
      // Success only means that the request was accepted, so the status is left alone here.
      if (result === "success") return;
      change({ status: EpisodeChatEpilogueStreamingStatus.ERROR });
      // The server's own message goes first; the fixed text stands in when it is missing or empty.
      toast({ title: error?.message || "에필로그를 쓰지 못했어요" });
    },
    ...scheduled,
    reconnect,
  };

  // lastMessage also decides whether the reader can write: once getEndingStatus reports its ending
  // as reached, hasDisabledChatInput is true.
  return (
    <EpisodeChatSocketActionContext value={action}>
      <EpisodeChatSocketStateContext
        value={{
          streamingStatus: status,
          isAskedFor,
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
