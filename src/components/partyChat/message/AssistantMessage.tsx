/*
 * Draws an answer of the story: a header with the story's name and image, and a bubble with the
 * text. The bubble prefers the text that is streaming, then the error, then the stored content.
 * The row's message comes in as a prop, while the room's facts come from the rows context, so the
 * header needn't render for each piece of text.
 */
import RotateCcw from "lucide-react-native/icons/rotate-ccw";
import { memo } from "react";
import { StyleSheet } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useStreamingText } from "@/features/chat/streamingAnswers";
import { usePartyChatAction } from "@/features/partyChat/contexts/PartyChatActionContext";
import type { PartyMessage } from "@/features/partyChat/records";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import { ChatBubble, MarkdownForLegacyChat, ProfileHeader, usePartyRows } from "./ChatBubble";

const styles = StyleSheet.create({ button: { alignSelf: "flex-end", padding: 2 } });

/** The host can retry the newest answer after a failure. */
function RetryButton({ messageId }: { messageId: string }) {
  // The newest answer is known from the context, so an older failed answer loses its button as
  // soon as another answer follows it.
  const { isManager, newestAnswerId } = usePartyRows();
  const { onPressRetry } = usePartyChatAction();
  // onPressRetry is given no message id of its own choosing, which is why the button must not
  // appear on any row but the newest answer.
  if (!isManager || messageId !== newestAnswerId) return null;
  return (
    <ThemedIcon.Pressable
      role="button"
      accessibilityLabel="답변 다시 받기"
      hitSlop={12}
      width={20}
      color="lineGray2"
      onPress={onPressRetry}
      style={styles.button}
    >
      <RotateCcw />
    </ThemedIcon.Pressable>
  );
}

/** Markdown emphasis is drawn in grey. */
const getStoredText = ({ content, error }: PartyMessage) => (error ? `*${error.message}*` : content);

/** A component of its own, so that streaming re-renders only the text. */
function AnswerBubble({ message }: { message: PartyMessage }) {
  // Subscribed to by streamingId. An empty or missing text falls through to the stored one, and
  // isStreaming below is then false.
  const streamingText = useStreamingText(message.streamingId);
  const isImageVisible = useEpisodeChatImageSettingStore((state) => state.isImageVisible);
  // Until the first text arrives, the placeholder's own text is shown.
  const contents = streamingText || getStoredText(message);
  // The width follows the text on screen: once a code fence has streamed in, the bubble takes the
  // full width.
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

/**
 * Memo skips the row while the message object stays the same, so an update has to come as a new
 * object. Changes in the rows context still get through.
 */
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
