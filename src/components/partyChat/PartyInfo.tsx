/*
 * Draws the small visual parts that describe a party and its members: counts, names, profile
 * pictures, story covers, the host's crown and the background. The parts are independent and hold
 * no state of their own. Their data comes in as props, while colours come from the theme or, for
 * the ring round a profile picture, from the style of the party's chat model. The background
 * picture is chosen by whether the theme is dark.
 */
import Crown from "lucide-react-native/icons/crown";
import Users from "lucide-react-native/icons/users";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { layout } from "@/components/common/layouts/layout";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import { useGetChatModelStyle } from "@/features/chat/models";
import { ModelServiceType } from "@/features/chat/records";
import type { Story } from "@/features/content/records";
import { getPartyPicture } from "@/features/partyChat/profiles";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { CachedImage } from "@/platform/CachedImage";

/**
 * Both numbers appear twice, in opposite order: 3 members of 8 places show as "3/8", while the
 * accessibility label names the 8 first. The row is one accessible element, so the icon and text
 * aren't read separately.
 */
type MemberCountFieldProps = Pick<PartyChatInfo, "currentMemberCount" | "maxMemberCount">;

/** Number of members and places. */
export const MemberCountField = ({ currentMemberCount, maxMemberCount }: MemberCountFieldProps) => (
  <HStack
    alignItems="center"
    gap={4}
    accessible
    accessibilityLabel={`${maxMemberCount}명 중 ${currentMemberCount}명 참여`}
  >
    <ThemedIcon color="lineGray2" width={12}>
      <Users />
    </ThemedIcon>
    <Typo size="xs" leading="none" weight="medium" fontColor="lineGray2">
      {`${currentMemberCount}/${maxMemberCount}`}
    </Typo>
  </HStack>
);

type NicknameFieldProps = Pick<TypoProps, "size" | "leading" | "weight"> & {
  nickname: string;
  /** Shows a crown. */
  isManager?: boolean;
};

/**
 * Set on both the row and the text. Flex items don't shrink by default in React Native, so without
 * it a long name would overflow instead of being cut to one line.
 */
const nicknameStyles = { name: { flexShrink: 1 } } as const;

/**
 * Leaving out isManager, or passing undefined, shows the crown; pass false to hide it.
 */
export const NicknameField = ({
  nickname,
  isManager = true,
  size = "base",
  leading = "none",
  weight = "semibold",
}: NicknameFieldProps) => (
  <HStack alignItems="center" gap={2} style={nicknameStyles.name}>
    {isManager && (
      <ThemedIcon color="brand" width={20}>
        <Crown aria-label="방장" />
      </ThemedIcon>
    )}
    <Typo size={size} leading={leading} weight={weight} numberOfLines={1} style={nicknameStyles.name}>
      {nickname}
    </Typo>
  </HStack>
);

type ProfileImageFieldProps = {
  imageUrl?: string;
  /** The party's chat model, which sets the colours of the ring. */
  chatModelId?: string;
};

const IMAGE_SIZE = 72;
/**
 * Four more than the picture, which leaves a ring 2 wide on each side.
 */
const RING_SIZE = 76;
/**
 * Stands in for either gradient colour when the model's style doesn't give one.
 */
const WHITE = "#FFFFFF";

/**
 * The padding is (76 - 72) / 2 = 2 and centres the picture in the gradient. A radius of 38, half
 * the ring, makes it a circle.
 */
const imageStyles = StyleSheet.create({
  ring: { width: RING_SIZE, height: RING_SIZE },
  gradient: {
    width: RING_SIZE,
    height: RING_SIZE,
    borderRadius: RING_SIZE / 2,
    padding: (RING_SIZE - IMAGE_SIZE) / 2,
  },
  modelIcon: { position: "absolute", top: 1, right: 1 },
});

/** Profile image of a member, or of a party's story. */
export function ProfileImageField({ imageUrl, chatModelId }: ProfileImageFieldProps) {
  // Runs before the early return below, even without a chat model, because hooks must be called in
  // the same order on each render.
  const style = useGetChatModelStyle({ chatModelId, serviceType: ModelServiceType.PARTY_CHAT });
  const image = (
    <Image
      uri={imageUrl}
      width={IMAGE_SIZE}
      height={IMAGE_SIZE}
      borderRadius={IMAGE_SIZE / 2}
      borderWidth={1}
      borderColor={chatModelId ? "whiteAllMode" : "lineGray3"}
    />
  );
  // Without a model the result is the bare picture, 72 wide rather than 76, so layouts must allow
  // for both sizes.
  if (!chatModelId) return image;
  // The style can be undefined, and the empty object then lets the defaults apply. endColor gets
  // no default here, so that the background below is set only when the model has one.
  const { startColor = WHITE, endColor } = style?.styleProperties.gradientStyle ?? {};
  return (
    <View style={imageStyles.ring}>
      <LinearGradient
        colors={[startColor, endColor ?? WHITE]}
        style={[imageStyles.gradient, endColor !== undefined && { backgroundColor: endColor }]}
      >
        {image}
      </LinearGradient>
      <View style={imageStyles.modelIcon}>
        <Image uri={style?.assets.icon.round} width={20} height={20} />
      </View>
    </View>
  );
}

/**
 * width, height and borderRadius are collected as shape and passed on together to the frame and
 * the picture.
 */
type PartyChatItemThumbnailProps = Partial<Pick<Story, "profileImage" | "portraitImage">> & {
  isOriginal: boolean;
  width: number;
  height: number;
  borderRadius: number;
  tavioOriginalPositionOffset?: number;
};

/**
 * Clips the picture and the badge to the rounded corners of the frame.
 */
const thumbnailStyles = StyleSheet.create({ cover: { borderWidth: 1, overflow: "hidden" } });

/**
 * Whatever isn't named before ...shape lands in the frame's style and in the props of
 * PortraitThumbnail, so name any new prop that isn't part of the shape.
 */
export const PartyChatItemThumbnail = ({
  profileImage,
  portraitImage,
  isOriginal,
  tavioOriginalPositionOffset = 0,
  ...shape
}: PartyChatItemThumbnailProps) => (
  <View style={[thumbnailStyles.cover, shape, { borderColor: useColors().colors.border }]}>
    <PortraitThumbnail profileImage={profileImage} portraitImage={portraitImage} {...shape} />
    {isOriginal && (
      <TavioOriginalBadge
        imageWidth={shape.width}
        borderRadius={shape.borderRadius}
        positionOffset={tavioOriginalPositionOffset}
      />
    )}
  </View>
);

/**
 * Placed against the parent's box. The top offset is missing here because it depends on the size
 * of the crown.
 */
const crownStyles = StyleSheet.create({
  container: { position: "absolute", left: -2, transform: [{ rotate: "-20deg" }] },
});

/** Crown on the host's profile image. */
export function ManagerMark({ size }: { size: number }) {
  // The crown rises by a third of its size: a size of 24 gives a top of -8. The same colour for
  // stroke and fill makes it solid.
  const { colors } = useColors();
  return (
    <View role="img" aria-label="방장" style={[crownStyles.container, { top: -size / 3 }]}>
      <Crown size={size} color={colors.brand} fill={colors.brand} />
    </View>
  );
}

/** Fills its parent, behind the other content. */
export const PartyBackground = () => (
  <CachedImage
    uri={getPartyPicture("bg", useColors().isDark)}
    resizeMode="cover"
    style={layout.absoluteFill}
  />
);
