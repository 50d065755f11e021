import { memo } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useStreamingText } from "@/features/chat/streamingAnswers";
import type { PartyMessage } from "@/features/partyChat/records";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import { ChatBubble } from "./ChatBubble";
import { MarkdownForLegacyChat } from "./MarkdownForLegacyChat";
import { usePartyRows } from "./PartyRowsContext";
import { ProfileHeader } from "./ProfileHeader";
import { RetryButton } from "./RetryButton";

/** Emphasis is grey in the app's texts. */
const getStoredText = ({ content, error }: PartyMessage) => (error ? `*${error.message}*` : content);

/** The story's answer: stored, failed, or being written. Only its text is drawn anew while it grows. */
function AnswerBubble({ message }: { message: PartyMessage }) {
  const streamingText = useStreamingText(message.streamingId);
  const isImageVisible = useEpisodeChatImageSettingStore((state) => state.isImageVisible);
  // Until its first words come, the placeholder says that they will.
  const contents = streamingText || getStoredText(message);
  return (
    <ChatBubble
      chatModelId={message.chatModelId}
      pebbitModel={message.pebbitModel}
      isMyMessage={false}
      isPlayingMessage
      hasCodeBlock={contents.includes("```")}
    >
      <MarkdownForLegacyChat
        contents={contents}
        isStreaming={Boolean(streamingText)}
        hideImage={!isImageVisible}
        containerPadding={72}
      />
      {message.error && <RetryButton messageId={message._id} />}
    </ChatBubble>
  );
}

export const AssistantMessage = memo(function AssistantMessage({ message }: { message: PartyMessage }) {
  const { storyImageUrl, storyTitle } = usePartyRows();
  return (
    <VStack gap={8}>
      <ProfileHeader
        chatModelId={message.chatModelId}
        pebbitModel={message.pebbitModel}
        role={message.role}
        profileImageUrl={storyImageUrl}
        name={storyTitle}
      />
      <AnswerBubble message={message} />
    </VStack>
  );
});
