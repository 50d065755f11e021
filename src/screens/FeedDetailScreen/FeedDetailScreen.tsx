/*
 * Shows one feed post above its comments. The screen loads the post by the route's `feedId` and
 * passes it, or its failure, into the header of the comment list. The comments load separately
 * under the same id, so they don't wait for the post. An error reported as a 4xx status closes the
 * screen, while any other leaves it open with a retry.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import { CommentTab } from "@/components/comments/CommentTab";
import { Divider } from "@/components/common/design/Divider";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { useToast } from "@/components/common/popups/useToast";
import { FeedView } from "@/components/feeds/FeedView";
import { useFeedLike } from "@/components/feeds/useFeedLike";
import { useFeedMenu } from "@/components/feeds/useFeedMenu";
import { isAnonymousComment } from "@/features/comments/commentVM";
import { feedQueries } from "@/features/feeds/queries";
import type { FeedPost } from "@/features/feeds/records";
import { useGetProfile } from "@/features/userProfile/queries";
import { NetworkError } from "@/services/http/errors";
import { bypassLeaveGuards } from "@/services/navigation/leaveGuards";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type Props = { feed?: FeedPost; hasFailed: boolean; onRetry: () => void };

const styles = StyleSheet.create({ post: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 12 } });

/**
 * A loaded post wins over a failure, so it stays visible if a later refetch fails. With neither,
 * the post is still loading and the header is empty.
 */
function FeedPostBody({ feed, hasFailed, onRetry }: Props) {
  if (feed) return <Post feed={feed} />;
  return hasFailed ? <ListFailure title="피드를 불러오지 못했어요" onRetry={onRetry} /> : null;
}

function Post({ feed }: { feed: FeedPost }) {
  const navigation = useRootNavigation();
  // Anonymity switches off whatever would lead to the writer: the profile query isn't given their
  // id, the like is disabled and the profile can't be pressed.
  const isAnonymous = isAnonymousComment(feed);
  const { zorliUid } = feed.writer;
  const { data: profile } = useGetProfile({ zorliUid: isAnonymous ? "" : zorliUid });
  const pressLike = useFeedLike({
    feedId: feed._id,
    currentIsLiked: feed.isLiked,
    disabled: isAnonymous,
    cacheCleanWhenSuccess: true,
  });
  // The callback given to the menu leaves this screen without letting leave guards hold it back.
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

const isClientError = (error: unknown) => {
  // Errors that aren't a `NetworkError`, or carry no status, count as 0. So 404 is a client error,
  // while 500 and a lost connection are not.
  const status = error instanceof NetworkError ? (error.metadata.statusCode ?? 0) : 0;
  return status >= 400 && status < 500;
};

/** A post with its comments. */
export default function FeedDetailScreen() {
  const { params } = useRootRoute<"FeedDetailScreen">();
  const { feedId } = params;
  const navigation = useRootNavigation();
  const toast = useToast();
  // Without retries the first failure is reported at once. Until `feed` arrives the comment list
  // gets an undefined total; afterwards a missing count becomes 0.
  const { data: feed, error, refetch } = useQuery({ ...feedQueries.getFeed(feedId), retry: false });

  // An effect event sees the latest `error`, toast and navigation, although the effect below
  // doesn't list them as dependencies.
  const handleError = useEffectEvent(() => {
    if (!isClientError(error)) return toast({ title: "예기치 않은 오류가 발생했어요." });
    toast({ title: "피드가 삭제됐어요" });
    bypassLeaveGuards(navigation.goBack);
  });
  useEffect(() => {
    // Depends on the error object, so a retry that fails with a new one is reported again.
    if (error) handleError();
  }, [error]);

  return (
    <KeyboardScreenLayout>
      <TopNavigation back />
      <CommentTab
        targetType="feeds"
        targetId={feedId}
        totalCount={feed && (feed.commentCount ?? 0)}
        guestRedirect={{ screen: "FeedDetailScreen", params }}
        header={<FeedPostBody feed={feed} hasFailed={error !== null} onRetry={() => void refetch()} />}
        // If the post failed, too, its error is shown already.
        onFailure={() => !error && toast({ title: "예기치 않은 오류가 발생했어요." })}
      />
    </KeyboardScreenLayout>
  );
}
