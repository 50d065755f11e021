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
import { EpilogueInWriting } from "./EpilogueInWriting";
import { WrittenEnding } from "./WrittenEnding";

const { REQUESTED, LOADING, STREAMING, ERROR } = EpisodeChatEpilogueStreamingStatus;
const WRITING: EpisodeChatEpilogueStreamingStatus[] = [REQUESTED, LOADING, STREAMING];

const styles = StyleSheet.create({ line: { flex: 1, alignSelf: "center" } });

const hasCard = (epilogue: EndingInfo["epilogue"]): epilogue is Epilogue =>
  Boolean(epilogue?._id && epilogue.primaryEndingCard);

/** Under an answer that has reached an ending: its epilogue, its card, and how it goes on. */
export function ChatEnding() {
  const { message, isMostRecentMessage } = useEpisodeChatMessageState();
  const { refetchMessageById } = useEpisodeChatMessageListActions();
  const { handleRegenerateEpilogue } = useEpisodeChatSocketAction();
  const isWriting = useEpilogueStore(
    ({ status, rewrittenMessageId }) =>
      WRITING.includes(status) &&
      (rewrittenMessageId ? rewrittenMessageId === message._id : isMostRecentMessage),
  );
  /** The room has told its end. */
  const isOver = useEpilogueStore(
    ({ status, newMessageId }) => status === ERROR || newMessageId === message._id,
  );
  const { isReached, epilogue } = message.endingInfo ?? {};
  const refetch = () => void refetchMessageById(message._id).catch(() => {});

  // The answer is shown at a reader's pace: word of its epilogue may have come before it.
  const isMissed = isReached && isMostRecentMessage && isOver && !epilogue?._id;
  const catchUp = useEffectEvent(refetch);
  useEffect(() => {
    if (isMissed) catchUp();
  }, [isMissed]);
  if (!isReached) return null;

  const regenerate = () => handleRegenerateEpilogue(message._id);
  const isRewritten = isWriting && epilogue?.isEpilogueGenerationError;
  return (
    <VStack gap={24} pt={24} pb={16}>
      <HStack alignItems="center" gap={12} ph={16}>
        <Divider style={styles.line} />
        <Typo size="xs" weight="medium" fontColor="lineGray2">
          ENDING
        </Typo>
        <Divider style={styles.line} />
      </HStack>
      {hasCard(epilogue) && !isRewritten ? (
        <WrittenEnding
          message={message}
          epilogue={epilogue}
          onRefetchMessage={refetch}
          onRegenerate={regenerate}
        />
      ) : (
        <EpilogueInWriting onWait={refetch} onRegenerate={regenerate} />
      )}
    </VStack>
  );
}
