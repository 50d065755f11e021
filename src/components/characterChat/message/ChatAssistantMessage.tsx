import { AssistantLoadingBubble } from "./AssistantLoadingBubble";
import { AssistantMessageContent } from "./AssistantMessageContent";
import type { ChatMessageProps } from "./ChatUserMessage";
import { MessageMenu } from "./MessageMenu";
import { MessageNavigator } from "./MessageNavigator";
import { MessageShortcuts } from "./MessageShortcuts";
import { useChatAssistantMessage } from "./useChatAssistantMessage";

/** A message of the character: stored, part of its opening, or being written. */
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
            bubble.showShortcuts && <MessageShortcuts {...bubble} onPressSituationImage={() => {}} />
          }
          navigator={bubble.showNavigator && <MessageNavigator {...bubble} />}
        />
      )}
    </MessageMenu>
  );
}
