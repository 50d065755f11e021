/*
 * Renders a story's opening messages as a column of character bubbles, in the order given.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import type { ChatModel } from "@/features/chat/records";
import type { Story } from "@/features/content/records";
import { GuestEpisodeChatBubble } from "./GuestEpisodeChatBubble";

type Props = { story?: Story; startingSetMessages?: string[]; model?: ChatModel };

/** How the story opens. */
export function GuestEpisodeChatIntroMessage({ story, startingSetMessages, model }: Props) {
  // Nothing is drawn until the story is there and has at least one message.
  if (!story || !startingSetMessages?.length) return null;
  const { name, profileImage } = story;
  // Keys use the index, so two identical messages stay distinct. The animated profile image is
  // preferred over the still one.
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
