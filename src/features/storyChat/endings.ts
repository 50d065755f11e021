import { useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { create } from "zustand";
import type { SocketAck } from "@/features/chat/records";
import {
  collectedEndingsInfiniteQueries,
  collectedEndingsQueryKeys,
  invalidateCollectedEndingsNewStatus,
} from "@/features/collectedEndings/queries";
import { invalidateStoryCollectedImagesNewStatus } from "@/features/collectedImages/queries";
import { homeQueryKeys } from "@/features/content/homeQueries";
import { useEpisodeChatDataState } from "./contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageListActions } from "./messages";
import { chatQueryKeys } from "./queries";
import type { ChatMessage, EndingInfo } from "./records";

/** Reached: its epilogue is still to be written. Generated: there it is. */
export function getEndingStatus(endingInfo: EndingInfo | null | undefined) {
  const isReached = endingInfo?.isReached ?? false;
  const hasEpilogue = Boolean(endingInfo?.epilogue?._id);
  return { isEndingReached: isReached && !hasEpilogue, isEndingGenerated: isReached && hasEpilogue };
}

export const EpisodeChatEpilogueStreamingStatus = {
  READY: "ready",
  REQUESTED: "requested",
  LOADING: "loading",
  STREAMING: "streaming",
  ERROR: "error",
} as const;
export type EpisodeChatEpilogueStreamingStatus =
  (typeof EpisodeChatEpilogueStreamingStatus)[keyof typeof EpisodeChatEpilogueStreamingStatus];

const { READY: EPILOGUE_STORE_READY } = EpisodeChatEpilogueStreamingStatus;

type Epilogue = {
  status: EpisodeChatEpilogueStreamingStatus;
  /** The whole text so far. */
  title: string;
  content: string;
  /** The answer whose epilogue was asked for again, perhaps long ago; else the latest one's is written. */
  rewrittenMessageId?: string;
  /** The answer whose epilogue was written while its reader was there; its card hasn't been shown yet. */
  newMessageId?: string;
};

const NONE: Epilogue = {
  status: EPILOGUE_STORE_READY,
  title: "",
  content: "",
  rewrittenMessageId: undefined,
  newMessageId: undefined,
};

type EpilogueState = Epilogue & { change: (change: Partial<Epilogue>) => void; forget: () => void };

/** The epilogue that is being written in the open room. */
export const useEpilogueStore = create<EpilogueState>()((set) => ({
  ...NONE,
  change: (change) => set(change),
  forget: () => set(NONE),
}));

const {
  REQUESTED,
  LOADING,
  STREAMING,
  READY: EPILOGUE_EVENTS_READY,
  ERROR,
} = EpisodeChatEpilogueStreamingStatus;
const { change, forget } = useEpilogueStore.getState();

/** What the room tells while it writes the epilogue of its ending. */
function useEpilogueEvents(chatId: string, onWritten: (message: ChatMessage) => void) {
  const { updateMessageById } = useEpisodeChatMessageListActions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each room has an epilogue of its own
  useEffect(() => forget, [chatId]);

  return {
    epilogueLoading() {
      const { status, rewrittenMessageId } = useEpilogueStore.getState();
      const isAnswerRequested = status === REQUESTED;
      change({
        status: LOADING,
        title: "",
        content: "",
        rewrittenMessageId: isAnswerRequested ? rewrittenMessageId : undefined,
      });
    },
    epilogueGenerating: ({ result, data }: SocketAck<{ title?: string; content?: string }>) =>
      change(result === "success" ? { status: STREAMING, ...data } : { status: ERROR }),
    epilogueGenerated({ result, data }: SocketAck<ChatMessage>) {
      if (result !== "success" || !data) return change({ status: ERROR });
      onWritten(data);
      change({ status: EPILOGUE_EVENTS_READY, newMessageId: data._id });
    },
    /** Its record comes with it: the story goes on without a text, too. */
    epilogueGenerationError({ data }: SocketAck<ChatMessage>) {
      if (data) updateMessageById(data);
      change({ status: ERROR });
    },
  };
}

/** What the room tells about the reader's collections: a new picture, or an ending with its epilogue. */
export function useCollectionEvents() {
  const queryClient = useQueryClient();
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const { updateMessageById, filterMessageByParentTurnId } = useEpisodeChatMessageListActions();
  const storyId = characterInfo.characterId;

  const epilogueEvents = useEpilogueEvents(chatId, (message) => {
    updateMessageById(message);
    filterMessageByParentTurnId(message);
    void invalidateCollectedEndingsNewStatus({ queryClient, storyId });
    for (const queryKey of [
      collectedEndingsQueryKeys.getCollectedEpilogue._def,
      collectedEndingsInfiniteQueries.getCollectedEpilogues._def,
      homeQueryKeys.getStory(storyId).queryKey,
      chatQueryKeys.getChatRoomInfoV2(chatId).queryKey,
    ])
      void queryClient.invalidateQueries({ queryKey });
  });

  return {
    imageCollected: () => void invalidateStoryCollectedImagesNewStatus(queryClient, storyId),

    ...epilogueEvents,
  };
}
