/*
 * Draws one assistant turn, either as a loading bubble or as a row of text bubbles and pictures.
 * `useChatAssistantMessage` picks the version to show and supplies the flags and handlers, and
 * `MessageMenu` wraps the result. The shortcuts and the version navigator are built at the top and
 * handed down as nodes, because their place depends on how the text is split. While an answer
 * streams, its live text replaces the stored content.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { memo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import {
  CharacterAssistantBubble,
  CharacterSpeech,
  MessagePictures,
} from "@/components/character/CharacterSpeech";
import { CharacterChatLoading } from "@/components/chat/ChatLoading";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { CharacterChatMessage } from "@/features/characterChat/records";
import { useStreamingText } from "@/features/chat/streamingAnswers";
import type { Character } from "@/features/content/records";
import { chunkCharacterChatMessage } from "@/lib/markdownText";
import { ChatSituationImageView, useGenerateCharacterChatSituationImage } from "./ChatSituationImageView";
import type { ChatMessageProps } from "./ChatUserMessage";
import { MessageMenu } from "./MessageMenu";
import { MessageShortcuts } from "./MessageShortcuts";
import { type AssistantMessage, useChatAssistantMessage } from "./useChatAssistantMessage";

const loadingStyles = StyleSheet.create({
  bubble: {
    width: 54,
    height: 46,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    borderTopStartRadius: 0,
  },
});

type AssistantLoadingBubbleProps = { character: Pick<Character, "name" | "profileImage"> };

/**
 * Stands in for the answer until there is something to show. The polite live region lets a screen
 * reader announce it without interrupting speech.
 */
function AssistantLoadingBubble({ character: { name, profileImage } }: AssistantLoadingBubbleProps) {
  const { colors } = useColors();
  return (
    <CharacterSpeech characterName={name} characterImage={profileImage?.gif || profileImage?.w200}>
      <View aria-live="polite" style={[loadingStyles.bubble, { backgroundColor: colors.accent }]}>
        <CharacterChatLoading />
      </View>
    </CharacterSpeech>
  );
}

type AssistantMessageContentProps = {
  message: CharacterChatMessage;
  character: Pick<Character, "name" | "profileImage">;
  hideImage: boolean;
  onPressProfileImage: () => void;
  /** In the last bubble. */
  shortcuts: ReactNode;
  /** Below the last bubble. */
  navigator: ReactNode;
};

/**
 * Keeps a short last bubble wide enough for the row of shortcuts, which takes 100% of the width it
 * gets. Four buttons of 28, two gaps of 8 and one of 16 need 144, which leaves 40 to spare.
 */
const MIN_SHORTCUTS_WIDTH = 184;

/** Memoised: streaming changes only the last bubble. */
const Bubble = memo(CharacterAssistantBubble);

/** Splits an answer into several bubbles and images. */
function AssistantMessageContent({
  message,
  character: { name, profileImage },
  hideImage,
  onPressProfileImage,
  shortcuts,
  navigator,
}: AssistantMessageContentProps) {
  // Undefined means that nothing streams. An empty string already counts as streaming, but the
  // stored content is shown until the first text arrives.
  const streamingText = useStreamingText(message.streamingId);
  const isStreaming = streamingText !== undefined;
  const groups = chunkCharacterChatMessage(streamingText || message.content);
  // The shortcuts and the navigator belong to the last text group, even if pictures follow it: for
  // text, text, image this is 1. An answer with no text gives -1, which matches no group, so
  // neither is drawn.
  const lastText = groups.findLastIndex(([piece]) => piece?.type === "string");

  // Index keys suit text that grows at its end: earlier groups keep their position and so their
  // mounted bubbles. Hidden pictures return null but still take up an index, so the numbering is
  // the same with and without them.
  return groups.map((pieces, group) => {
    if (pieces[0]?.type === "image")
      return hideImage ? null : <MessagePictures key={group} pieces={pieces} />;
    return (
      <CharacterSpeech
        key={group}
        characterName={name}
        characterImage={profileImage?.gif || profileImage?.w200}
        onPressImage={onPressProfileImage}
      >
        {pieces.map(({ content }, index) => {
          // Just this bubble gets the shortcuts and the streaming flag. The shortcuts are a new
          // node on each render; passing them to the other bubbles would defeat their memo.
          const isLast = group === lastText && index === pieces.length - 1;
          return (
            <Bubble
              key={index}
              contents={content}
              hideImage={hideImage}
              isStreaming={isStreaming && isLast}
              minWidth={isLast && shortcuts ? MIN_SHORTCUTS_WIDTH : undefined}
            >
              {isLast ? shortcuts : undefined}
            </Bubble>
          );
        })}
        {group === lastText ? navigator : null}
      </CharacterSpeech>
    );
  });
}

