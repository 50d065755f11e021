/*
 * Connects the profile row above an answer to the room and message contexts. Name and avatar come
 * from the character, while the icon comes from the model recorded on the message, so answers by
 * different models in one room can show different icons.
 */
import { useGetChatModelStyle } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";
import { ChatMessageProfileView } from "./ChatMessageProfileView";

export function ChatMessageProfile() {
  const { characterInfo } = useEpisodeChatDataState();
  const { message } = useEpisodeChatMessageState();
  const { onPressCharacterInfo } = useEpisodeChatAction();
  const { chatModelId, pebbitModel, role } = message;
  const style = useGetChatModelStyle({ chatModelId, pebbitModel, serviceType: ModelServiceType.STORY });
  // User messages get no profile. The check comes after the style hook because hooks may not be
  // skipped between renders.
  if (role !== EpisodeChatMessageRole.ASSISTANT) return null;
  return (
    <ChatMessageProfileView
      avatarUri={characterInfo.profileImage}
      characterName={characterInfo.characterName}
      modelIconUri={style?.assets.icon.default}
      onPress={onPressCharacterInfo}
    />
  );
}
