/*
 * Draws one square, pressable library tile, with a lock overlay and a different accessibility
 * label while the image is not yet collected. A locked tile can still be pressed.
 */
import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Image } from "@/components/common/images/Image";
import { OverlayWithLockIcon } from "@/components/common/images/OverlayWithLockIcon";
import type { CollectedImage } from "@/features/collectedImages/records";

type Props = { image: CollectedImage; side: number; onPress: () => void };

/**
 * Without the clipping, the picture and overlay would show square corners.
 */
const styles = StyleSheet.create({ tile: { borderRadius: 12, overflow: "hidden" } });

export const LibraryImage = ({ image: { imageUrl, isCollected }, side, onPress }: Props) => (
  <Pressable
    testID="library-image"
    role="button"
    accessibilityLabel={isCollected ? "모은 이미지" : "아직 모으지 못한 이미지"}
    pressedEffect
    onPress={onPress}
    style={[styles.tile, { width: side, height: side }]}
  >
    <Image uri={imageUrl} width={side} height={side} />
    {!isCollected && <OverlayWithLockIcon />}
  </Pressable>
);
