/*
 * Keeps the state of the open room's epilogue and turns socket events into changes of that state
 * and of cached queries. The handlers write to one zustand store and set it to loading, streaming,
 * ready or error; the requested state is only read here. useCollectionEvents adds the cache work:
 * the finished message goes into the list, and queries that depend on endings are invalidated.
 */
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

/** Reached: without an epilogue yet. Generated: with one. */
export function getEndingStatus(endingInfo: EndingInfo | null | undefined) {
  // The two flags are never both true: a reached ending with an epilogue id counts as generated
  // only. For null or an ending that isn't reached, both are false.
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

const { REQUESTED, LOADING, STREAMING, READY, ERROR } = EpisodeChatEpilogueStreamingStatus;

type Epilogue = {
  status: EpisodeChatEpilogueStreamingStatus;
  /** The complete text so far. */
  title: string;
  content: string;
  /** The answer whose epilogue is regenerated. Undefined: the newest answer gets its first one. */
  rewrittenMessageId?: string;
  /** The answer with a new epilogue whose card hasn't been shown yet. */
  newMessageId?: string;
};

/**
 * The undefined ids are spelled out because zustand's set merges: a key left out here would
 * survive a reset.
 */
const INITIAL_EPILOGUE: Epilogue = {
  status: READY,
  title: "",
  content: "",
  rewrittenMessageId: undefined,
  newMessageId: undefined,
};

type EpilogueState = Epilogue & { change: (change: Partial<Epilogue>) => void; reset: () => void };

/** The epilogue that is generated in the open room. */
export const useEpilogueStore = create<EpilogueState>()((set) => ({
  ...INITIAL_EPILOGUE,
  change: (change) => set(change),
  reset: () => set(INITIAL_EPILOGUE),
}));

/**
 * Both functions stay the same for the store's lifetime, so handlers can call them without
 * subscribing, and reset can serve as the effect's cleanup.
 */
const { change, reset } = useEpilogueStore.getState();

/** Socket events of the epilogue. */
function useEpilogueEvents(chatId: string, onGenerated: (message: ChatMessage) => void) {
  const { updateMessageById } = useEpisodeChatMessageListActions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: resets when the room changes
  useEffect(() => reset, [chatId]);

  return {
    epilogueLoading() {
      const { status, rewrittenMessageId } = useEpilogueStore.getState();
      // The id of an earlier regeneration may still be in the store. It counts only while the
      // status is REQUESTED; otherwise a new ending's first epilogue would be taken for a rewrite
      // of that old answer.
      const isRegenerated = status === REQUESTED;
      change({
        status: LOADING,
        title: "",
        content: "",
        rewrittenMessageId: isRegenerated ? rewrittenMessageId : undefined,
      });
    },
    // Each event replaces the text instead of appending to it: "On" followed by "Once" leaves
    // "Once". A key absent from data keeps its former value.
    epilogueGenerating: ({ result, data }: SocketAck<{ title?: string; content?: string }>) =>
      change(result === "success" ? { status: STREAMING, ...data } : { status: ERROR }),
    epilogueGenerated({ result, data }: SocketAck<ChatMessage>) {
      // A success without a message ends as an error too, since there is nothing to put into the
      // list.
      if (result !== "success" || !data) return change({ status: ERROR });
      // The message is handed over before the status turns READY, so whoever reacts to
      // newMessageId doesn't run ahead of the list update.
      onGenerated(data);
      change({ status: READY, newMessageId: data._id });
    },
    /** The event contains the message: the story can continue without an epilogue. */
    epilogueGenerationError({ data }: SocketAck<ChatMessage>) {
      // The message is stored even though the epilogue failed; only the status tells of the
      // failure.
      if (data) updateMessageById(data);
      change({ status: ERROR });
    },
  };
}

/** Socket events of collected images, endings and epilogues. */
export function useCollectionEvents() {
  const queryClient = useQueryClient();
  const { chatId, characterInfo } = useEpisodeChatDataState();
  const { updateMessageById, filterMessageByParentTurnId } = useEpisodeChatMessageListActions();
  const storyId = characterInfo.characterId;

  const epilogueEvents = useEpilogueEvents(chatId, (message) => {
    updateMessageById(message);
    // The other messages with the same parentTurnId leave the list, so this version is the one the
    // story continues from.
    filterMessageByParentTurnId(message);
    void invalidateCollectedEndingsNewStatus({ queryClient, storyId });
    // A _def key is the prefix without arguments, so it matches the cached epilogues of all
    // parameters. The story and the room are invalidated by their own full keys.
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
