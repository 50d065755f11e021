import type { ReactNode } from "react";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { ModelServiceType } from "@/features/storyChat/enums";
import { useGetChatModelStyle } from "@/features/storyChat/modelStyle/useGetChatModelStyle";
import { ChatBubbleView } from "./ChatBubbleView";

/** The shown message's bubble, in the colour of the chat mode that wrote it. */
export function ChatBubble({ children }: { children: ReactNode }) {
  const { message } = useEpisodeChatMessageState();
  const { chatModelId, pebbitModel, role } = message;
  const style = useGetChatModelStyle({ chatModelId, pebbitModel, serviceType: ModelServiceType.STORY });
  return (
    <ChatBubbleView role={role} bubbleColor={style?.styleProperties.bubbleColor}>
      {children}
    </ChatBubbleView>
  );
}
