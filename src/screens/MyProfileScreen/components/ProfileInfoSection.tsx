/*
 * Draws the profile row, which is one large button: picture, name with an optional creator badge,
 * follow counts and a chevron. It can be drawn before the profile is known, because LateText gets
 * undefined for the texts that are still missing.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { CertifiedCreatorIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { LateText } from "@/components/common/visuals/ShimmerSkeleton";

/**
 * The profile values are optional because the row is drawn before they arrive; the press handler
 * is required from the start.
 */
export type ProfileInfoSectionProps = {
  profileImageUrl?: string;
  profileName?: string;
  followerCount?: number;
  followingCount?: number;
  isCreator?: boolean;
  onPressUserProfile: () => void;
};

/**
 * Side of the picture. Half of it, 26, is the radius of both the image and the coloured backing,
 * so the two circles coincide.
 */
const FACE = 52;

/**
 * `flexShrink` lets a long name give way, so that the badge beside it keeps its room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  name: { flexShrink: 1 },
});

/**
 * The follower count alone decides whether the count line is ready. With 12 followers and no
 * following count, the default gives "팔로워 12명 • 팔로잉 0명"; with no follower count the line stays
 * undefined, whatever the other is.
 */
export const ProfileInfoSection = ({
  profileImageUrl,
  profileName,
  followerCount,
  followingCount = 0,
  isCreator = false,
  onPressUserProfile,
}: ProfileInfoSectionProps) => (
  <Pressable pressedEffect accessibilityRole="button" style={styles.row} onPress={onPressUserProfile}>
    <VStack borderRadius={FACE / 2} bgColor="accent">
      <Image
        uri={profileImageUrl}
        width={FACE}
        height={FACE}
        borderRadius={FACE / 2}
        accessibilityLabel={`${profileName ?? ""} 프로필 사진`}
      />
    </VStack>
    <VStack flex={1} gap={6}>
      <HStack gap={4} alignItems="center">
        <LateText size="lg" weight="semibold" numberOfLines={1} style={styles.name} barWidth={80}>
          {profileName}
        </LateText>
        {isCreator && (
          <ThemedIcon color="brandStroke" width={20}>
            <CertifiedCreatorIcon aria-label="공식 크리에이터" />
          </ThemedIcon>
        )}
      </HStack>
      <LateText size="sm" fontColor="mutedForeground" barWidth={140}>
        {followerCount === undefined ? undefined : `팔로워 ${followerCount}명 • 팔로잉 ${followingCount}명`}
      </LateText>
    </VStack>
    <ThemedIcon color="lineGray1" width={20}>
      <ChevronRight />
    </ThemedIcon>
  </Pressable>
);
