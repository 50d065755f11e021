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
import { GENERATING_MESSAGES } from "@/features/storyChat/constants";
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

/** What the markdown view of the shown version draws; only that view redraws while an answer is written. */
function useMessageText() {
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

/** The shown message's bubble, in the colour of the chat mode that wrote it. */
function ChatBubble({ children }: { children: ReactNode }) {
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
const LAST = GENERATING_MESSAGES.length - 1;

/** Stands in place of an answer's text until its first word. */
function EpisodeChatStreamLoadingMessage() {
  const [index, setIndex] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setIndex((current) => Math.min(current + 1, LAST)), STEP_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <Typo size="md" leading="paragraph" weight="medium" fontColor="lineGray3" allowFontScaling>
      {GENERATING_MESSAGES[index]}
    </Typo>
  );
}

const BubbleText = () => <BubbleUIMarkdown {...useMessageText()} />;

/** A turn as chat bubbles. */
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

const Rule = () => <View height={1} mh={16} bg="border" />;

/** In running text the reader's own words stand between two rules. */
function MessageWrapper({ role, children }: { role: EpisodeChatMessageRole; children: ReactNode }) {
  if (role !== EpisodeChatMessageRole.USER) return children;
  return (
    <VStack gap={18}>
      <Rule />
      <View>{children}</View>
      <Rule />
    </VStack>
  );
}

function NovelText() {
  const text = useMessageText();
  const novelFontId = useNovelFontSettingStore(({ novelFontFamily }) => novelFontFamily);
  return <NovelUIMarkdown {...text} novelFontId={novelFontId} />;
}

/** A turn as running text, like a book's page. */
function NovelUIMessage() {
  const { message, showStreamLoading, hasSituationImage, isMostRecentMessage } = useEpisodeChatMessageState();
  const isImageVisible = useEpisodeChatImageSettingStore((state) => state.isImageVisible);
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

type Props = {
  messageGroup: MessageGroup;
  /** The room's newest turn. */
  isMostRecentMessage: boolean;
  /** The room holds a single message. */
  hasOneMessage: boolean;
};

/** One turn of the chat, in the look that the reader prefers. */
export function EpisodeChatMessage(props: Props) {
  const hasBubbles = useUserProfileStore(
    ({ userProfile }) => userProfile?.uiSetting?.isEpisodeBubbleEnabled === true,
  );
  return (
    <EpisodeChatMessageProvider {...props}>
      {hasBubbles ? <BubbleUIMessage /> : <NovelUIMessage />}
    </EpisodeChatMessageProvider>
  );
}
