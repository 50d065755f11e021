/*
 * Shows the library's selected image full screen, with buttons to close, delete and download it.
 * The sheet is open as long as the context has a selected image. The viewer slides in on mount,
 * and closing slides it out before the selection is cleared. Deleting goes through a shared hook;
 * on success the selection is cleared at once, and the caches of the story or character are
 * brought up to date.
 */
import { useQueryClient } from "@tanstack/react-query";
import { StatusBar } from "expo-status-bar";
import Download from "lucide-react-native/icons/download";
import Trash2 from "lucide-react-native/icons/trash-2";
import X from "lucide-react-native/icons/x";
import { type ComponentType, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { LAYER_BAND } from "@/components/common/layers/layersStore";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { hitSlop, layout } from "@/components/common/layouts/layout";
import { animateTo } from "@/components/common/popups/core/animations";
import { useRefetchCharacterChatMessage } from "@/features/characterChat/messages";
import { useSituationImageDelete } from "@/features/chat/situationImages";
import { useImageDownload } from "@/features/chat/useImageDownload";
import {
  invalidateCharacterCollectedGeneratedImages,
  invalidateCharacterSnapshotCollectedImagesInfo,
  invalidateStoryCollectedGeneratedImages,
  invalidateStorySnapshotCollectedImagesInfo,
} from "@/features/collectedImages/queries";
import { createEpisodeChatMessageListActions } from "@/features/storyChat/messages";
import { unionLogger } from "@/services/unionLogger";
import { ChatImageLibraryContext, useChatImageLibraryContext } from "./ChatImageLibraryProvider";
import { LibraryImagePager } from "./LibraryImagePager";

const NAME = "LibraryImageDetailFullScreenSheet";

/** Deletes the current image from the chat that it was generated in, which can be another chat. */
function useDeleteLibraryImage() {
  const queryClient = useQueryClient();
  const { type, characterId, snapshotId, selectedImage, onCloseImageDetailSheet, ...library } =
    useChatImageLibraryContext();
  // The image's own chat takes precedence over the chat from which the library was opened. The
  // defaults let the hooks below run when the image is not a generated one, and the trash button
  // is hidden in that case.
  const { chatId = library.chatId, messageId = "", imageId = "" } = selectedImage?.generatedImageInfo ?? {};
  const refetchMessage = useRefetchCharacterChatMessage({ chatId });

  // The story's message is patched in the cache: only the image with the deleted id is filtered
  // out, and a message without situation images is treated as having an empty list.
  function removeFromStory(deletedId: string) {
    void invalidateStoryCollectedGeneratedImages({ queryClient, storyId: characterId });
    void invalidateStorySnapshotCollectedImagesInfo({ queryClient, snapshotId });
    createEpisodeChatMessageListActions(queryClient, chatId).patchMessageById(
      messageId,
      ({ situationImages = [] }) => ({
        situationImages: situationImages.filter((image) => image.imageId !== deletedId),
      }),
    );
  }

  // Character chats refetch the whole message instead of patching it. The deletion has already
  // succeeded by then, so a failed refetch is only logged.
  function removeFromCharacter() {
    void invalidateCharacterCollectedGeneratedImages({ queryClient, characterId });
    void invalidateCharacterSnapshotCollectedImagesInfo({ queryClient, snapshotId });
    refetchMessage(messageId).catch((error) =>
      unionLogger.error(`[${NAME}] updateCurrentImage error`, { error, type: NAME }),
    );
  }

  return useSituationImageDelete({
    chatId,
    imageId,
    messageId,
    type,
    onSuccess(deletedId) {
      // Clears the selection directly, without the slide that the close button plays, and does so
      // before the lists are invalidated.
      onCloseImageDetailSheet();
      if (type === "story") removeFromStory(deletedId);
      else removeFromCharacter();
    },
  });
}

/**
 * The two flags are independent: deleting depends on whether the image was generated, downloading
 * on whether it is collected.
 */
type Props = {
  shouldShowTrashIcon: boolean;
  shouldShowDownloadIcon: boolean;
  onPressCancel: () => void;
  onPressDelete: () => void;
  onPressDownload: () => void;
};

/**
 * Space above and below the buttons; the bar adds the safe area on top of it.
 */
const MARGIN = 16;

const headerStyles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    flexDirection: "row",
    justifyContent: "space-between",
    paddingHorizontal: 20,
    paddingBottom: MARGIN,
    backgroundColor: "#000000",
  },
});