/**
 * Versions are stored newest first but counted from the oldest. With three versions, index 0 reads
 * "3/3" and has the right arrow off; index 2 reads "1/3" and has the left arrow off.
 */
type MessageNavigatorProps = {
  isLoading: boolean;
  selectedIndex: number;
  groupLength: number;
  onLeft: () => void;
  onRight: () => void;
};

type ArrowProps = { label: string; disabled: boolean; onPress: () => void; children: ReactNode };

/**
 * The icon is 16 wide; a hit slop of 12 on each side makes it 40 wide to the touch.
 */
const Arrow = ({ label, disabled, onPress, children }: ArrowProps) => (
  <ThemedIcon.Pressable
    role="button"
    accessibilityLabel={label}
    disabled={disabled}
    hitSlop={12}
    color={disabled ? "lineGray3" : "lineGray1"}
    width={16}
    onPress={onPress}
  >
    {children}
  </ThemedIcon.Pressable>
);

/** Switches between the versions of the newest answer; index 0 is the newest version. */
const MessageNavigator = ({
  isLoading,
  selectedIndex,
  groupLength,
  onLeft,
  onRight,
}: MessageNavigatorProps) => (
  <HStack alignItems="center" gap={12}>
    <Arrow label="이전 답변" disabled={isLoading || selectedIndex === groupLength - 1} onPress={onLeft}>
      <ChevronLeft />
    </Arrow>
    <Typo size="sm" weight="medium" fontColor="lineGray1">
      {`${groupLength - selectedIndex}/${groupLength}`}
    </Typo>
    <Arrow label="다음 답변" disabled={isLoading || selectedIndex === 0} onPress={onRight}>
      <ChevronRight />
    </Arrow>
  </HStack>
);

/**
 * Fixed heights hold the space while `areButtonsHidden` empties these views, so the messages
 * around them don't jump when the buttons come and go.
 */
const styles = StyleSheet.create({
  shortcuts: { width: "100%", height: 34 },
  navigator: { height: 20 },
});

/** A component of its own, so that only the newest answer subscribes to price and balance. */
function NewestShortcuts(bubble: AssistantMessage) {
  const { message } = bubble;
  // Passed on after the spread below, so this handler wins over any of the same name in `bubble`.
  const generate = useGenerateCharacterChatSituationImage({ chatId: message.chatId, message });
  return <MessageShortcuts {...bubble} onPressSituationImage={generate} />;
}

/**
 * Two flags act on the buttons: `hasShortcuts` and `hasNavigator` decide whether their space
 * exists, `areButtonsHidden` whether it is filled. The situation image view has a flag of its own
 * and comes below the loading bubble as well as below the text.
 */
export function ChatAssistantMessage(props: ChatMessageProps) {
  const bubble = useChatAssistantMessage(props);
  const { message, character } = bubble;
  return (
    <MessageMenu message={message} disabled={bubble.disableActions}>
      {bubble.showLoading ? (
        <AssistantLoadingBubble character={character} />
      ) : (
        <AssistantMessageContent
          message={message}
          character={character}
          hideImage={props.hideImage}
          onPressProfileImage={bubble.onPressProfileImage}
          shortcuts={
            bubble.hasShortcuts && (
              <View style={styles.shortcuts}>
                {bubble.areButtonsHidden ? null : <NewestShortcuts {...bubble} />}
              </View>
            )
          }
          navigator={
            bubble.hasNavigator && (
              <View style={styles.navigator}>
                {bubble.areButtonsHidden ? null : <MessageNavigator {...bubble} />}
              </View>
            )
          }
        />
      )}
      {bubble.showSituationImageView && <ChatSituationImageView message={message} />}
    </MessageMenu>
  );
}
