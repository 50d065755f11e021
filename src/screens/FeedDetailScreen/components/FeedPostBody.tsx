/*
 * Renders a feed post followed by a divider, or a retry row if it couldn't be loaded. The post
 * itself is a separate component, so its hooks for the profile, the like and the menu run only
 * once there is a post to work with.
 */
import { StyleSheet } from "react-native";
import { Divider } from "@/components/common/design/Divider";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { FeedView } from "@/components/feeds/FeedView";
import { useFeedLike } from "@/components/feeds/useFeedLike";
import { useFeedMenu } from "@/components/feeds/useFeedMenu";
import { isAnonymousComment } from "@/features/comments/isAnonymousComment";
import type { FeedPost } from "@/features/feeds/records";
import { useGetProfile } from "@/features/userProfile/queries";
import { bypassLeaveGuards } from "@/services/navigation/leaveGuards";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Props = { feed?: FeedPost; hasFailed: boolean; onRetry: () => void };

const styles = StyleSheet.create({ post: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 12 } });

/** The whole post. */
export function FeedPostBody({ feed, hasFailed, onRetry }: Props) {
  // The post is checked first, so a failed refetch doesn't replace one already on screen.
  if (feed) return <Post feed={feed} />;
  return hasFailed ? <ListFailure title="피드를 불러오지 못했어요" onRetry={onRetry} /> : null;
}

function Post({ feed }: { feed: FeedPost }) {
  const navigation = useRootNavigation();
  // For an anonymous post the writer's id is kept out of the profile query, liking is disabled and
  // no profile opens.
  const isAnonymous = isAnonymousComment(feed);
  const { zorliUid } = feed.writer;
  const { data: profile } = useGetProfile({ zorliUid: isAnonymous ? "" : zorliUid });
  const pressLike = useFeedLike({
    feedId: feed._id,
    currentIsLiked: feed.isLiked,
    disabled: isAnonymous,
    cacheCleanWhenSuccess: true,
  });
  // Passed to the menu as the way out of the screen; it goes back without consulting leave guards.
  const pressMore = useFeedMenu(feed, () => bypassLeaveGuards(navigation.goBack));
  return (
    <>
      <FeedView
        feed={feed}
        badge={profile?.representativeBadge}
        isContentOwner={profile?.zorliUid === zorliUid}
        onPressLike={pressLike}
        onPressMore={pressMore}
        onPressProfile={isAnonymous ? undefined : () => navigation.push("UserProfileScreen", { zorliUid })}
        style={styles.post}
      />
      <Divider />
    </>
  );
}
