/*
 * Lays the official badge over a cover, as a logo at the top left or as a strip along the bottom,
 * depending on the cover's width. Both layout helpers return the same pair, picture props and a
 * position, so the component renders either one in the same way. With the link enabled, the badge
 * sits in a pressable that logs the click and then opens the official profile; otherwise it is a
 * plain view.
 */
import { type PressableProps, StyleSheet, View, type ViewStyle } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Image } from "@/components/common/images/Image";
import { useUserProfileNavigation } from "@/features/userProfile/useUserProfileNavigation";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { TAVIO_ORIGINAL_LOGO_IMAGE_URL, TAVIO_ORIGINAL_STRIP_IMAGE_URL } from "@/services/links/images";

/** Official profile of Tavio Originals. */
export const TAVIO_ORIGINAL_PROFILE_UID = "tavio-originals";

type Props = {
  /** Narrow covers show a strip at the bottom instead of the logo. */
  imageWidth: number;
  /**
   * Replaces the logo's usual 59% of the cover's width. The strip ignores it.
   */
  forceBadgeWidth?: number;
  /** Offset from the cover's edges. */
  positionOffset?: number;
  borderRadius?: number;
  enableTavioOfficialProfileLink?: boolean;
  originalBadgeClickEventParams?: EventProperties;
  forceSmall?: boolean;
};

/**
 * Covers narrower than this get the strip; one of exactly 96 still gets the logo.
 */
const SMALL_COVER = 96;

const styles = StyleSheet.create({ badge: { position: "absolute" } });

/**
 * A positive offset moves the logo out past the top and left edges. The height keeps a ratio of
 * 119 : 44, so a cover 200 wide gives a logo 118 wide and about 43.6 high.
 */
function getLogo({ imageWidth, forceBadgeWidth, positionOffset = 0 }: Props) {
  const width = forceBadgeWidth ?? imageWidth * 0.59;
  const position: ViewStyle = { top: -positionOffset, left: -positionOffset };
  return { picture: { uri: TAVIO_ORIGINAL_LOGO_IMAGE_URL, width, height: (width * 44) / 119 }, position };
}

/**
 * Here a positive offset moves the strip inwards, the reverse of the logo. A cover 90 wide with an
 * offset of 5 gives a strip of 80 by 20.
 */
function getStrip({ imageWidth, positionOffset = 0, borderRadius = 0 }: Props) {
  const width = imageWidth - 2 * positionOffset;
  // The inset strip needs a smaller radius to follow the cover's corner: 12 with an offset of 4
  // gives 8. An offset above the radius gives 0, not a negative radius.
  const radius = Math.max(borderRadius - positionOffset, 0);
  const corners = { borderBottomLeftRadius: radius, borderBottomRightRadius: radius };
  const position: ViewStyle = { bottom: positionOffset, left: positionOffset, right: positionOffset };
  return { picture: { uri: TAVIO_ORIGINAL_STRIP_IMAGE_URL, width, height: width / 4, ...corners }, position };
}

function OfficialProfileLink({
  clickEventParams,
  ...props
}: Pick<PressableProps, "children" | "style"> & { clickEventParams: EventProperties }) {
  const openUserProfile = useUserProfileNavigation();
  return (
    <Pressable
      {...props}
      role="link"
      aria-label="타비오 오리지널 프로필"
      onPress={() => {
        Analytics.logEvent("click_tavio_original_logo", clickEventParams);
        openUserProfile({ zorliUid: TAVIO_ORIGINAL_PROFILE_UID, isWithdrawn: false });
      }}
    />
  );
}

/** Badge of Tavio Originals on a cover. */
export function TavioOriginalBadge({
  enableTavioOfficialProfileLink = false,
  originalBadgeClickEventParams = {},
  forceSmall = false,
  ...props
}: Props) {
  const isSmall = forceSmall || props.imageWidth < SMALL_COVER;
  const { picture, position } = isSmall ? getStrip(props) : getLogo(props);
  const style = [styles.badge, position];

  if (!enableTavioOfficialProfileLink) {
    return (
      <View style={style}>
        <Image {...picture} />
      </View>
    );
  }
  return (
    <OfficialProfileLink clickEventParams={originalBadgeClickEventParams} style={style}>
      <Image {...picture} />
    </OfficialProfileLink>
  );
}
