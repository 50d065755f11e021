/*
 * Shows a work's square image with a like pill in the lower right corner and, for originals, a
 * badge on top. The like state comes entirely from the props: a press only calls `onPressLike`,
 * and the parent has to pass the new `isLiked` and `likeCount`.
 */
import Heart from "lucide-react-native/icons/heart";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { TavioOriginalBadge } from "@/components/story/cards/TavioOriginalBadge";
import { formatNumberWithMillion } from "@/lib/formatNumber";
import { DEFAULT_CHARACTER_IMAGE_URL } from "@/services/links/images";

type Props = {
  /**
   * The default image replaces only `undefined`; an empty string is passed on as it is.
   */
  uri?: string;
  isOriginal?: boolean;
  imageLength: number;
  /**
   * Fills the heart and, if the pill can be pressed, is announced as its pressed state.
   */
  isLiked: boolean;
  likeCount: number;
  /**
   * Used only in the event sent for a press on the original badge.
   */
  characterId?: string;
  /**
   * Without it the pill is disabled and loses its button role, so it serves as a plain count.
   */
  onPressLike?: () => void;
};

const styles = StyleSheet.create({
  pill: {
    position: "absolute",
    right: 16,
    bottom: 16,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 30,
  },
});

/** Square image of a work, with its like button. */
export function CharacterImage({
  uri = DEFAULT_CHARACTER_IMAGE_URL,
  isOriginal = false,
  imageLength,
  isLiked,
  likeCount,
  characterId,
  onPressLike,
}: Props) {
  const { colors } = useColors();
  // The badge is sized by the window, not by the image: in a window 400 wide it gets 120, whatever
  // `imageLength` is.
  const { width } = useWindowFrame();
  // Formatted once, so that the visible count and the accessibility label agree.
  const likes = formatNumberWithMillion(likeCount);
  return (
    <View style={{ width: imageLength, alignSelf: "center" }}>
      <Image uri={uri} width={imageLength} height={imageLength} />
      <Pressable
        disabled={!onPressLike}
        {...(onPressLike && { accessibilityRole: "button", "aria-pressed": isLiked })}
        accessibilityLabel={`좋아요 ${likes}`}
        onPress={onPressLike}
        style={[styles.pill, { backgroundColor: colors.card }]}
      >
        <ThemedIcon width={20}>
          <Heart fill={isLiked ? colors.primary : "none"} />
        </ThemedIcon>
        <Typo leading="none" weight="medium">
          {likes}
        </Typo>
      </Pressable>
      {isOriginal && (
        <TavioOriginalBadge
          imageWidth={imageLength}
          forceBadgeWidth={width * 0.3}
          enableTavioOfficialProfileLink
          originalBadgeClickEventParams={{
            character_id: characterId,
            is_for_funnel: false,
            service_detail: "story_detail",
          }}
        />
      )}
    </View>
  );
}
