/*
 * Arranges one turn in bubble style: profile, bubble with text and footer, ending, then situation
 * images. All parts read the message from the message context, so the component takes no props and
 * must be rendered inside its provider. Only the bubble sits in the context menu wrapper, so a
 * long press on the profile, the ending or the images does not open the menu.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { View } from "@/components/common/design/View";
import { EpisodeSituationImages } from "@/components/storyChat/situationImages/EpisodeSituationImages";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import { BubbleUIMarkdown } from "./bubble/BubbleUIMarkdown";
import { ChatBubble } from "./bubble/ChatBubble";
import { ChatEnding } from "./ChatEnding";
import { ChatMessageProfile } from "./ChatMessageProfile";
import { ContextMenuWrapper } from "./ContextMenuWrapper";
import { EpisodeChatStreamLoadingMessage } from "./EpisodeChatStreamLoadingMessage";
import { Footer } from "./footer/Footer";
import { useMessageText } from "./useMessageText";

/**
 * A component of its own so that the text hook runs here; updates of that hook then re-render this
 * part and not the whole turn.
 */
const BubbleText = () => <BubbleUIMarkdown {...useMessageText()} />;

/** A turn as chat bubbles. */
export function BubbleUIMessage() {
  const { showStreamLoading, hasSituationImage } = useEpisodeChatMessageState();
  // Situation images need both a message that has them and the user's image setting; the setting
  // hides them without touching the message.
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
