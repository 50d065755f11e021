/*
 * Renders a story as a pressable card with a portrait cover, an optional original badge, the name
 * and an optional description. The parent dictates the width, and the cover's height follows from
 * it. Selection is left to `onPress`.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { CommonImage } from "@/components/common/images/CommonImage";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import type { Story } from "@/features/content/records";
import { getProfileImageUrl } from "@/services/links/getProfileImageUrl";

type Props = { story: Story; width: number; onPress: () => void };

/**
 * Shared by the clipping box, the image and the badge, so that their corners coincide.
 */
const RADIUS = 8;

/**
 * The portrait is preferred, with the profile image used when it is null or undefined. The cover
 * is 2:3, so a width of 120 gives a height of 180. A layout that positions something over the
 * cover relies on this ratio.
 */
export function AttendanceRecommendCard({ story, width, onPress }: Props) {
  return (
    <VStack.Pressable role="link" aria-label={story.name} width={width} gap={6} onPress={onPress}>
      <VStack borderRadius={RADIUS} overflow="hidden">
        <CommonImage
          uri={getProfileImageUrl({ profileImage: story.portraitImage ?? story.profileImage })}
          width={width}
          height={width * 1.5}
          resizeMode="cover"
          borderRadius={RADIUS}
          borderWidth={1}
          noAnimation
          recyclingKey={`attendance-recommend-${story._id}`}
        />
        {story.original?.isOriginal ? (
          <TavioOriginalBadge
            imageWidth={width}
            forceBadgeWidth={55}
            positionOffset={1}
            borderRadius={RADIUS}
          />
        ) : null}
      </VStack>
      <Typo size="sm" weight="semibold" numberOfLines={1}>
        {story.name}
      </Typo>
      {story.simpleDescription ? (
        <Typo size="xs" leading="paragraph" fontColor="lineGray2" numberOfLines={2}>
          {story.simpleDescription}
        </Typo>
      ) : null}
    </VStack.Pressable>
  );
}
