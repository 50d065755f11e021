/*
 * Lists the posts on a profile with sorting, paging and, for the owner, a way to write. The chosen
 * sort and the user's id go into `useFeeds`, whose result feeds the rows, the count in the header,
 * the placeholder and the footer. Each row is wrapped in its own error boundary, so a post that
 * fails to render doesn't take the list with it. Writing is offered in one place at a time: in the
 * empty state or on the floating button.
 */
import Pencil from "lucide-react-native/icons/pencil";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ItemBoundary } from "@/components/common/errors/ErrorBoundary";
import { Image } from "@/components/common/images/Image";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { type SortOption, SortView } from "@/components/common/lists/SortView";
import { useSort } from "@/components/common/sheets/useChoiceSheet";
import { TabbedPageButton, TabbedPageList } from "@/components/common/tabs/TabbedPage";
import { isAnonymousComment } from "@/features/comments/commentVM";
import { useFeeds } from "@/features/feeds/queries";
import type { FeedPost } from "@/features/feeds/records";
import type { UserProfile } from "@/features/userProfile/records";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { FeedView } from "./FeedView";
import { logFeedEvent } from "./logFeedEvent";
import { useFeedLike } from "./useFeedLike";
import { useFeedMenu } from "./useFeedMenu";

/** Height of the profile above and below the list. */
const PROFILE_HEIGHT = 450;

/**
 * Leaves out the button when there is no `onPressWrite`, which is how other people's profiles show
 * the text alone.
 */
function EmptyFeedList({ onPressWrite }: { onPressWrite?: () => void }) {
  // The window's height sets the minimum: 800 less `PROFILE_HEIGHT` leaves 350 to centre the
  // content in.
  const { height } = useWindowFrame();
  return (
    <VStack minHeight={height - PROFILE_HEIGHT} alignItems="center" justifyContent="center" gap={12} pv={24}>
      <Image uri={EMPTY_CASE_IMAGE_URL.DEFAULT} width={80} height={80} />
      <Typo weight="medium" fontColor="lineGray1" textAlign="center">
        아직 작성된 피드가 없어요
      </Typo>
      {onPressWrite && (
        <VStack borderRadius={20} overflow="hidden">
          <Button size="default" label="글쓰기" leftIcon={Pencil} onPress={onPressWrite} />
        </VStack>
      )}
    </VStack>
  );
}

type FeedItemProps = {
  feed: FeedPost;
  /** The writer is the owner of the profile. */
  isContentOwner: boolean;
};

/**
 * Limit for the content in the list, handed to the view as `maxContentLength`.
 */
const MAX_LENGTH = 200;

const feedItemStyles = StyleSheet.create({
  card: { borderRadius: 16, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
});

/**
 * A component and not a plain render function, because the like and menu hooks have to be called
 * once for each post.
 */
function FeedItem({ feed, isContentOwner }: FeedItemProps) {
  const { colors } = useColors();
  const navigation = useRootNavigation();
  // Used for the content and the profile alike, so a press on the writer opens the post.
  const open = () => navigation.push("FeedDetailScreen", { feedId: feed._id });
  // An anonymous post can't be liked from here; the view still gets a handler, made with
  // `disabled` set.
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
      maxContentLength={MAX_LENGTH}
      onPressContent={open}
      onPressProfile={open}
      onPressLike={pressLike}
      onPressMore={pressMore}
      style={[feedItemStyles.card, { backgroundColor: colors.sidebar }]}
    />
  );
}

/**
 * Two ids are needed: `userId` fetches the posts, and `zorliUid` is compared with each writer to
 * mark the profile's owner.
 */
type Props = {
  isMyProfile: boolean;
  userProfile: Pick<UserProfile, "userId">;
  zorliUid: string;
};

/**
 * The values are passed to the query as they are, as a field and a direction joined by a dot.
 */
const SORTS: [SortOption, SortOption] = [
  { name: "최신순", value: "createdAt.desc" },
  { name: "좋아요 많은 순", value: "likeCount.desc" },
];

const styles = StyleSheet.create({ item: { paddingHorizontal: 16, paddingBottom: 12 } });

/** The posts of a profile. */
export function FeedList({ isMyProfile, userProfile, zorliUid }: Props) {
  const navigation = useRootNavigation();
  const { currentSort, onPressSelectSort } = useSort(SORTS);
  // A new sort changes the arguments of this query, so the order comes from the fetched data and
  // nothing is sorted here.
  const { feeds, totalCount, isPending, failure, retry, fetchNextPage } = useFeeds({
    userId: userProfile.userId,
    sort: currentSort.value,
  });
  // With no posts the empty state has the write button, so the floating one waits for the first
  // post. It also raises the list's bottom padding from 24 to 76, which keeps the last post clear
  // of it.
  const hasFloatingButton = isMyProfile && feeds.length > 0;

  // Shared by both write buttons, so each logs the same event, with the total count and not the
  // number of posts loaded so far.
  function write() {
    logFeedEvent("click_write_feed_btn", { feed_count: totalCount });
    navigation.push("FeedEditScreen");
  }
  // The order matters: loading and failure are ruled out first, so the text about having no posts
  // can't appear before an answer has come or after an error.
  const getPlaceholder = () => {
    if (isPending) return <ListLoading />;
    if (failure) return <ListFailure onRetry={retry} />;
    return <EmptyFeedList onPressWrite={isMyProfile ? write : undefined} />;
  };
  // A failure of "next" adds a retry below the posts already loaded, and other failures show no
  // footer. Both retries call the same `retry`.
  return (
    <>
      <TabbedPageList
        items={feeds}
        getKey={({ _id }) => _id}
        renderItem={(feed) => (
          <View style={styles.item}>
            <ItemBoundary>
              <FeedItem feed={feed} isContentOwner={feed.writer.zorliUid === zorliUid} />
            </ItemBoundary>
          </View>
        )}
        header={
          <SortView
            title="피드"
            totalCount={totalCount}
            currentSort={currentSort}
            onPressSelectSort={onPressSelectSort}
            ph={16}
            pt={20}
            pb={16}
          />
        }
        placeholder={getPlaceholder()}
        footer={failure === "next" ? <NextPageFailure onRetry={retry} /> : undefined}
        paddingBottom={hasFloatingButton ? 76 : 24}
        onEndReached={fetchNextPage}
      />
      {hasFloatingButton && <TabbedPageButton icon={Pencil} accessibilityLabel="글쓰기" onPress={write} />}
    </>
  );
}
