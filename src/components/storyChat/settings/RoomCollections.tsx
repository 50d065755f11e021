/*
 * Puts the collected endings and the collected images of a room below each other once the endings
 * query has settled. The query is read here for its loading and failure state, and
 * ChatRoomCollectedEndings asks for the same snapshotId and baseSetId to draw the list.
 */
import { ChatRoomCollectedImages } from "@/components/chat/ChatRoomCollectedImages";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useGetCollectedEndingsByBaseSet } from "@/features/collectedEndings/queries";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatRoomInfo } from "@/features/storyChat/records";
import { ChatRoomCollectedEndings } from "./ChatRoomCollectedEndings";

type Props = { chat: ChatRoomInfo; info: EpisodeChatCharacterInfo };

/** What the room's reader has found. It comes late: nothing may stand below it, and one part waits for the other. */
export function RoomCollections({ chat, info: { characterId, characterName, isAdult } }: Props) {
  const { snapshotId, baseSetId } = chat.story;
  const endings = useGetCollectedEndingsByBaseSet({ snapshotId, baseSetId });
  // Holds back the images as well, so the endings can't push them down later. A failure ends the
  // wait: the retry notice then stands on top and the images are still shown.
  if (endings.isLoading && !endings.hasFailed) return null;
  return (
    <>
      {endings.hasFailed && (
        <ListFailure
          title="엔딩 컬렉션을 불러오지 못했어요"
          isRetrying={endings.isFetching}
          onRetry={() => void endings.refetch()}
        />
      )}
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
