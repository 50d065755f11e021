import { ChatProfileList } from "@/components/chatProfiles/ChatProfileList";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useCharacterChatProfileScreen } from "./useCharacterChatProfileScreen";

/** Who the reader is for characters: in one chat, or in all new ones. */
export default function CharacterChatProfileScreen() {
  const {
    isChatRoomBound = false,
    chatId,
    chatProfileId,
  } = useRootRoute<"CharacterChatProfileScreen">().params ?? {};
  const list = useCharacterChatProfileScreen({ isChatRoomBound, chatId, chatProfileId });
  return (
    <ChatProfileList
      {...list}
      description="작품 내에 반영될 나의 이름과 정보를 설정해 보세요"
      isChatRoomBound={isChatRoomBound}
    />
  );
}
