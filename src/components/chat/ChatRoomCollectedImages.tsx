/*
 * Shows a row of image previews with a count, leading to the full image library. In the normal
 * state a query supplies the counts and previews, and pressing the title or an image opens the
 * library. In the locked state the query is off, the count comes from the caller and grey
 * placeholders stand in for images. Failure is handled first, then an empty library, which draws
 * nothing.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { ScrollView, StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { OverlayWithLockIcon } from "@/components/common/images/OverlayWithLockIcon";
import { ListFailure } from "@/components/common/lists/ListFailure";
import type { CollectedImage } from "@/features/collectedImages/records";
import { useChatRoomCollectedImages } from "@/features/collectedImages/useChatRoomCollectedImages";
import { useGateAction } from "@/features/session/useGateAction";
import type { ContentCategory } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import type { RedirectTarget } from "@/services/session/guestStores";

type Props = {
  type: ContentCategory;
  /** The story's id in story chats. */
  characterId: string;
  /**
   * Without it the previews can still be drawn, but pressing them does nothing.
   */
  snapshotId?: string;
  isAdult: boolean;
  chatId?: string;
  /** Opened after a guest has signed in. */
  guestRedirect?: RedirectTarget;
  /** Shows only the number of images. */
  isLocked?: boolean;
  /**
   * Used only together with `isLocked`; if it is left out, the locked section isn't drawn.
   */
  lockedTotalCount?: number;
};

/**
 * The literal `true` field is missing from real images, so its presence tells the two kinds of
 * item apart.
 */
type LockedPlaceholder = { id: string; isLockedPlaceholder: true };

const IMAGE_SIZE = 100;
const MAX_PLACEHOLDERS = 3;

const styles = StyleSheet.create({
  strip: { gap: 8, paddingHorizontal: 20, paddingVertical: 12 },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: 12, overflow: "hidden" },
  placeholder: { backgroundColor: "#F2F3F5" },
});

/**
 * Caps the strip, not the count: for 12 locked images it returns three placeholders, "locked-0" to
 * "locked-2", while the title still says 12. The ids serve as list keys.
 */
const createPlaceholders = (count: number): LockedPlaceholder[] =>
  Array.from({ length: Math.min(count, MAX_PLACEHOLDERS) }, (_, index) => ({
    id: `locked-${index}`,
    isLockedPlaceholder: true,
  }));

/**
 * Placeholders can't be pressed, so in the locked state the title row is the way in. Real images
 * can be pressed whether collected or not; uncollected ones get the lock on top.
 */
function Preview({ item, onPress }: { item: CollectedImage | LockedPlaceholder; onPress: () => void }) {
  if ("isLockedPlaceholder" in item) {
    return (
      <View style={[styles.image, styles.placeholder]}>
        <OverlayWithLockIcon />
      </View>
    );
  }
  return (
    <Pressable
      role="button"
      accessibilityLabel={item.isCollected ? "모은 이미지" : "아직 모으지 못한 이미지"}
      onPress={onPress}
      style={styles.image}
    >
      <Image uri={item.imageUrl} width={IMAGE_SIZE} height={IMAGE_SIZE} />
      {!item.isCollected && <OverlayWithLockIcon />}
    </Pressable>
  );
}

/** Preview of the work's image library in a room's settings. */
export function ChatRoomCollectedImages({
  type,
  characterId,
  snapshotId,
  isAdult,
  chatId,
  guestRedirect,
  isLocked = false,
  lockedTotalCount = 0,
}: Props) {
  const navigation = useRootNavigation();
  const { gateAction } = useGateAction();
  // Locked rooms don't need the query, since their count is passed in and their items are made up
  // here.
  const { hasNewCollectedImage, collectedImagesInfo, checkViewedNewCollectedImage, ...info } =
    useChatRoomCollectedImages({ type, characterId, snapshotId, enabled: !isLocked });
  // Both counts are 0 until the data arrives.
  const { total = 0, collected = 0 } = collectedImagesInfo?.count ?? {};
  // Must come before the check for an empty library: after a failed first load the total is still
  // 0, and the section would vanish without a way to retry.
  if (info.hasFailed) {
    return (
      <ListFailure
        title="이미지 보관함을 불러오지 못했어요"
        isRetrying={info.isFetching}
        onRetry={() => void info.refetch()}
      />
    );
  }
  // Also hides the section during the first load, so it appears once there is something to show.
  if ((isLocked ? lockedTotalCount : total) <= 0) return null;

  // The place to continue after sign-in: a story opens its episode chat, other categories the
  // character chat.
  const openRoom = () =>
    navigation.navigate(type === "story" ? "EpisodeChatScreen" : "CharacterChatScreen", { characterId });

  function openLibrary() {
    // A locked section never opens the library. Without a `guestRedirect` the press has no effect.
    // The second pair of parentheses is needed because gateAction returns a handler instead of
    // running the action.
    if (isLocked) {
      if (guestRedirect) gateAction(openRoom, { redirectUrl: guestRedirect })();
      return;
    }
    // The library screen needs a snapshot id, so nothing is logged or marked as viewed without
    // one.
    if (!snapshotId) return;
    Analytics.logEvent("click_image_gallery_preview", {
      feature_name: "image_gallery",
      service_detail: "tavio",
    });
    // Called before leaving, and only when there is a new image to mark as viewed.
    if (hasNewCollectedImage) checkViewedNewCollectedImage();
    const startingSets = collectedImagesInfo?.startingSets ?? [];
    navigation.navigate("ChatImageLibraryScreen", {
      characterId,
      chatId: chatId ?? "",
      isAdult,
      snapshotId,
      startingSets,
      type,
    });
  }

  // The total is never shown below the collected number: 5 collected of a reported 4 reads "5/5".
  // A locked room with 12 images reads "0/12".
  const count = isLocked ? `0/${lockedTotalCount}` : `${collected}/${Math.max(collected, total)}`;
  // Previews that haven't arrived give an empty strip instead of an error.
  const items = isLocked ? createPlaceholders(lockedTotalCount) : (collectedImagesInfo?.previews ?? []);
  return (
    <VStack pt={16}>
      <Pressable role="button" onPress={openLibrary} ph={20}>
        <HStack alignItems="center" justifyContent="space-between">
          <HStack alignItems="center" gap={6}>
            <Typo weight="semibold">{`이미지 보관함(${count})`}</Typo>
            {!isLocked && hasNewCollectedImage ? <Badge size="number" type="brand" label="N" /> : null}
          </HStack>
          <ThemedIcon color="lineGray3" width={16}>
            <ChevronRight />
          </ThemedIcon>
        </HStack>
      </Pressable>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {items.map((item) => (
          <Preview key={item.id} item={item} onPress={openLibrary} />
        ))}
      </ScrollView>
    </VStack>
  );
}
