import Pencil from "lucide-react-native/icons/pencil";
import { FlatList, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { IconButton } from "@/components/common/design/IconButton";
import { ItemBoundary } from "@/components/common/errors/ItemBoundary";
import { layout } from "@/components/common/layouts/layout";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { NextPageFailure } from "@/components/common/lists/NextPageFailure";
import { type SortOption, SortView } from "@/components/common/popups/SortView";
import { useFeeds } from "@/features/feeds/useFeeds";
import type { UserProfile } from "@/features/userProfile/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { EmptyFeedList } from "./EmptyFeedList";
import { FeedItem } from "./FeedItem";
import { logFeedEvent } from "./logFeedEvent";
import { useSort } from "./useSort";

type Props = {
  isMyProfile: boolean;
  userProfile: Pick<UserProfile, "userId">;
  zorliUid: string;
};

const SORTS: [SortOption, SortOption] = [
  { name: "최신순", value: "createdAt.desc" },
  { name: "좋아요 많은 순", value: "likeCount.desc" },
];
const WRITE_BUTTON = 52;

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 16, gap: 12 },
  write: {
    position: "absolute",
    right: 20,
    width: WRITE_BUTTON,
    height: WRITE_BUTTON,
    borderRadius: WRITE_BUTTON / 2,
  },
});

/** What somebody tells their followers: a tab of their profile, which it fills. */
export function FeedList({ isMyProfile, userProfile, zorliUid }: Props) {
  const navigation = useRootNavigation();
  const { bottom } = useSafeAreaInsets();
  const { currentSort, onPressSelectSort } = useSort(SORTS);
  const { feeds, totalCount, isPending, failure, retry, hasNextPage, fetchNextPage } = useFeeds({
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
    <View style={layout.flex}>
      <FlatList
        data={feeds}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <ItemBoundary>
            <FeedItem feed={item} isContentOwner={item.writer.zorliUid === zorliUid} />
          </ItemBoundary>
        )}
        ListHeaderComponent={
          <SortView
            title="피드"
            totalCount={totalCount}
            currentSort={currentSort}
            onPressSelectSort={onPressSelectSort}
            pt={20}
            pb={4}
          />
        }
        ListEmptyComponent={getPlaceholder()}
        ListFooterComponent={failure === "next" ? <NextPageFailure onRetry={retry} /> : undefined}
        contentContainerStyle={[
          styles.list,
          { paddingBottom: bottom + (hasFloatingButton ? WRITE_BUTTON + 24 : 24) },
        ]}
        onEndReachedThreshold={0.7}
        onEndReached={() => hasNextPage && fetchNextPage()}
      />
      {hasFloatingButton && (
        <IconButton
          icon={Pencil}
          size="large"
          variant="primary"
          accessibilityLabel="글쓰기"
          onPress={write}
          style={[styles.write, { bottom: bottom + 8 }]}
        />
      )}
    </View>
  );
}
