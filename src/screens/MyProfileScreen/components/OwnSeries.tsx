/*
 * Shows a user's series as a horizontal strip under a heading with a create button. Pages come
 * from usePagedList, and reaching the end of the strip asks for the next one. Its `failure` value
 * decides how much gives way to an error: the whole section, or just the footer of the strip.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { NextPageFailure } from "@/components/common/lists/NextPageFailure";
import { SeriesCard } from "@/components/series/SeriesCard";
import { storySeriesInfiniteQueries } from "@/features/series/storySeriesInfiniteQueries";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { usePagedList } from "@/services/query/usePagedList";

/**
 * A fixed size, since a strip that scrolls sideways has no columns to fit into the window.
 */
const CARD_WIDTH = 104;

const styles = StyleSheet.create({
  section: { paddingVertical: 16, gap: 12 },
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
  },
  list: { flexGrow: 0 },
  strip: { gap: 8, paddingHorizontal: 20 },
});

/** The series that somebody writes, drafts too: the way back to what is only saved. */
export function OwnSeries({ userId }: { userId: string }) {
  const navigation = useRootNavigation();
  // Sorted by creation time, newest first. The second argument picks the array of series out of a
  // page.
  const { items, failure, retry, fetchNextPage } = usePagedList(
    storySeriesInfiniteQueries.getUserStorySeries({ userId, sort: "createdAt.desc" }),
    ({ storySeries }) => storySeries,
  );
  // Stands after the hooks, so they run in the same order on every render. It replaces the heading
  // and the create button as well; a failure of a later page keeps the loaded cards and offers the
  // retry behind them.
  if (failure === "all") return <ListFailure title="내 시리즈를 불러오지 못했어요" onRetry={retry} />;
  // With no items the strip is left out, but the heading and the button stay, so a first series
  // can be started from here.
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Typo weight="medium" accessibilityRole="header">
          내 시리즈
        </Typo>
        <Button
          size="small"
          variant="secondary"
          label="시리즈 만들기"
          onPress={() => navigation.navigate("StorySeriesStoryPickerScreen", { mode: "create-seed" })}
        />
      </View>
      {items.length > 0 && (
        <FlatList
          horizontal
          style={styles.list}
          contentContainerStyle={styles.strip}
          showsHorizontalScrollIndicator={false}
          data={items}
          keyExtractor={({ _id }) => _id}
          onEndReached={fetchNextPage}
          ListFooterComponent={failure === "next" ? <NextPageFailure onRetry={retry} /> : null}
          renderItem={({ item }) => <SeriesCard series={item} isOwner imageLength={CARD_WIDTH} />}
        />
      )}
    </View>
  );
}
