import { useEffect } from "react";
import type { SocketAck } from "@/features/chat/records";
import { EpisodeChatEpilogueStreamingStatus } from "@/features/storyChat/epilogueStatus";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import type { ChatMessage } from "@/features/storyRooms/records";
import { useEpilogueStore } from "./useEpilogueStore";

const { REQUESTED, LOADING, STREAMING, READY, ERROR } = EpisodeChatEpilogueStreamingStatus;
const { change, forget } = useEpilogueStore.getState();

/** What the room tells while it writes the epilogue of its ending. */
export function useEpilogueEvents(chatId: string, onWritten: (message: ChatMessage) => void) {
  const { updateMessageById } = useEpisodeChatMessageListActions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each room has an epilogue of its own
  useEffect(() => forget, [chatId]);

  return {
    epilogueLoading() {
      const { status, rewrittenMessageId } = useEpilogueStore.getState();
      const isAskedFor = status === REQUESTED;
      change({
        status: LOADING,
        title: "",
        content: "",
        rewrittenMessageId: isAskedFor ? rewrittenMessageId : undefined,
      });
    },
    epilogueGenerating: ({ result, data }: SocketAck<{ title?: string; content?: string }>) =>
      change(result === "success" ? { status: STREAMING, ...data } : { status: ERROR }),
    epilogueGenerated({ result, data }: SocketAck<ChatMessage>) {
      if (result !== "success" || !data) return change({ status: ERROR });
      onWritten(data);
      change({ status: READY, newMessageId: data._id });
    },
    /** Its record comes with it: the story goes on without a text, too. */
    epilogueGenerationError({ data }: SocketAck<ChatMessage>) {
      if (data) updateMessageById(data);
      change({ status: ERROR });
    },
  };
}
