/*
 * Shows announcements as an endless list whose rows open the detail screen by _id.
 * AnnouncementList gets its rows, paging and failure state from useInfiniteAnnouncements and
 * chooses between skeleton, failure and list. The screen around it adds the top bar and logs the
 * page view.
 */
import { useEffect } from "react";
import { FlatList, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { AnnouncementSkeleton } from "@/components/announcements/AnnouncementSkeleton";
import { AnnouncementTitle } from "@/components/announcements/AnnouncementTitle";
import { layout } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure, NextPageFailure, RefreshFailure } from "@/components/common/lists/ListFailure";
import { useInfiniteAnnouncements } from "@/features/announcements/announcements";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Added to the bottom inset, which the screen turns off in ScreenLayout: an inset of 34 gives 58
 * of padding below the last row.
 */
const PADDING_BOTTOM = 24;

function AnnouncementList() {
  const navigation = useRootNavigation();
  const { bottom } = useSafeAreaInsets();
  const { data, isLoading, isFetching, failure, retry, fetchNextPage } = useInfiniteAnnouncements();
  if (isLoading) return <AnnouncementSkeleton rows={8} />;
  // The full failure view needs an empty list. With rows present, "all" keeps them and adds
  // RefreshFailure below, while "next" puts a retry in the footer.
  if (failure === "all" && !data.length) {
    return <ListFailure title="공지사항을 불러오지 못했어요" onRetry={retry} />;
  }
  return (
    <View style={layout.flex}>
      <FlatList
        data={data}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <AnnouncementTitle
            isList
            item={item}
            onPressItem={({ _id }) => navigation.navigate("AnnouncementScreen", { id: _id })}
          />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: PADDING_BOTTOM + bottom }}
        onEndReachedThreshold={0.7}
        onEndReached={fetchNextPage}
        ListFooterComponent={
          failure === "next" ? <NextPageFailure onRetry={retry} isRetrying={isFetching} /> : null
        }
        removeClippedSubviews
      />
      {failure === "all" ? <RefreshFailure onRetry={retry} /> : null}
    </View>
  );
}

export default function AnnouncementListScreen() {
  // The empty dependency list ties the event to mounting, so refetches and new pages do not log it
  // again.
  useEffect(() => {
    Analytics.logEvent("view_character_notice_page", {
      feature_name: "character",
      service_detail: "my_page",
    });
  }, []);
  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation back title="공지사항" />
      <AnnouncementList />
    </ScreenLayout>
  );
}
