import { type PressableProps, StyleSheet, View, type ViewStyle } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Image } from "@/components/common/images/Image";
import { useUserProfileNavigation } from "@/features/userProfile/useUserProfileNavigation";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { TAVIO_ORIGINAL_LOGO_IMAGE_URL, TAVIO_ORIGINAL_STRIP_IMAGE_URL } from "@/services/links/images";

/** The official account of the originals programme. */
export const TAVIO_ORIGINAL_PROFILE_UID = "tavio-originals";

type Props = {
  /** The cover's width: a narrow one gets a strip along its lower edge in place of the logo. */
  imageWidth: number;
  forceBadgeWidth?: number;
  /** How far the badge reaches in from the cover's edges. */
  positionOffset?: number;
  borderRadius?: number;
  enableTavioOfficialProfileLink?: boolean;
  originalBadgeClickEventParams?: EventProperties;
  forceSmall?: boolean;
};

const SMALL_COVER = 96;

const styles = StyleSheet.create({ badge: { position: "absolute" } });

function getLogo({ imageWidth, forceBadgeWidth, positionOffset = 0 }: Props) {
  const width = forceBadgeWidth ?? imageWidth * 0.59;
  const place: ViewStyle = { top: -positionOffset, left: -positionOffset };
  return { picture: { uri: TAVIO_ORIGINAL_LOGO_IMAGE_URL, width, height: (width * 44) / 119 }, place };
}

function getStrip({ imageWidth, positionOffset = 0, borderRadius = 0 }: Props) {
  const width = imageWidth - 2 * positionOffset;
  const radius = Math.max(borderRadius - positionOffset, 0);
  const corners = { borderBottomLeftRadius: radius, borderBottomRightRadius: radius };
  const place: ViewStyle = { bottom: positionOffset, left: positionOffset, right: positionOffset };
  return { picture: { uri: TAVIO_ORIGINAL_STRIP_IMAGE_URL, width, height: width / 4, ...corners }, place };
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

/** Marks a cover as a work of the originals programme. */
export function TavioOriginalBadge({
  enableTavioOfficialProfileLink = false,
  originalBadgeClickEventParams = {},
  forceSmall = false,
  ...props
}: Props) {
  const isSmall = forceSmall || props.imageWidth < SMALL_COVER;
  const { picture, place } = isSmall ? getStrip(props) : getLogo(props);
  const style = [styles.badge, place];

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
