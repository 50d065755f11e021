/*
 * Renders one turn of a story chat, either as bubbles or in novel style, depending on the user's
 * profile. The provider at the root selects the version to show and puts it in context, from which
 * both layouts and their small parts read it. While an answer is awaited, the text is replaced by
 * a series of progress lines; once text streams in, it takes precedence over the stored content.
 * Profile, ending, images and footer are placed around the text by each layout.
 */
import { type ReactNode, useEffect, useState } from "react";
import { ChatBubbleView } from "@/components/chat/ChatBubbleView";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { NovelUIMarkdown } from "@/components/common/markdown/novel/NovelUIMarkdown";
import { ChatEnding } from "@/components/storyChat/ending/ChatEnding";
import { useGetChatModelStyle } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import { useStreamingText } from "@/features/chat/streamingAnswers";
import { useNovelFontSettingStore } from "@/features/settings/storyAppearance";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  type MessageGroup,
  useEpisodeChatMessageState,
} from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { BubbleUIMarkdown, ChatMessageProfileView } from "./ChatMessageProfileView";
import { ContextMenuWrapper } from "./ContextMenuWrapper";
import { EpisodeChatMessageProvider } from "./EpisodeChatMessageProvider";
import { EpisodeSituationImages } from "./EpisodeSituationImages";
import { Footer } from "./Footer";

/** Shown until an answer's first chunk. */
const GENERATING_MESSAGES = [
  "AI가 세계관을 불러오는 중…",
  "세계관에 사용자의 행동 반영 중…",
  "개연성에 맞는 사건 준비 중…",
  "스토리 진행 결과 판단 중…",
  "세계관 내 변수 분석 중…",
  "최종 결과 정리 중…",
];

/** Markdown props of the shown version. Called in the text components, so that streaming re-renders only them. */
function useMessageText() {
  // An empty streamed string still counts as streaming, because only undefined falls back to the
  // stored content. So with streamingText "" the contents are empty and isStreaming is true,
  // whatever message.content holds.
  const { message } = useEpisodeChatMessageState();
  const streamingText = useStreamingText(message.streamingId);
  const isImageVisible = useEpisodeChatImageSettingStore((state) => state.isImageVisible);
  return {
    contents: streamingText ?? message.content,
    isStreaming: streamingText !== undefined,
    hideImage: !isImageVisible,
    isUserMessage: message.role === "user",
    allowFontScaling: true,
  };
}

/**
 * Shows the row for assistant messages only. The icon follows the model stored on the message, not
 * the model currently chosen in the room.
 */
function ChatMessageProfile() {
  const { characterInfo } = useEpisodeChatDataState();
  const { message } = useEpisodeChatMessageState();
  const { onPressCharacterInfo } = useEpisodeChatAction();
  const { chatModelId, pebbitModel, role } = message;
  const style = useGetChatModelStyle({ chatModelId, pebbitModel, serviceType: ModelServiceType.STORY });
  if (role !== EpisodeChatMessageRole.ASSISTANT) return null;
  return (
    <ChatMessageProfileView
      avatarUri={characterInfo.profileImage}
      characterName={characterInfo.characterName}
      modelIconUri={style?.assets.icon.default}
      onPress={onPressCharacterInfo}
    />
  );
}

/** A bubble in the colour of the message's chat model. */
function ChatBubble({ children }: { children: ReactNode }) {
  // The colour may be undefined when no style is found for the model; the role is passed along so
  // the view can tell the two sides apart.
  const { message } = useEpisodeChatMessageState();
  const { chatModelId, pebbitModel, role } = message;
  const style = useGetChatModelStyle({ chatModelId, pebbitModel, serviceType: ModelServiceType.STORY });
  return (
    <ChatBubbleView role={role} bubbleColor={style?.styleProperties.bubbleColor}>
      {children}
    </ChatBubbleView>
  );
}

const STEP_MS = 1500;
/**
 * Derived from the list, so adding or removing a line needs no change here; with six lines it is
 * 5.
 */
const LAST_INDEX = GENERATING_MESSAGES.length - 1;

