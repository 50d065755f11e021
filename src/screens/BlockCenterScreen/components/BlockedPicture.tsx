/*
 * Draws the picture for a blocked entry, with a shape that depends on its category. Tags get a
 * round icon, stories a portrait cover, and the other categories a square image.
 */
import Hash from "lucide-react-native/icons/hash";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import type { BlockCategory, BlockedItem } from "@/features/blocks/records";

type Props = { type: BlockCategory; item: BlockedItem };

/**
 * Shared by the frame, the thumbnail and the badge's width, so that they stay in step.
 */
const COVER = { width: 73, height: 103 };
/**
 * Both sides of the square image, and the width from which the original badge is laid out.
 */
const SIDE = 74;

export function BlockedPicture({ type, item }: Props) {
  // `portraitImage` and `blockId` matter only for stories. The tag branch reads none of these
  // fields, so a tag needs no image.
  const { blockId, displayImage, portraitImage, original } = item;
  if (type === "tag")
    return (
      <HStack
        width={40}
        height={40}
        borderRadius={20}
        bgColor="accent"
        alignItems="center"
        justifyContent="center"
      >
        <ThemedIcon color="primary" width={24}>
          <Hash />
        </ThemedIcon>
      </HStack>
    );
  if (type === "story")
    return (
      <VStack {...COVER} borderRadius={8} borderWidth={1} borderColor="border" overflow="hidden">
        <PortraitThumbnail
          {...COVER}
          borderRadius={8}
          profileImage={displayImage}
          portraitImage={portraitImage}
          recyclingKey={`block-story-${blockId}`}
        />
        {original?.isOriginal && (
          <TavioOriginalBadge imageWidth={COVER.width} positionOffset={-1} borderRadius={8} />
        )}
      </VStack>
    );
  // Without a `displayImage` the address is undefined, and the accent background marks the place.
  return (
    <VStack borderRadius={8} bgColor="accent">
      <Image uri={displayImage?.w600} width={SIDE} height={SIDE} borderRadius={8} />
      {original?.isOriginal && <TavioOriginalBadge imageWidth={SIDE} positionOffset={1} borderRadius={8} />}
    </VStack>
  );
}
