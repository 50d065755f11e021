/*
 * Draws one recommended story as a card: a picture over a dimmed, blurred backdrop, with the texts
 * and the chat button laid over its lower part. The card derives the picture's sizes from its own
 * width and hands them to the thumbnail, which only arranges the layers. The lower part is
 * positioned absolutely and rendered last, so it covers the bottom of the picture. A gradient
 * behind the texts blends the picture into the solid area that holds the button. Pressing the
 * button calls onPressCta; the card keeps no state.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { StoryBadge } from "@/components/content/CoverBadges";
import { CreatorInfo } from "@/components/content/CreatorInfo";
import type { Story } from "@/features/content/records";
import type { ImageSet } from "@/lib/ImageSet";
import { getBlurImageUrl, getProfileImageUrl } from "@/services/links/imageUrls";

/**
 * The sizes come ready from the card, so they must agree with each other there. Whether
 * portraitImage is present decides which of the two inner layouts is drawn.
 */
type RecommendCharacterItemThumbnailProps = {
  profileImage?: ImageSet;
  portraitImage?: ImageSet;
  containerWidth: number;
  containerHeight: number;
  backgroundBlurImageHeight: number;
  innerImageWidth: number;
  innerImageHeight: number;
};

/**
 * Pins a view to all four edges and takes it out of the layout flow, so backdrop and veil stack up
 * without pushing the inner picture down. The const assertion keeps position a literal, as the
 * style types require.
 */
const fill = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 } as const;
const thumbnailStyles = StyleSheet.create({
  frame: { alignItems: "center", overflow: "hidden" },
  fill,
  veil: { ...fill, backgroundColor: "#000000", opacity: 0.6 },
  inner: { marginTop: 24, borderRadius: 8, overflow: "hidden", justifyContent: "center" },
});

/** The image on a blurred copy of itself. */
function RecommendCharacterItemThumbnail({
  profileImage,
  portraitImage,
  containerWidth,
  containerHeight,
  backgroundBlurImageHeight,
  innerImageWidth,
  innerImageHeight,
}: RecommendCharacterItemThumbnailProps) {
  // Made from the profile image even when a portrait is shown in front. Without a portrait it also
  // fills the inner frame behind the square profile image: in a frame of 250 by 375 the square is
  // 250 high and centred, which leaves 62.5 of blur above and below it.
  const blurred = getBlurImageUrl(profileImage);
  return (
    <View style={[thumbnailStyles.frame, { width: containerWidth, height: containerHeight }]}>
      <View style={thumbnailStyles.fill}>
        <Image uri={blurred} width={containerWidth} height={backgroundBlurImageHeight} />
      </View>
      <View style={thumbnailStyles.veil} />
      <View style={[thumbnailStyles.inner, { width: innerImageWidth, height: innerImageHeight }]}>
        {portraitImage ? (
          <Image
            uri={getProfileImageUrl({ profileImage: portraitImage })}
            width={innerImageWidth}
            height={innerImageHeight}
          />
        ) : (
          <>
            <View style={thumbnailStyles.fill}>
              <Image uri={blurred} width={innerImageWidth} height={innerImageHeight} />
            </View>
            <Image
              uri={getProfileImageUrl({ profileImage })}
              width={innerImageWidth}
              height={innerImageWidth}
            />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * onPressCta takes no arguments, so the parent has to bind the story and its position itself.
 */
type RecommendCharacterItemProps = {
  width: number;
  height: number;
  character: Story;
  onPressCta: () => void;
};

const BADGE_SIDE = 104;
/**
 * The same colour as the foot's #1A1918 (1A = 26, 19 = 25, 18 = 24). Change both together, or an
 * edge appears where the gradient meets the foot.
 */
const GRADIENT_RGB = "26, 25, 24";
/**
 * Colours and locations pair up by position, so both lists need the same length. The gradient is
 * clear at the top, half opaque at 10% and solid from 40% down: in a block 200 high, that is at 20
 * and 80.
 */
const GRADIENT = {
  colors: [0, 0.5, 1].map((alpha) => `rgba(${GRADIENT_RGB}, ${alpha})`),
  locations: [0, 0.1, 0.4],
};

/**
 * The large top padding of texts gives the gradient room to fade in above the words. In the title
 * row only the name may shrink; the creator keeps its width up to 45% of the row, so a long name
 * wraps instead of pushing it out.
 */
const itemStyles = StyleSheet.create({
  card: { flex: 1, borderWidth: 2, borderRadius: 12, overflow: "hidden" },
  lower: { position: "absolute", left: 0, right: 0, bottom: 0 },
  texts: { paddingTop: 96, paddingHorizontal: 16, paddingBottom: 16 },
  name: { flexShrink: 1 },
  creator: { flexShrink: 0, maxWidth: "45%" },
  tags: { opacity: 0.6 },
  foot: { paddingHorizontal: 16, paddingBottom: 24, backgroundColor: "#1A1918" },
});

export function RecommendCharacterItem({
  width,
  height,
  character,
  onPressCta,
}: RecommendCharacterItemProps) {
  const { colors } = useColors();
  // Only the first badge is drawn, and none when the list is absent or empty. A missing creator
  // gives an empty name. Tags become one line, so ["a", "b"] reads "#a #b".
  const { name, introduce, tags, creator, profileImage, portraitImage, badges } = character;
  // Two thirds of the width in a 2:3 shape makes the picture as high as the card is wide: 375
  // gives 250 by 375. The backdrop adds 48 to that, the picture's top margin of 24 and as much
  // again below it, so 423.
  const innerWidth = (width * 2) / 3;
  const innerHeight = innerWidth * 1.5;
  return (
    <View style={[itemStyles.card, { width, borderColor: colors.lineGray3 }]}>
      <RecommendCharacterItemThumbnail
        profileImage={profileImage}
        portraitImage={portraitImage}
        containerWidth={width}
        containerHeight={height}
        backgroundBlurImageHeight={innerHeight + 48}
        innerImageWidth={innerWidth}
        innerImageHeight={innerHeight}
      />
      {badges?.[0] && <StoryBadge badge={badges[0]} side={BADGE_SIDE} />}
      <View style={itemStyles.lower}>
        <LinearGradient {...GRADIENT} style={itemStyles.texts}>
          <HStack alignItems="center" justifyContent="space-between" gap={8}>
            <Typo
              size="xl"
              leading="paragraph"
              weight="bold"
              fontColor="whiteAllMode"
              numberOfLines={2}
              style={itemStyles.name}
            >
              {name}
            </Typo>
            <CreatorInfo
              type="text"
              name={creator?.nickname ?? ""}
              isCertified={creator?.isCertifiedCreator}
              showAddressIcon={false}
              textColor="whiteAllMode"
              style={itemStyles.creator}
            />
          </HStack>
          <Typo size="sm" leading="paragraph" fontColor="whiteAllMode" numberOfLines={2} mt={8}>
            {introduce}
          </Typo>
          <Typo
            size="xs"
            leading="paragraph"
            fontColor="whiteAllMode"
            numberOfLines={1}
            mt={2}
            style={itemStyles.tags}
          >
            {tags.map((tag) => `#${tag}`).join(" ")}
          </Typo>
        </LinearGradient>
        <View style={itemStyles.foot}>
          <Button fullWidth size="large" variant="brand" label="대화하기" onPress={onPressCta} />
        </View>
      </View>
    </View>
  );
}
