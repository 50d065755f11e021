import Heart from "lucide-react-native/icons/heart";
import { StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CharacterDescription } from "@/components/content/CharacterDescription";
import { CharacterMetricInfo } from "@/components/content/CharacterMetricInfo";
import { CreatorInfo } from "@/components/content/CreatorInfo";
import { RepresentativeBadge } from "@/components/profile/RepresentativeBadge";
import { useFollowUser } from "@/components/profile/useFollowUser";
import type { Story } from "@/features/content/records";
import { useGateAction } from "@/features/session/useGateAction";
import { useGetProfile } from "@/features/userProfile/useGetProfile";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { CharacterBadgeList } from "./CharacterBadgeList";

export type StoryHeadProps = {
  character: Story;
  onPressLike: () => void;
  onPressCancelLike: () => void;
  onPressCreator: (story: Story, setType: string) => void;
  onPressTag: (tag: string) => () => void;
};

const LIKE = 36;

const styles = StyleSheet.create({
  // The source of a second creation opens over what follows.
  column: { gap: 16, zIndex: 1 },
  head: { gap: 8 },
  titleRow: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  title: { flex: 1, paddingTop: 4 },
  like: {
    width: LIKE,
    height: LIKE,
    borderRadius: LIKE / 2,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  creatorRow: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 36 },
  creator: { flexDirection: "row", alignItems: "center", gap: 4, flexShrink: 1 },
  shrinking: { flexShrink: 1 },
  texts: { gap: 12 },
});

function CreatorRow({ character, onPress }: { character: Story; onPress: () => void }) {
  const { creator, userId, zorliUid } = character;
  const { profileId, isWithdrawn } = creator;
  const { params } = useRootRoute<"StoryInfoScreen">();
  const { gateAction } = useGateAction();
  const { data: profile } = useGetProfile({ zorliUid: creator.zorliUid ?? "" });
  const isOwn = useCurrentUserStore(({ currentUser }) => currentUser?.zorliUid === zorliUid);
  const { isFollowing, isPending, isError, toggleFollow } = useFollowUser({
    enabled: Boolean(profileId),
    isWithdrawn,
    position: "character_info",
    profileId,
    userId,
    zorliUid,
  });
  const badge = profile?.representativeBadge;
  return (
    <View style={styles.creatorRow}>
      <View style={styles.creator}>
        <CreatorInfo
          type="text"
          name={creator.nickname}
          isCertified={creator.isCertifiedCreator}
          showAddressIcon={false}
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
          onPress={gateAction(toggleFollow, { redirectUrl: { screen: "StoryInfoScreen", params } })}
        />
      ) : null}
    </View>
  );
}

/** The head of a story's page; in older names a story is a "character". */
export function CharacterDetail({
  character,
  horizontalPadding = 20,
  onPressLike,
  onPressCancelLike,
  onPressCreator,
  onPressTag,
}: StoryHeadProps & { horizontalPadding?: number }) {
  const { colors } = useColors();
  const { isLiked, target, genre, chatType } = character;
  return (
    <View style={[styles.column, { paddingHorizontal: horizontalPadding }]}>
      <View style={styles.head}>
        <View style={styles.titleRow}>
          <Typo size="xl" weight="semibold" numberOfLines={2} role="heading" style={styles.title}>
            {character.name}
          </Typo>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="좋아요"
            aria-pressed={isLiked}
            hitSlop={6}
            onPress={isLiked ? onPressCancelLike : onPressLike}
            style={[styles.like, { borderColor: colors.border }]}
          >
            <ThemedIcon color={isLiked ? "brand" : "primary"}>
              <Heart fill={isLiked ? colors.brand : "none"} />
            </ThemedIcon>
          </Pressable>
        </View>
        <CreatorRow character={character} onPress={() => onPressCreator(character, "item_based")} />
      </View>
      <CharacterBadgeList
        isAdult={character.isAdult}
        hasImage={character.hasImage}
        imageCount={character.imageCount}
        target={target?.name}
        genre={genre?.name}
        genreType={genre?.type}
        chatType={chatType?.name}
        originContentTitle={character.originContentTitle}
        endingCount={character.endingCount}
        fanfic={character.fanfic}
      />
      <View style={styles.texts}>
        <CharacterDescription
          id={character._id}
          simpleDescription={character.simpleDescription}
          tags={character.tags}
          onPressTag={onPressTag}
        />
        <CharacterMetricInfo
          totalMessageCount={character.totalMessageCount}
          likeCount={character.likeCount}
          commentCount={character.commentCount}
        />
      </View>
    </View>
  );
}
