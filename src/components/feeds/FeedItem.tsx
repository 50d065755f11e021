/*
 * Binds one post to the shared feed view: its like, its menu and the way to its detail screen. The
 * hooks take this post's data, so each post needs a component of its own.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { isAnonymousComment } from "@/features/comments/isAnonymousComment";
import type { FeedPost } from "@/features/feeds/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { FeedView } from "./FeedView";
import { useFeedLike } from "./useFeedLike";
import { useFeedMenu } from "./useFeedMenu";

type Props = {
  feed: FeedPost;
  /** The writer is the one whose posts are listed. */
  isContentOwner: boolean;
};

/**
 * Passed on as `maxContentLength`; the detail screen is a press away.
 */
const LONGEST = 200;

const styles = StyleSheet.create({
  card: { borderRadius: 16, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
});

/** A post in its author's list. */
export function FeedItem({ feed, isContentOwner }: Props) {
  const { colors } = useColors();
  const navigation = useRootNavigation();
  // Serves both the content and the profile, since in this list a press on the writer opens the
  // post as well.
  const open = () => navigation.push("FeedDetailScreen", { feedId: feed._id });
  // The current like state goes in with the id, and likes are disabled for posts that
  // `isAnonymousComment` accepts.
  const pressLike = useFeedLike({
    feedId: feed._id,
    currentIsLiked: feed.isLiked,
    disabled: isAnonymousComment(feed),
  });
  const pressMore = useFeedMenu(feed);
  return (
    <FeedView
      feed={feed}
      badge={feed.writer.badge}
      isContentOwner={isContentOwner}
      maxContentLength={LONGEST}
      onPressContent={open}
      onPressProfile={open}
      onPressLike={pressLike}
      onPressMore={pressMore}
      style={[styles.card, { backgroundColor: colors.sidebar }]}
    />
  );
}
