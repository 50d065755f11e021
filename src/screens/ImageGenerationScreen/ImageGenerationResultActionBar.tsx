/*
 * Draws the row of buttons that floats over the bottom of a finished image. It holds no state: a
 * press hands the job's id, the current image or the whole job on to a handler in `actions`, and
 * the heart follows `currentImage`, so a like shows once the parent passes an updated record. The
 * handlers are called as optional, so a button without one still appears but does nothing.
 */
import Download from "lucide-react-native/icons/download";
import Heart from "lucide-react-native/icons/heart";
import Trash2 from "lucide-react-native/icons/trash-2";
import WandSparkles from "lucide-react-native/icons/wand-sparkles";
import X from "lucide-react-native/icons/x";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";
import type {
  GeneratedImage,
  ImageGenerationResult,
  ImageGenerationType,
} from "@/features/imageGeneration/records";
import type { ResultActions } from "./useResultActions";

type Props = {
  imageGenerationResult: ImageGenerationResult;
  currentImage: GeneratedImage;
  /** Includes deleted images. */
  imageCount: number;
  tabType: ImageGenerationType;
  actions: ResultActions;
};

/**
 * The container spans the full width to centre the bar, and "box-none" lets touches beside the bar
 * reach what lies below while the buttons still take theirs.
 */
const styles = StyleSheet.create({
  container: {
    position: "absolute",
    right: 0,
    bottom: 20,
    left: 0,
    alignItems: "center",
    pointerEvents: "box-none",
  },
  bar: { flexDirection: "row", gap: 12, padding: 10, borderRadius: 12, overflow: "hidden" },
});

export function ImageGenerationResultActionBar({
  imageGenerationResult,
  currentImage,
  imageCount,
  tabType,
  actions,
}: Props) {
  const { colors } = useColors();
  const { generationId } = imageGenerationResult;
  const { isLiked } = currentImage;
  // A plain function that returns an element, not a component: defined as a component in here, it
  // would get a new type on each render and remount its button. `isOn` is passed for the like
  // button alone; for the others it stays undefined, so they are not announced as toggles.
  const button = (label: string, icon: ReactNode, onPress: () => void, isOn?: boolean) => (
    <ThemedIcon.Pressable
      role="button"
      aria-label={label}
      aria-pressed={isOn}
      hitSlop={6}
      width={20}
      color="whiteAllMode"
      onPress={onPress}
    >
      {icon}
    </ThemedIcon.Pressable>
  );
  return (
    <View style={styles.container}>
      <View
        role="toolbar"
        aria-label="이미지 메뉴"
        style={[styles.bar, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}
      >
        {button(
          "좋아요",
          <Heart fill={isLiked ? colors.whiteAllMode : "none"} />,
          () => actions.onLikeImage?.(generationId, currentImage),
          isLiked,
        )}
        {button("저장하기", <Download />, () => actions.onDownloadImage?.(currentImage))}
        {button("변형하기", <WandSparkles />, () =>
          actions.onMoveToVariant?.({ currentImage, imageGenerationResult }),
        )}
        {tabType === "variation" && button("원본 이미지 빼기", <X />, () => actions.onRemoveCurrentImage?.())}
        {button("삭제하기", <Trash2 />, () =>
          actions.onDeleteImage?.(generationId, currentImage, imageCount),
        )}
      </View>
    </View>
  );
}
