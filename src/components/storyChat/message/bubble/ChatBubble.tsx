/*
 * Looks up the style of the model that wrote the message and wraps the children in a bubble of
 * that colour.
 */
import type { ReactNode } from "react";
import { ChatBubbleView } from "@/components/chat/ChatBubbleView";
import { useGetChatModelStyle } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";

/** The shown message's bubble, in the colour of the chat mode that wrote it. */
export function ChatBubble({ children }: { children: ReactNode }) {
  const { message } = useEpisodeChatMessageState();
  const { chatModelId, pebbitModel, role } = message;
  // Until a style is found the colour is undefined, and ChatBubbleView is left to deal with that.
  const style = useGetChatModelStyle({ chatModelId, pebbitModel, serviceType: ModelServiceType.STORY });
  return (
    <ChatBubbleView role={role} bubbleColor={style?.styleProperties.bubbleColor}>
      {children}
    </ChatBubbleView>
  );
}
