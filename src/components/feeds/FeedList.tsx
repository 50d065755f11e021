import Pencil from "lucide-react-native/icons/pencil";
import { StyleSheet, View } from "react-native";
import { ItemBoundary } from "@/components/common/errors/ErrorBoundary";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { type SortOption, SortView } from "@/components/common/popups/SortView";
import { useSort } from "@/components/common/sheets/useChoiceSheet";
import { TabbedPageButton, TabbedPageList } from "@/components/common/tabs/TabbedPage";
import { useFeeds } from "@/features/feeds/queries";
import type { UserProfile } from "@/features/userProfile/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { EmptyFeedList } from "./EmptyFeedList";
import { FeedItem } from "./FeedItem";
import { logFeedEvent } from "./logFeedEvent";

type Props = {
  isMyProfile: boolean;
  userProfile: Pick<UserProfile, "userId">;
  zorliUid: string;
};

const SORTS: [SortOption, SortOption] = [
  { name: "최신순", value: "createdAt.desc" },
  { name: "좋아요 많은 순", value: "likeCount.desc" },
];

const styles = StyleSheet.create({ item: { paddingHorizontal: 16, paddingBottom: 12 } });

/** What somebody tells their followers: a tab of their profile. */
export function FeedList({ isMyProfile, userProfile, zorliUid }: Props) {
  const navigation = useRootNavigation();
  const { currentSort, onPressSelectSort } = useSort(SORTS);
  const { feeds, totalCount, isPending, failure, retry, fetchNextPage } = useFeeds({
    userId: userProfile.userId,
    sort: currentSort.value,
  });
  const hasFloatingButton = isMyProfile && feeds.length > 0;

  function write() {
    logFeedEvent("click_write_feed_btn", { feed_count: totalCount });
    navigation.push("FeedEditScreen");
  }
  const getPlaceholder = () => {
    if (isPending) return <ListLoading />;
    if (failure) return <ListFailure onRetry={retry} />;
    return <EmptyFeedList onPressWrite={isMyProfile ? write : undefined} />;
  };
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
