import { ChatRoomCollectedImages } from "@/components/chat/collectedImages/ChatRoomCollectedImages";
import { useGetCollectedEndingsByBaseSet } from "@/features/collectedEndings/useGetCollectedEndingsByBaseSet";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatRoomInfo } from "@/features/storyChat/records";
import { ChatRoomCollectedEndings } from "./ChatRoomCollectedEndings";

type Props = { chat: ChatRoomInfo; info: EpisodeChatCharacterInfo };

/** What the room's reader has found. It comes late: nothing may stand below it, and one part waits for the other. */
export function RoomCollections({ chat, info: { characterId, characterName, isAdult } }: Props) {
  const { snapshotId, baseSetId } = chat.story;
  const { isLoading } = useGetCollectedEndingsByBaseSet({ snapshotId, baseSetId });
  if (isLoading) return null;
  return (
    <>
      <ChatRoomCollectedEndings
        characterId={characterId}
        characterName={characterName}
        snapshotId={snapshotId}
        baseSetId={baseSetId}
      />
      <ChatRoomCollectedImages
        type="story"
        characterId={characterId}
        chatId={chat._id}
        snapshotId={snapshotId}
        isAdult={isAdult}
      />
    </>
  );
}
