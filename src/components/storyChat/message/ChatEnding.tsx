/*
 * Draws the ending section below a message once its endingInfo says an ending was reached, and
 * nothing before that. It then chooses between the finished epilogue and the view for one still in
 * writing, using the message's own epilogue and the status in the epilogue store. Both views get
 * the same callbacks for fetching the message again and regenerating the epilogue.
 */
import { Divider } from "@/components/common/design/Divider";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { layout } from "@/components/common/layouts/layout";
import { EpilogueInWriting } from "@/components/storyChat/ending/EpilogueInWriting";
import { WrittenEnding } from "@/components/storyChat/ending/WrittenEnding";
import type { Epilogue } from "@/features/collectedEndings/records";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatSocketAction } from "@/features/storyChat/contexts/EpisodeChatSocketContext";
import { EpisodeChatEpilogueStreamingStatus } from "@/features/storyChat/enums";
import { useEpilogueStore } from "@/features/storyChat/epilogue/useEpilogueStore";
import { useEpisodeChatMessageListActions } from "@/features/storyChat/messages/useEpisodeChatMessageListActions";
import type { EndingInfo } from "@/features/storyChat/records";

const { REQUESTED, LOADING, STREAMING } = EpisodeChatEpilogueStreamingStatus;
/**
 * Typed as the whole enum so that includes accepts any status, not just these three.
 */
const WRITING: EpisodeChatEpilogueStreamingStatus[] = [REQUESTED, LOADING, STREAMING];

/**
 * A type guard: besides the id it requires a primaryEndingCard, so an epilogue that has an id but
 * no card yet still counts as unwritten.
 */
const hasCard = (epilogue: EndingInfo["epilogue"]): epilogue is Epilogue =>
  Boolean(epilogue?._id && epilogue.primaryEndingCard);

/** Under an answer that has reached an ending: its epilogue, its card, and how it goes on. */
export function ChatEnding() {
  const { message, isMostRecentMessage } = useEpisodeChatMessageState();
  const { refetchMessageById } = useEpisodeChatMessageListActions();
  const { handleRegenerateEpilogue } = useEpisodeChatSocketAction();
  // The status in the store carries no message id here, so it is applied to the most recent
  // message only. Without that check, older endings in the list would also count as being written.
  const isWriting = useEpilogueStore(({ status }) => WRITING.includes(status)) && isMostRecentMessage;
  const { isReached, epilogue } = message.endingInfo ?? {};
  // Must stay below the hooks above, since React needs the same hooks in each render, whether or
  // not an ending is reached.
  if (!isReached) return null;

  // A failed refetch is swallowed, so the section simply keeps showing what it has.
  const refetch = () => void refetchMessageById(message._id).catch(() => {});
  const regenerate = () => handleRegenerateEpilogue(message._id);
  // A card from a failed generation stays visible until a new attempt starts. With an error and
  // status LOADING on the newest message this is true, and the writing view replaces the old card;
  // without the error flag a finished card stays even while the status is LOADING.
  const isRewritten = isWriting && epilogue?.isEpilogueGenerationError;
  return (
    <VStack gap={24} pt={24} pb={16}>
      <HStack alignItems="center" gap={12} ph={16}>
        <Divider style={layout.flex} />
        <Typo size="xs" weight="medium" fontColor="lineGray2">
          ENDING
        </Typo>
        <Divider style={layout.flex} />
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
