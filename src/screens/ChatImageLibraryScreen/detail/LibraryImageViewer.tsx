/*
 * Covers the screen with a black modal sheet that holds the pager and a header for closing,
 * deleting and downloading. The sheet slides up on mount and down on closing, and the context is
 * told to close only when the way down has ended, so the sheet stays mounted while it moves. Pager
 * and header read the same context, which is how the header's actions apply to the selected image.
 */
import { StatusBar } from "expo-status-bar";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { animateTo } from "@/components/common/popups/core/animations";
import { useImageDownload } from "@/features/chat/situationImages/useImageDownload";
import { useChatImageLibraryContext } from "../ChatImageLibraryContext";
import { LibraryImageDetailFullScreenSheetHeader } from "./LibraryImageDetailFullScreenSheetHeader";
import { LibraryImagePager } from "./LibraryImagePager";
import { useDeleteLibraryImage } from "./useDeleteLibraryImage";

const SLIDE = { duration: 300 };
const styles = StyleSheet.create({ sheet: { backgroundColor: "#000000", overflow: "hidden" } });

export function LibraryImageViewer() {
  const { height } = useWindowFrame();
  const { selectedImage, onCloseImageDetailSheet } = useChatImageLibraryContext();
  const { downloadImage } = useImageDownload();
  const requestDelete = useDeleteLibraryImage();
  // Starts one window height down, out of sight: at 800 high the sheet travels from 800 to 0.
  const offset = useSharedValue(height);
  const [isLeaving, setLeaving] = useState(false);
  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  useEffect(() => {
    offset.set(withTiming(0, SLIDE));
  }, [offset]);

  function close() {
    // A second press during the slide would start another animation and report the closing twice.
    if (isLeaving) return;
    setLeaving(true);
    // The height is that of the latest render, so the sheet still leaves the window fully after a
    // resize.
    void animateTo(offset, height, SLIDE).then(onCloseImageDetailSheet);
  }

  // Must stay below the hooks, which have to run on every render.
  if (!selectedImage) return null;
  // Deleting is offered when `generatedImageInfo` exists, since the delete hook takes its ids from
  // there. Downloading depends on `isCollected` alone.
  const { imageUrl, isCollected, generatedImageInfo } = selectedImage;
  return (
    <Animated.View
      role="dialog"
      aria-modal
      aria-label="이미지 크게 보기"
      tabIndex={-1}
      style={[layout.absoluteFill, styles.sheet, slideStyle]}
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
