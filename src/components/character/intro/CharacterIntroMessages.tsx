/*
 * Previews the opening messages of a chat in a collapsible section, choosing the user's or the
 * character's bubble component by the role of each message.
 */
import { Typo } from "@/components/common/design/Typo";
import { Collapsable } from "@/components/content/CollapsableView";
import { IntroAssistantBubble } from "./IntroAssistantBubble";
import type { IntroMessage } from "./IntroMessage";
import { IntroUserBubble } from "./IntroUserBubble";

type Props = { messages: IntroMessage[]; characterImage?: string; characterName: string };

/**
 * `speaker` holds the character's name and image, which the user's messages don't need.
 * `hideImage` isn't passed on, so pictures are shown.
 */
const ContentView = ({ messages, ...speaker }: Props) =>
  messages.map((message, index) =>
    message.role === "user" ? (
      <IntroUserBubble key={`user-${index}`} message={message} />
    ) : (
      <IntroAssistantBubble key={`assistant-${index}`} message={message} {...speaker} />
    ),
  );

/** How every chat with a character begins. */
export const CharacterIntroMessages = (props: Props) => (
  <Collapsable
    header={
      <Typo size="lg" leading="none" weight="semibold" role="heading" ph={20}>
        인트로 미리보기
      </Typo>
    }
    content={<ContentView {...props} />}
  />
);
