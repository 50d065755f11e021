/*
 * Shows the user's own picture, name, introduction and follow counts, or a block of fixed height
 * while there is no profile. useMyProfile supplies the data, the failure flag and the retry that
 * the button in that block calls, so a successful retry leads back to the first branch.
 */
import { Image } from "expo-image";
import { StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useMyProfile } from "@/features/userProfile/useMyProfile";
import { formatNumberWithMillion } from "@/lib/formatNumber";
import { getProfileImageUrl } from "@/services/links/getProfileImageUrl";

/**
 * The radius is half of the side, 32 of 64, which makes the picture a circle.
 */
const styles = StyleSheet.create({ avatar: { width: 64, height: 64, borderRadius: 32 } });

/**
 * Puts a number before its label. A missing value is passed to the formatter as it is, so
 * formatNumberWithMillion has to accept undefined.
 */
function Count({ label, value }: { label: string; value?: number }) {
  return (
    <HStack gap={4}>
      <Typo size="sm" weight="semibold">
        {formatNumberWithMillion(value)}
      </Typo>
      <Typo size="sm" fontColor="mutedForeground">
        {label}
      </Typo>
    </HStack>
  );
}

export function Profile() {
  const { profile, hasFailed, retry } = useMyProfile();

  // Tested before hasFailed, so a profile that is already at hand stays on screen even if a load
  // has failed; the failure text is for the case with nothing to show.
  if (profile) {
    return (
      <HStack ph={20} pv={16} gap={16} alignItems="center">
        <Image
          source={getProfileImageUrl({ profileImage: profile.profileImage })}
          style={styles.avatar}
          accessibilityLabel={`${profile.nickname} 프로필 사진`}
        />
        <VStack flex={1} gap={4}>
          <Typo size="lg" weight="semibold">
            {profile.nickname}
          </Typo>
          <Typo size="sm" fontColor="mutedForeground" numberOfLines={2}>
            {profile.introduction}
          </Typo>
          <HStack gap={12}>
            <Count label="팔로워" value={profile.followerCount} />
            <Count label="팔로잉" value={profile.followingCount} />
          </HStack>
        </VStack>
      </HStack>
    );
  }
  // A failed load says so; only a load under way leaves the place empty.
  return (
    <VStack height={120} ph={20} gap={8} alignItems="center" justifyContent="center">
      {hasFailed && (
        <>
          <Typo fontColor="mutedForeground">프로필을 불러오지 못했어요</Typo>
          <Button size="default" variant="secondary" label="다시 시도" onPress={retry} />
        </>
      )}
    </VStack>
  );
}
