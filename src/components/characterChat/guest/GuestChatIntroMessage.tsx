/*
 * Renders a character's initial messages as a column of bubbles, one kind for the role "user" and
 * the other for the rest. A character that is undefined is treated like one without messages, so
 * this can be mounted before the character is there.
 */
import { IntroAssistantBubble, IntroUserBubble } from "@/components/character/IntroMessages";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { Character } from "@/features/content/records";

/** How a chat with the character opens. */
export function GuestChatIntroMessage({ character }: { character?: Character }) {
  const { name = "", profileImage, initialMessages = [] } = character ?? {};
  if (!initialMessages.length) return null;
  // With || an empty gif address falls through to the w200 picture as well, which ?? would not do.
  const image = profileImage?.gif || profileImage?.w200;
  return (
    <VStack pv={8}>
      {initialMessages.map((message, index) =>
        message.role === "user" ? (
          <IntroUserBubble key={`user-${index}`} message={message} />
        ) : (
          <IntroAssistantBubble
            key={`assistant-${index}`}
            message={message}
            characterImage={image}
            characterName={name}
          />
        ),
      )}
    </VStack>
  );
}
