/*
 * Composes one message of the novel view: loading text or markdown, then the footer, the ending
 * and the situation images. The message context decides which parts appear, and the image setting
 * can hide the images. The text itself is read one level down, in NovelText.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { View } from "@/components/common/design/View";
import { NovelUIMarkdown } from "@/components/common/markdown/novel/NovelUIMarkdown";
import { EpisodeSituationImages } from "@/components/storyChat/situationImages/EpisodeSituationImages";
import { useNovelFontSettingStore } from "@/features/settings/storyAppearance";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import { ChatEnding } from "./ChatEnding";
import { ContextMenuWrapper } from "./ContextMenuWrapper";
import { EpisodeChatStreamLoadingMessage } from "./EpisodeChatStreamLoadingMessage";
import { Footer } from "./footer/Footer";
import { MessageWrapper } from "./MessageWrapper";
import { useMessageText } from "./useMessageText";

/**
 * A component of its own so that useMessageText's subscription to the streamed text redraws this
 * part and not the whole turn. It isn't mounted while the loading text is shown.
 */
function NovelText() {
  const text = useMessageText();
  const novelFontId = useNovelFontSettingStore(({ novelFontFamily }) => novelFontFamily);
  return <NovelUIMarkdown {...text} novelFontId={novelFontId} />;
}

/** A turn as running text, like a book's page. */
export function NovelUIMessage() {
  const { message, showStreamLoading, hasSituationImage, isMostRecentMessage } = useEpisodeChatMessageState();
  const isImageVisible = useEpisodeChatImageSettingStore((state) => state.isImageVisible);
  // ChatEnding and the images stand outside ContextMenuWrapper, so the menu wraps just the text
  // and footer.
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
