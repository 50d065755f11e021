/*
 * Draws one message of a guest's preview in the character's voice: a profile row with avatar and
 * model icon, then a bubble with the Markdown content. The role is fixed to the assistant, since
 * the guest's own words are not drawn here.
 */
import { ChatBubbleView } from "@/components/chat/ChatBubbleView";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { BubbleUIMarkdown } from "@/components/storyChat/message/bubble/BubbleUIMarkdown";
import { ChatMessageProfileView } from "@/components/storyChat/message/ChatMessageProfileView";
import { resolveThemeColor } from "@/features/chat/models";
import type { ChatModel } from "@/features/chat/records";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";

type Props = { characterImage?: string; characterName: string; model?: ChatModel; content: string };

export function GuestEpisodeChatBubble({ characterImage, characterName, model, content }: Props) {
  // The model may define its bubble colour per theme, so the current theme picks which one is
  // resolved.
  const { isDark } = useColors();
  // The reader's image setting applies to previews too: turning images off hides those inside the
  // content.
  const isImageVisible = useEpisodeChatImageSettingStore((state) => state.isImageVisible);
  return (
    <VStack gap={8}>
      <ChatMessageProfileView
        avatarUri={characterImage}
        characterName={characterName}
        modelIconUri={model?.assets.icon.default}
      />
      <ChatBubbleView
        role={EpisodeChatMessageRole.ASSISTANT}
        bubbleColor={resolveThemeColor(model?.styleProperties?.bubbleColor, isDark ? "dark" : "light")}
      >
        <BubbleUIMarkdown contents={content} hideImage={!isImageVisible} allowFontScaling />
      </ChatBubbleView>
    </VStack>
  );
}
