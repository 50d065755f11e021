/*
 * Shows how many endings of a base set are collected, above a strip of cards that scrolls
 * sideways. The endings come from one query, the mark for new ones from another, and the story and
 * the user's id are read just for the log. The heading and the cards share one press handler, so
 * each of them leads to the same collection screen and not to a single ending.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { ScrollView } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getGalleryProperties, useChatCollectedEndingsLogger } from "@/components/endings/endingEvents";
import {
  useGetCollectedEndingsByBaseSet,
  useGetCollectedEndingsNewStatus,
} from "@/features/collectedEndings/queries";
import { useGetStory } from "@/features/content/storyQueries";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { EndingThumbnail } from "./EndingThumbnail";

/**
 * The side padding is inside the scrolled content and not around the ScrollView, so cards can
 * slide to the screen's edge while the first one still lines up with the heading's 20.
 */
const strip = { gap: 8, paddingHorizontal: 20, paddingVertical: 12 };

type Props = { characterId: string; characterName: string; snapshotId?: string; baseSetId: string };

/** The reader's collection of the endings that this room can lead to. */
export function ChatRoomCollectedEndings({ characterId, characterName, snapshotId = "", baseSetId }: Props) {
  const navigation = useRootNavigation();
  const { character: story } = useGetStory({ storyId: characterId });
  const zorliUid = useUserProfileStore(({ userProfile }) => userProfile?.zorliUid);
  const { endings } = useGetCollectedEndingsByBaseSet({ snapshotId, baseSetId });
  const { hasNew } = useGetCollectedEndingsNewStatus({ storyId: characterId });
  const { logClickEndingGalleryPreview } = useChatCollectedEndingsLogger();
  // Stands after the hooks, because React needs the same hooks to run on each render. An empty
  // list hides the heading too, so a count of 0/0 is not shown.
  if (!endings.length) return null;

  function openCollection() {
    // The collection screen is opened by snapshotId, so without one a press neither logs nor
    // navigates.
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

  // Counts within the same list that gives the total: with 5 endings of which 2 have isCollected
  // set, the heading reads 2/5.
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
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={strip}>
        {endings.map((ending) => (
          <EndingThumbnail key={ending.baseEndingId} ending={ending} onPress={openCollection} />
        ))}
      </ScrollView>
    </VStack>
  );
}
