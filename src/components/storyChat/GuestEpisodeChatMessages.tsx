/*
 * Draws the opening of a story chat purely from props: the starting messages as assistant bubbles,
 * the play guide and a short list of suggested replies. The intro turns each starting message into
 * a bubble that shares one character picture, name and chat model. The only shared state read here
 * is the theme and the setting that hides images. Presses on suggestions go straight to the
 * caller's callback.
 */
import { ChatBubbleView } from "@/components/chat/ChatBubbleView";
import { MessageRecommendationItemView } from "@/components/chat/MessageRecommendationItemView";
import { PlayGuideView } from "@/components/chat/PlayGuide";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { resolveThemeColor } from "@/features/chat/models";
import type { ChatModel } from "@/features/chat/records";
import type { Story } from "@/features/content/records";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";
import { BubbleUIMarkdown, ChatMessageProfileView } from "./message/ChatMessageProfileView";

type GuestEpisodeChatBubbleProps = {
  characterImage?: string;
  characterName: string;
  /**
   * Optional: without a model the profile gets no icon and the bubble colour is resolved from
   * undefined.
   */
  model?: ChatModel;
  content: string;
};

function GuestEpisodeChatBubble({
  characterImage,
  characterName,
  model,
  content,
}: GuestEpisodeChatBubbleProps) {
  const { isDark } = useColors();
  // The stored setting says "visible" while the markdown takes "hide", hence the negation below.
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

type GuestEpisodeChatIntroMessageProps = { story?: Story; startingSetMessages?: string[]; model?: ChatModel };

export function GuestEpisodeChatIntroMessage({
  story,
  startingSetMessages,
  model,
}: GuestEpisodeChatIntroMessageProps) {
  // An empty array also returns null, so no padded, empty block is left in the chat.
  if (!story || !startingSetMessages?.length) return null;
  // The animated picture wins; an empty or absent gif falls back to w200.
  const { name, profileImage } = story;
  return (
    <VStack gap={18} ph={16} pt={16} pb={24}>
      {startingSetMessages.map((content, index) => (
        <GuestEpisodeChatBubble
          key={`starting-set-${index}`}
          characterImage={profileImage?.gif || profileImage?.w200}
          characterName={name}
          model={model}
          content={content}
        />
      ))}
    </VStack>
  );
}

export const GuestEpisodeChatPlayGuide = ({ playGuide }: { playGuide?: string }) => (
  <PlayGuideView playGuide={playGuide} />
);

type GuestEpisodeChatRecommendationListProps = {
  recommendations?: string[];
  /**
   * Serves both the text and the edit press, and its type promises no text, so callers can't rely
   * on learning which suggestion was chosen.
   */
  onPressRecommendation: () => void;
};

/** Suggested first messages of a starting set. */
export function GuestEpisodeChatRecommendationList({
  recommendations,
  onPressRecommendation,
}: GuestEpisodeChatRecommendationListProps) {
  // Of five suggestions the first three are shown; their texts are the React keys, so they need to
  // differ.
  if (!recommendations?.length) return null;
  return (
    <VStack gap={8} ph={16} pv={12} alignItems="flex-end">
      {recommendations.slice(0, 3).map((text) => (
        <MessageRecommendationItemView
          key={text}
          recommendation={text}
          onPressText={onPressRecommendation}
          onPressEdit={onPressRecommendation}
        />
      ))}
    </VStack>
  );
}
