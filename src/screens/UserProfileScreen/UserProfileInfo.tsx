/*
 * Draws the identity block at the head of a profile: picture, nickname, badge, creator chip and
 * follow counts. UserProfileInfo reads them from the userProfile record and holds no state of its
 * own. Pressing the badge runs showBadge, which logs the click and then opens the bottom sheet
 * with the same badge record. The counts go through ProfileCount, which acts as a button only when
 * it is given a handler, so ownership is decided here by passing or withholding onPress.
 */
import dayjs from "dayjs";
import { StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { CertifiedCreatorIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { useVelvikBottomSheet } from "@/components/common/sheets/VelvikBottomSheet";
import {
  RepresentativeBadge,
  RepresentativeBadgeRank,
  RepresentativeBadgeTitle,
} from "@/components/profile/RepresentativeBadge";
import type { RepresentativeBadge as BadgeRecord, UserProfile } from "@/features/userProfile/records";
import { Analytics } from "@/services/analytics/Analytics";

/** Explains how the user has earned the badge. */
function RepresentativeBadgeBottomSheet({
  representativeBadge: { url, title, titleColors, rank, description, receivedAt },
}: {
  representativeBadge: BadgeRecord;
}) {
  // The date line is left out when receivedAt is missing, so a badge without one still gets a
  // complete sheet. dayjs formats in the device's local time by default, so the day shown can
  // depend on where the viewer is.
  return (
    <VStack alignItems="center" gap={12} ph={20} pt={8} pb={32}>
      <Image uri={url} width={80} height={80} />
      <Badge type="secondary" label="대표" />
      <HStack alignItems="center" gap={4}>
        <RepresentativeBadgeTitle
          title={title}
          colors={titleColors}
          rank={rank}
          size="lg"
          leading="paragraph"
          weight="bold"
        />
        <RepresentativeBadgeRank rank={rank} colors={titleColors} />
      </HStack>
      <Typo leading="paragraph" textAlign="center" fontColor="lineGray1">
        {description}
      </Typo>
      {receivedAt ? (
        <Typo size="sm" fontColor="lineGray2">
          {dayjs(receivedAt).format("YYYY.MM.DD")}
        </Typo>
      ) : null}
    </VStack>
  );
}

type ProfileCountProps = {
  label: string;
  count: number;
  /** Set on the user's own profile. */
  onPress?: () => void;
};

/**
 * Without onPress the row is disabled and has no button role, so it reads as plain text. The
 * accessibility label drops the separator dot that only serves the eye: "ㆍ 팔로잉" with 12 is
 * announced as "팔로잉 12". The hit area grows by 10 above and below but not sideways, because counts
 * stand next to each other and would otherwise claim each other's touches.
 */
const ProfileCount = ({ label, count, onPress }: ProfileCountProps) => (
  <HStack.Pressable
    disabled={!onPress}
    accessibilityRole={onPress && "button"}
    accessibilityLabel={`${label.replace("ㆍ ", "")} ${count}`}
    hitSlop={{ top: 10, bottom: 10, left: 0, right: 0 }}
    gap={4}
    alignItems="center"
    onPress={onPress}
  >
    <Typo size="sm" leading="none" weight="medium" fontColor="lineGray2">
      {label}
    </Typo>
    <Typo size="sm" leading="none" weight="semibold">
      {count}
    </Typo>
  </HStack.Pressable>
);

type UserProfileInfoProps = {
  userProfile: UserProfile;
  isMyProfile: boolean;
  onPressBadgeStat: () => void;
  onPressFollowerStat: () => void;
  onPressFollowingStat: () => void;
};

/**
 * Shared by the picture and its fallback so that the text beside them does not shift. Half of it,
 * 30, as the radius makes both of them circles.
 */
const IMAGE_SIZE = 60;

/**
 * Keeps the creator chip as wide as its content, where a column would by default stretch it across
 * the whole row.
 */
const styles = StyleSheet.create({ chip: { alignSelf: "flex-start" } });

export function UserProfileInfo({
  userProfile,
  isMyProfile,
  onPressBadgeStat,
  onPressFollowerStat,
  onPressFollowingStat,
}: UserProfileInfoProps) {
  const { show } = useVelvikBottomSheet();
  const { nickname, profileImage, representativeBadge: badge, isCertifiedCreator } = userProfile;
  // These defaults replace undefined only; a null would pass through. The follow counts are shown
  // even at 0, while the badge count appears only above 0, only on the user's own profile and only
  // beside a representative badge.
  const { followerCount = 0, followingCount = 0, successAssignmentsCount = 0 } = userProfile;

  // The guard is needed for the types: the badge check around the button does not narrow the value
  // inside this function.
  function showBadge() {
    if (!badge) return;
    // Logged before the sheet opens, with the badge's description sent as sub_title and the
    // viewer's ownership as is_owner.
    Analytics.logEvent("click_profile_title_badge", {
      feature_name: "profile",
      is_owner: isMyProfile,
      screen_name: "UserProfileScreen",
      service_detail: "chat",
      sub_title: badge.description,
      title: badge.title,
    });
    show({ Component: <RepresentativeBadgeBottomSheet representativeBadge={badge} /> });
  }

  // A missing or empty image origin falls back to the plain accent circle.
  return (
    <HStack gap={12} alignItems="center">
      {profileImage?.origin ? (
        <Image
          uri={profileImage.origin}
          width={IMAGE_SIZE}
          height={IMAGE_SIZE}
          borderRadius={IMAGE_SIZE / 2}
          borderWidth={1}
        />
      ) : (
        <VStack width={IMAGE_SIZE} height={IMAGE_SIZE} borderRadius={IMAGE_SIZE / 2} bgColor="accent" />
      )}
      <VStack flex={1} gap={8}>
        <Typo size="lg" leading="none" weight="semibold" numberOfLines={1} role="heading">
          {nickname}
        </Typo>
        {badge && (
          <HStack alignItems="center">
            <Pressable
              pressedEffect
              accessibilityRole="button"
              accessibilityLabel={`대표 배지 ${badge.title}`}
              hitSlop={8}
              onPress={showBadge}
            >
              <RepresentativeBadge
                image={badge.url}
                title={badge.title}
                colors={badge.titleColors}
                rank={badge.rank}
                size="md"
                leading="none"
                weight="medium"
              />
            </Pressable>
            {isMyProfile && successAssignmentsCount > 0 && (
              <ProfileCount label="ㆍ 배지" count={successAssignmentsCount} onPress={onPressBadgeStat} />
            )}
          </HStack>
        )}
        {isCertifiedCreator && (
          <Badge
            size="medium"
            label="공식 크리에이터"
            textColor="brand"
            bgColor="brandForeground"
            leftElement={
              <ThemedIcon color="brand" width={12}>
                <CertifiedCreatorIcon />
              </ThemedIcon>
            }
            style={styles.chip}
          />
        )}
        <HStack alignItems="center">
          <ProfileCount
            label="팔로워"
            count={followerCount}
            onPress={isMyProfile ? onPressFollowerStat : undefined}
          />
          <ProfileCount
            label="ㆍ 팔로잉"
            count={followingCount}
            onPress={isMyProfile ? onPressFollowingStat : undefined}
          />
        </HStack>
      </VStack>
    </HStack>
  );
}
