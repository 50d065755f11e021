/*
 * Shows who made a work, in one row: name, optional representative badge and follow chip. The
 * creator record feeds two hooks, one loading the profile that holds the badge and one holding the
 * follow state and its toggle. The name and the badge share the caller's onPress, while the chip
 * acts through the follow hook alone.
 */
import { StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { Pressable } from "@/components/common/design/Pressable";
import { RepresentativeBadge } from "@/components/profile/RepresentativeBadge";
import { useFollowUser } from "@/components/profile/useFollowUser";
import type { Creator } from "@/features/content/records";
import { useGetProfile } from "@/features/userProfile/queries";
import { CreatorInfo } from "./CreatorInfo";

type Props = {
  creator: Creator;
  workId: string;
  /** Hides the follow button. */
  isOwn: boolean;
  showAddressIcon?: boolean;
  onPress: () => void;
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 36 },
  creator: { flexDirection: "row", alignItems: "center", gap: 4, flexShrink: 1 },
  shrinking: { flexShrink: 1 },
});

/** Creator of a work, with their representative badge and the follow button. */
export function WorkCreator({ creator, workId, isOwn, showAddressIcon, onPress }: Props) {
  // Only zorliUid gets a default here, so both hooks below receive a string even if the record has
  // none.
  const { nickname, isCertifiedCreator, isWithdrawn, profileId, userId, zorliUid = "" } = creator;
  // A withdrawn creator's id is held back from the profile query, while the follow hook gets it
  // along with isWithdrawn.
  const { data: profile } = useGetProfile({ zorliUid: isWithdrawn ? "" : zorliUid });
  // Without a profileId the hook is disabled and the chip is hidden too. The chip also waits until
  // the state is neither pending nor failed, so it never offers "follow" on a guess.
  const { isFollowing, isPending, isError, toggleFollow } = useFollowUser({
    enabled: Boolean(profileId),
    isWithdrawn,
    position: "character_info",
    profileId,
    userId,
    zorliUid,
    characterId: workId,
  });
  // Undefined until the profile arrives, and then the badge appears beside the name. Without an
  // image url nothing is drawn.
  const badge = profile?.representativeBadge;
  return (
    <View style={styles.row}>
      <View style={styles.creator}>
        <CreatorInfo
          type="text"
          name={nickname}
          isCertified={isCertifiedCreator}
          showAddressIcon={showAddressIcon}
          onPress={onPress}
          style={styles.shrinking}
        />
        {badge?.url ? (
          <Pressable accessibilityRole="link" onPress={onPress}>
            <RepresentativeBadge
              image={badge.url}
              title={badge.title}
              colors={badge.titleColors}
              rank={badge.rank}
            />
          </Pressable>
        ) : null}
      </View>
      {profileId && !isOwn && !isPending && !isError ? (
        <Chip
          label={isFollowing ? "팔로잉" : "팔로우"}
          variant={isFollowing ? "outline" : "primary"}
          size="small"
          hitSlop={8}
          onPress={toggleFollow}
        />
      ) : null}
    </View>
  );
}
