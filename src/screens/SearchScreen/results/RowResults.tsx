import type { ReactElement } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { NextPageFailure } from "@/components/common/lists/ListFailure";
import { homeInfiniteQueries } from "@/features/content/homeQueries";
import { SearchScreenAnalytics } from "@/features/search/SearchScreenAnalytics";
import { useUserProfileNavigation } from "@/features/userProfile/useUserProfileNavigation";
import { usePagedList } from "@/services/query/usePagedList";
import {
  type FoundList,
  ResultPage,
  type ResultPageProps,
  type ResultTabProps,
  SearchContentHeader,
} from "./ResultPage";
import { TagItem, UserProfileItem } from "./ResultRow";

type RowResultsProps<Item> = Omit<ResultPageProps, "list" | "children"> & {
  list: FoundList<Item>;
  getKey: (item: Item) => string;
  renderRow: (item: Item) => ReactElement;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: PADDING_HORIZONTAL, paddingVertical: 24 },
  header: { paddingBottom: 12 },
});

/** List of found profiles or tags. */
function RowResults<Item>({ getKey, renderRow, ...page }: RowResultsProps<Item>) {
  const { query, list } = page;
  return (
    <ResultPage {...page}>
      <FlatList
        // Scroll to the top for each new search.
        key={query}
        data={list.items}
        keyExtractor={(item) => `${query}-${getKey(item)}`}
        renderItem={({ item }) => renderRow(item)}
        ListHeaderComponent={
          <View style={styles.header}>
            <SearchContentHeader totalCount={list.firstPage?.totalCount ?? 0} />
          </View>
        }
        ListFooterComponent={
          list.failure === "next" ? (
            <NextPageFailure isRetrying={list.isFetching} onRetry={list.retry} />
          ) : null
        }
        contentContainerStyle={styles.content}
        onEndReached={list.fetchNextPage}
        onEndReachedThreshold={0.7}
        showsVerticalScrollIndicator={false}
        initialNumToRender={10}
        maxToRenderPerBatch={10}
        updateCellsBatchingPeriod={50}
        windowSize={5}
      />
    </ResultPage>
  );
}

type HashTagProps = ResultTabProps & {
  handlePressItem: (tag: string) => void;
  jumpTo?: (key: string) => void;
};

export function HashTag({ handlePressItem, jumpTo, ...props }: HashTagProps) {
  const { query, isActive } = props;
  const list = usePagedList(
    { ...homeInfiniteQueries.getTagSearchResults({ query }), enabled: isActive },
    ({ tags }) => tags,
    ({ tag }) => tag,
  );
  return (
    <RowResults
      {...props}
      list={list}
      type="tag"
      tabName="해시태그"
      getKey={({ tag }) => tag}
      renderRow={(item) => (
        <TagItem
          item={item}
          onPressItem={({ tag }) => {
            SearchScreenAnalytics.logPressTagItem({ query });
            jumpTo?.("all");
            handlePressItem(tag);
          }}
        />
      )}
    />
  );
}

export function Profile(props: ResultTabProps) {
  const openUserProfile = useUserProfileNavigation();
  const { query, isActive } = props;
  const list = usePagedList(
    {
      ...homeInfiniteQueries.getProfileSearchResults({ query, sort: "followerCount.desc" }),
      enabled: isActive,
    },
    ({ profiles }) => profiles,
  );
  return (
    <RowResults
      {...props}
      list={list}
      type="profile"
      tabName="계정"
      getKey={({ _id }) => _id}
      renderRow={(profile) => (
        <UserProfileItem
          profile={profile}
          onPressItem={({ nickname, zorliUid }) => {
            SearchScreenAnalytics.logPressProfileItem({ nickname });
            openUserProfile({ zorliUid, isWithdrawn: false });
          }}
        />
      )}
    />
  );
}
