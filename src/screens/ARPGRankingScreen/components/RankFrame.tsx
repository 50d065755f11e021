/*
 * Draws a character's round picture in one of two sizes and lays a frame over it for ranks 1 to 3.
 */
import { StyleSheet } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Image } from "@/components/common/images/Image";
import { getARPGPictureUrl } from "@/features/arpg/pictures";
import { CachedImage } from "@/platform/CachedImage";

/** Frames of the first three ranks. */
const RANK_FRAME_IMAGE_URL: { [place: number]: string | undefined } = {
  1: getARPGPictureUrl("/tavio/arpg/app/RankFrame1.webp"),
  2: getARPGPictureUrl("/tavio/arpg/app/RankFrame2.webp"),
  3: getARPGPictureUrl("/tavio/arpg/app/RankFrame3.webp"),
};

const styles = StyleSheet.create({ frame: { position: "absolute" } });
/**
 * Each frame is fitted to its picture by hand. In the sheet, 95 wide from -6 ends at 89, which is
 * 9 past the 80 picture. The third frame has its own width, 88, and ends at 82.
 */
const SIZES = {
  row: { picture: 48, frame: { width: 57, height: 60, left: -5, top: -6 }, thirdWidth: 52 },
  sheet: { picture: 80, frame: { width: 95, height: 100, left: -6, top: -10 }, thirdWidth: 88 },
};

type Props = { thumbnail: string; rank: number; size: keyof typeof SIZES };

/** Round picture of a character. The first three ranks have a frame. */
export function RankFrame({ thumbnail, rank, size }: Props) {
  const { picture, frame, thirdWidth } = SIZES[size];
  // A rank without an entry gives undefined, which leaves the frame out.
  const uri = RANK_FRAME_IMAGE_URL[rank];
  return (
    <VStack>
      <Image uri={thumbnail} width={picture} height={picture} borderRadius={picture / 2} />
      {uri && (
        <CachedImage
          uri={uri}
          resizeMode="contain"
          style={[styles.frame, frame, rank === 3 && { width: thirdWidth }]}
        />
      )}
    </VStack>
  );
}
