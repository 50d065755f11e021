/*
 * Shows what the reader has collected in a chat room: a horizontal strip of ending cards, followed
 * by the collected images. The exported component and the strip call the same endings query hook;
 * the first reads its loading and failure state, the second its list. Nothing is drawn until that
 * query has settled, and a failure adds a row with a retry above the rest. The heading and the
 * cards share one press handler, which logs the click and then opens the collection screen.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { ScrollView, StyleSheet, View } from "react-native";
import { ChatRoomCollectedImages } from "@/components/chat/ChatRoomCollectedImages";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { getGalleryProperties, useChatCollectedEndingsLogger } from "@/components/endings/endingEvents";
import { LockMark } from "@/components/endings/LockMark";
import {
  useGetCollectedEndingsByBaseSet,
  useGetCollectedEndingsNewStatus,
} from "@/features/collectedEndings/queries";
import type { CollectedEnding } from "@/features/collectedEndings/records";
import { useGetStory } from "@/features/content/storyQueries";
import type { EpisodeChatCharacterInfo } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import type { ChatRoomInfo } from "@/features/storyChat/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Used for both the frame and the picture inside it, so the two must change together.
 */
const IMAGE_SIZE = 100;

/**
 * `pointerEvents: "none"` lets a press on the lock cover reach the card's `Pressable` beneath it.
 * Without it the cover, which fills the card, could take the touch.
 */
const styles = StyleSheet.create({
  frame: { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: 12, overflow: "hidden" },
  cover: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
});

type EndingThumbnailProps = { ending: CollectedEnding; onPress: () => void };

/** An ending's card, blurred until it is reached. */
function EndingThumbnail({ ending: { isCollected, name, endingCard }, onPress }: EndingThumbnailProps) {
  const { colors } = useColors();
  // The lock does not disable the card; a missing picture does. An ending not yet collected can
  // still be pressed if it has a blurred image, while a collected one without `endingImageUrl`
  // cannot.
  const imageUrl = isCollected ? endingCard.endingImageUrl : endingCard.blurredEndingImageUrl;
  return (
    <Pressable
      role="button"
      accessibilityLabel={isCollected ? name : `${name}, 아직 모으지 못한 엔딩`}
      disabled={!imageUrl}
      onPress={onPress}
      style={[styles.frame, { backgroundColor: colors.card }]}
    >
      <Image uri={imageUrl} width={IMAGE_SIZE} height={IMAGE_SIZE} />
      {endingCard.rarityImageUrl ? (
        <View style={layout.absoluteTopLeft}>
          <Image uri={endingCard.rarityImageUrl} width={55.5} height={37} />
        </View>
      ) : null}
      {isCollected ? null : (
        <View style={[layout.absoluteFill, styles.cover]}>
          <LockMark />
        </View>
      )}
    </Pressable>
  );
}

const listStyle = { gap: 8, paddingHorizontal: 20, paddingVertical: 12 };

/**
 * Without `snapshotId` the strip can still be drawn, but pressing it does nothing.
 */
type ChatRoomCollectedEndingsProps = {
  characterId: string;
  characterName: string;
  snapshotId?: string;
  baseSetId: string;
};

/** The endings of this room's starting set. */
function ChatRoomCollectedEndings({
  characterId,
  characterName,
  snapshotId = "",
  baseSetId,
}: ChatRoomCollectedEndingsProps) {
  const navigation = useRootNavigation();
  const { character: story } = useGetStory({ storyId: characterId });
  // Used only for the click log, and undefined while no profile is in the store.
  const zorliUid = useUserProfileStore(({ userProfile }) => userProfile?.zorliUid);
  const { endings } = useGetCollectedEndingsByBaseSet({ snapshotId, baseSetId });
  const { hasNew } = useGetCollectedEndingsNewStatus({ storyId: characterId });
  const { logClickEndingGalleryPreview } = useChatCollectedEndingsLogger();
  // With no endings the heading is left out too, so "0/0" is never shown. The check has to stay
  // below the hooks, because React needs the same hooks to run on every render.
  if (!endings.length) return null;

  // Handles the heading and every card alike, so a card leads to the whole collection and not to
  // its own ending. The guard comes before the log: a press that can't open the screen isn't
  // counted.
  function openCollection() {
    if (!snapshotId) return;
    logClickEndingGalleryPreview({
      ...getGalleryProperties(story, zorliUid),
      character_id: characterId,
    });
    navigation.navigate("ChatCollectedEndingsScreen", {
      snapshotId,
      storyId: characterId,
      storyName: characterName,
    });
  }

  // Locked endings count towards the total only. With 8 endings of which 3 are collected, the
  // heading ends in "(3/8)".
  const collected = endings.filter(({ isCollected }) => isCollected).length;
  return (
    <VStack pt={16} pb={20}>
      <Pressable role="button" onPress={openCollection} ph={20}>
        <HStack alignItems="center" justifyContent="space-between">
          <HStack alignItems="center" gap={6}>
            <Typo weight="semibold">{`엔딩 컬렉션(${collected}/${endings.length})`}</Typo>
            {hasNew ? <Badge size="number" type="brand" label="N" /> : null}
          </HStack>
          <ThemedIcon color="lineGray3" width={16}>
            <ChevronRight />
          </ThemedIcon>
        </HStack>
      </Pressable>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={listStyle}>
        {endings.map((ending) => (
          <EndingThumbnail key={ending.baseEndingId} ending={ending} onPress={openCollection} />
        ))}
      </ScrollView>
    </VStack>
  );
}

type RoomCollectionsProps = { chat: ChatRoomInfo; info: EpisodeChatCharacterInfo };

/** Collected endings and images. They appear together and last, so that nothing else moves. */
export function RoomCollections({
  chat,
  info: { characterId, characterName, isAdult },
}: RoomCollectionsProps) {
  // Both values identify the set of endings, and are handed on to the strip so that it asks for
  // the same one.
  const { snapshotId, baseSetId } = chat.story;
  // Only the state of the query is used here: loading, failure, and `refetch` for the retry
  // button. The strip reads the list itself.
  const endings = useGetCollectedEndingsByBaseSet({ snapshotId, baseSetId });
  // Holds back the images as well, since they stand below the strip and would be pushed down if it
  // arrived later. Once `hasFailed` is set, loading no longer hides the block, so the failure row
  // can show that a retry is running and the images stay available.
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