/** Shown until the first text of an answer arrives. */
function EpisodeChatStreamLoadingMessage() {
  const [index, setIndex] = useState(0);
  useEffect(() => {
    // Moves on one line per step and stops at the last instead of starting over: index 0 at first,
    // 5 after 7500 ms, then min(6, 5) keeps it at 5. The functional update is needed because the
    // effect runs once and would otherwise see index 0 forever.
    const timer = setInterval(() => setIndex((current) => Math.min(current + 1, LAST_INDEX)), STEP_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <Typo size="md" leading="paragraph" weight="medium" fontColor="lineGray3" allowFontScaling>
      {GENERATING_MESSAGES[index]}
    </Typo>
  );
}

/**
 * Calls the text hook below the layout, so each streamed chunk re-renders this component and
 * leaves the profile, footer and images alone.
 */
const BubbleText = () => <BubbleUIMarkdown {...useMessageText()} />;

/**
 * The bubble layout. The loading lines and the text share the same bubble, so the change from one
 * to the other happens in place with the footer kept beneath.
 */
function BubbleUIMessage() {
  const { showStreamLoading, hasSituationImage } = useEpisodeChatMessageState();
  const isImageVisible = useEpisodeChatImageSettingStore((state) => state.isImageVisible);
  return (
    <VStack gap={8}>
      <View ph={16}>
        <ChatMessageProfile />
      </View>
      <View ph={16}>
        <ContextMenuWrapper>
          <ChatBubble>
            {showStreamLoading ? <EpisodeChatStreamLoadingMessage /> : <BubbleText />}
            <Footer />
          </ChatBubble>
        </ContextMenuWrapper>
      </View>
      <ChatEnding />
      {hasSituationImage && isImageVisible ? (
        <View ph={16}>
          <EpisodeSituationImages variant="bubble" />
        </View>
      ) : null}
    </VStack>
  );
}

/**
 * Its side margin of 16 matches the horizontal padding used around the footer and loading text in
 * novel style.
 */
const HorizontalLine = () => <View height={1} mh={16} bg="border" />;

/** In novel style, messages of the user stand between two lines. */
function MessageWrapper({ role, children }: { role: EpisodeChatMessageRole; children: ReactNode }) {
  // Other roles get their children back without an extra view, so answers run on as plain text.
  if (role !== EpisodeChatMessageRole.USER) return children;
  return (
    <VStack gap={18}>
      <HorizontalLine />
      <View>{children}</View>
      <HorizontalLine />
    </VStack>
  );
}

/**
 * Adds the reader's chosen novel font to the same text props that the bubble style uses.
 */
function NovelText() {
  const text = useMessageText();
  const novelFontId = useNovelFontSettingStore(({ novelFontFamily }) => novelFontFamily);
  return <NovelUIMarkdown {...text} novelFontId={novelFontId} />;
}

/**
 * The novel layout. Unlike the bubble layout it has no profile row, and the menu wrapper spans the
 * full width. NovelText gets no padding here, while the loading lines and footer are padded by 16.
 */
function NovelUIMessage() {
  const { message, showStreamLoading, hasSituationImage, isMostRecentMessage } = useEpisodeChatMessageState();
  const isImageVisible = useEpisodeChatImageSettingStore((state) => state.isImageVisible);
  // Extra room below the newest message only; older ones rely on the spacing of the list.
  return (
    <VStack gap={8} pb={isMostRecentMessage ? 28 : 0}>
      <ContextMenuWrapper>
        <MessageWrapper role={message.role}>
          {showStreamLoading ? (
            <View ph={16}>
              <EpisodeChatStreamLoadingMessage />
            </View>
          ) : (
            <NovelText />
          )}
          <View ph={16}>
            <Footer />
          </View>
        </MessageWrapper>
      </ContextMenuWrapper>
      <ChatEnding />
      {hasSituationImage && isImageVisible ? <EpisodeSituationImages variant="novel" /> : null}
    </VStack>
  );
}

/**
 * Passed on unchanged to the provider, which turns the group into a single shown message.
 */
type Props = {
  messageGroup: MessageGroup;
  isMostRecentMessage: boolean;
  /** The room holds a single message. */
  hasOneMessage: boolean;
};

/** One turn, as bubbles or in novel style. */
export function EpisodeChatMessage(props: Props) {
  // Strict comparison with true: a profile that is not loaded, or has no uiSetting, gives the
  // novel style. The selector returns a boolean, so other profile changes do not re-render the
  // turn.
  const hasBubbles = useUserProfileStore(
    ({ userProfile }) => userProfile?.uiSetting?.isEpisodeBubbleEnabled === true,
  );
  return (
    <EpisodeChatMessageProvider {...props}>
      {hasBubbles ? <BubbleUIMessage /> : <NovelUIMessage />}
    </EpisodeChatMessageProvider>
  );
}