/**
 * The icon has no text, so the label is what a screen reader announces.
 */
const HeaderButton = (props: { label: string; Icon: ComponentType; onPress: () => void }) => (
  <ThemedIcon.Pressable
    color="whiteAllMode"
    width={24}
    hitSlop={hitSlop.small}
    accessibilityRole="button"
    accessibilityLabel={props.label}
    onPress={props.onPress}
  >
    <props.Icon />
  </ThemedIcon.Pressable>
);

function LibraryImageDetailFullScreenSheetHeader({
  shouldShowTrashIcon,
  shouldShowDownloadIcon,
  onPressCancel,
  onPressDelete,
  onPressDownload,
}: Props) {
  // The bar is positioned absolutely from the window's top edge, so it has to add the inset
  // itself: an inset of 44 gives a top padding of 44 + 16 = 60.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[headerStyles.bar, { paddingTop: top + MARGIN }]}>
      <HeaderButton label="닫기" Icon={X} onPress={onPressCancel} />
      <HStack gap={24}>
        {shouldShowTrashIcon && <HeaderButton label="삭제" Icon={Trash2} onPress={onPressDelete} />}
        {shouldShowDownloadIcon && <HeaderButton label="저장" Icon={Download} onPress={onPressDownload} />}
      </HStack>
    </View>
  );
}

/**
 * Shared by both directions, so opening and closing take the same 300 ms.
 */
const SLIDE_ANIMATION = { duration: 300 };
const viewerStyles = StyleSheet.create({
  sheet: { backgroundColor: "#000000", overflow: "hidden" },
});

/**
 * Owns the slide and the closing state, and connects the header's buttons to the delete and
 * download hooks. The pager gets no props here.
 */
function LibraryImageViewer() {
  const { height } = useWindowFrame();
  const { selectedImage, onCloseImageDetailSheet } = useChatImageLibraryContext();
  const { downloadImage } = useImageDownload();
  const requestDelete = useDeleteLibraryImage();
  // Starts one full window height down, out of view. With a height of 800 the sheet moves from 800
  // to 0 when it opens and back to 800 when it closes.
  const offset = useSharedValue(height);
  const [isClosing, setClosing] = useState(false);
  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  // The shared value keeps its identity between renders, so the slide-in starts on mount and is
  // not repeated when the image changes.
  useEffect(() => {
    offset.set(withTiming(0, SLIDE_ANIMATION));
  }, [offset]);

  function close() {
    // Ignores further presses during the slide-out, which would otherwise start the animation
    // again and clear the selection twice.
    if (isClosing) return;
    setClosing(true);
    // The selection is cleared only after the slide has ended. Clearing it earlier would make the
    // viewer render null and vanish without the animation.
    void animateTo(offset, height, SLIDE_ANIMATION).then(onCloseImageDetailSheet);
  }

  // Placed after all the hooks, so that their number stays the same whether or not an image is
  // selected.
  if (!selectedImage) return null;
  const { imageUrl, isCollected, generatedImageInfo } = selectedImage;
  return (
    <Animated.View
      role="dialog"
      aria-modal
      aria-label="이미지 크게 보기"
      tabIndex={-1}
      style={[layout.absoluteFill, viewerStyles.sheet, slideStyle]}
    >
      <StatusBar style="light" />
      <LibraryImagePager />
      <LibraryImageDetailFullScreenSheetHeader
        shouldShowTrashIcon={generatedImageInfo !== undefined}
        shouldShowDownloadIcon={isCollected}
        onPressCancel={close}
        onPressDelete={requestDelete}
        onPressDownload={() => void downloadImage(imageUrl, "png")}
      />
    </Animated.View>
  );
}

/** The full-screen viewer of the library's images. */
export function LibraryImageDetailFullScreenSheet() {
  // Read outside the portal and provided again inside it, so that the viewer and its delete hook
  // find the library even where the portal's content is rendered outside the provider's tree.
  const library = useChatImageLibraryContext();
  return (
    <LayerPortal
      isOpen={library.selectedImage !== undefined}
      onClose={library.onCloseImageDetailSheet}
      band={LAYER_BAND.page}
    >
      <ChatImageLibraryContext value={library}>
        <LibraryImageViewer />
      </ChatImageLibraryContext>
    </LayerPortal>
  );
}
