/*
 * Decides what stands below a message that reached an ending: the finished card with its text, or
 * the epilogue still being written. The message comes from the message context, while the progress
 * of the epilogue request comes from a store shared by all messages, so each instance first works
 * out whether that progress concerns its own message. It also fetches the message again when the
 * epilogue ended without reaching it.
 */
import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { Epilogue } from "@/features/collectedEndings/records";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatSocketAction } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatEpilogueStreamingStatus, useEpilogueStore } from "@/features/storyChat/endings";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages";
import type { EndingInfo } from "@/features/storyChat/records";
import { CompletedEnding } from "./CompletedEnding";
import { StreamingEpilogue } from "./StreamingEpilogue";

const { REQUESTED, LOADING, STREAMING, ERROR } = EpisodeChatEpilogueStreamingStatus;
/**
 * ERROR is left out: a failed request no longer counts as writing.
 */
const WRITING_STATUSES: EpisodeChatEpilogueStreamingStatus[] = [REQUESTED, LOADING, STREAMING];

const styles = StyleSheet.create({ line: { flex: 1, alignSelf: "center" } });

/**
 * Narrows the type, so the completed view can read the id and the primary card without further
 * checks.
 */
const hasCard = (epilogue: EndingInfo["epilogue"]): epilogue is Epilogue =>
  Boolean(epilogue?._id && epilogue.primaryEndingCard);

/** Shown below an answer that has reached an ending. */
export function ChatEnding() {
  const { message, isMostRecentMessage } = useEpisodeChatMessageState();
  const { refetchMessageById } = useEpisodeChatMessageListActions();
  const { handleRegenerateEpilogue } = useEpisodeChatSocketAction();
  // A rewrite belongs to the message it names, even an older one; with no such id, the writing
  // belongs to the latest message.
  const isWriting = useEpilogueStore(
    ({ status, rewrittenMessageId }) =>
      WRITING_STATUSES.includes(status) &&
      (rewrittenMessageId ? rewrittenMessageId === message._id : isMostRecentMessage),
  );
  /** The epilogue request has ended. */
  const isOver = useEpilogueStore(
    ({ status, newMessageId }) => status === ERROR || newMessageId === message._id,
  );
  const { isReached, epilogue } = message.endingInfo ?? {};
  // A failed fetch is ignored and the message stays as it is.
  const refetch = () => void refetchMessageById(message._id).catch(() => {});

  // The epilogue may be finished before the answer is shown completely.
  const hasMissedEpilogue = isReached && isMostRecentMessage && isOver && !epilogue?._id;
  const refetchEpilogue = useEffectEvent(refetch);
  // Fires when the condition turns true, not on each render, so a fetch that brings no epilogue
  // doesn't loop.
  useEffect(() => {
    if (hasMissedEpilogue) refetchEpilogue();
  }, [hasMissedEpilogue]);
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!isReached) return null;

  const regenerate = () => handleRegenerateEpilogue(message._id);
  // The failed epilogue may still have a card, which would otherwise keep the completed view up
  // and hide the new text being streamed.
  const isRegenerating = isWriting && epilogue?.isEpilogueGenerationError;
  return (
    <VStack gap={24} pt={24} pb={16}>
      <HStack alignItems="center" gap={12} ph={16}>
        <Divider style={styles.line} />
        <Typo size="xs" weight="medium" fontColor="lineGray2">
          ENDING
        </Typo>
        <Divider style={styles.line} />
      </HStack>
      {hasCard(epilogue) && !isRegenerating ? (
        <CompletedEnding
          message={message}
          epilogue={epilogue}
          onRefetchMessage={refetch}
          onRegenerate={regenerate}
        />
      ) : (
        <StreamingEpilogue onStall={refetch} onRegenerate={regenerate} />
      )}
    </VStack>
  );
}
