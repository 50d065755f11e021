/*
 * Puts together a turn of the character. useChatAssistantMessage turns the props into one bubble
 * object, whose flags choose between the loading bubble and the content and which is spread whole
 * into the shortcuts and the navigator. All of it stands inside MessageMenu, and a situation image
 * may follow below the text.
 */
import { StyleSheet, View } from "react-native";
import { ChatSituationImageView } from "@/components/characterChat/situationImages/ChatSituationImageView";
import { useGenerateCharacterChatSituationImage } from "@/components/characterChat/situationImages/useGenerateCharacterChatSituationImage";
import { AssistantLoadingBubble } from "./AssistantLoadingBubble";
import { AssistantMessageContent } from "./AssistantMessageContent";
import type { ChatMessageProps } from "./ChatUserMessage";
import { MessageMenu } from "./MessageMenu";
import { MessageNavigator } from "./MessageNavigator";
import { MessageShortcuts } from "./MessageShortcuts";
import { type AssistantMessage, useChatAssistantMessage } from "./useChatAssistantMessage";

/**
 * The fixed heights hold the place of the buttons: while areButtonsHidden is set the views stay,
 * empty, at 34 and 20, so the message does not change height when the buttons come and go.
 */
const styles = StyleSheet.create({ shortcuts: { width: "100%", height: 34 }, navigator: { height: 20 } });

/** Only the newest answer is asked for pictures here: prices and balance need not be followed by every row. */
function NewestShortcuts(bubble: AssistantMessage) {
  // A hook can't be called under a condition, so the condition lies on mounting this component:
  // the generate hook runs only while hasShortcuts is set and areButtonsHidden is not.
  const { message } = bubble;
  const generate = useGenerateCharacterChatSituationImage({ chatId: message.chatId, message });
  return <MessageShortcuts {...bubble} onPressSituationImage={generate} />;
}

/** A message of the character: stored, part of its opening, or being written. */
export function ChatAssistantMessage(props: ChatMessageProps) {
  const bubble = useChatAssistantMessage(props);
  // Taken from the bubble and not from the group in props, so that menu, text and situation image
  // all speak of the same message.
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
            bubble.hasShortcuts && (
              <View style={styles.shortcuts}>
                {bubble.areButtonsHidden ? null : <NewestShortcuts {...bubble} />}
              </View>
            )
          }
          navigator={
            bubble.hasNavigator && (
              <View style={styles.navigator}>
                {bubble.areButtonsHidden ? null : <MessageNavigator {...bubble} />}
              </View>
            )
          }
        />
      )}
      {bubble.showSituationImageView && <ChatSituationImageView message={message} />}
    </MessageMenu>
  );
}
