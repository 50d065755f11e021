/*
 * Shows parties as a vertical list that loads further pages, under a genre filter that shrinks on
 * scrolling. usePartyChatNowSection supplies the parties, the chosen genres and the paging; the
 * list renders that state. The scroll position runs from the FlatList through a shared value to
 * the filter's animated style, so following it needs no React render. scrollY must return to 0
 * when the list starts over, or the filter would stay collapsed above a list at its top.
 */
import { type ComponentProps, useEffect } from "react";
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import { CurationLayout } from "@/components/home/CurationLayout";
import { PartyChatNowSectionFilter } from "@/components/partyChat/PartyChatNowSectionFilter";
import { NoPartyChats, usePartyChatNowSection } from "@/components/partyChat/usePartyChatNowSection";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import {
  PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT as ITEM_HEIGHT,
  PartyChatNowVerticalListItem,
  PartyChatNowVerticalListSkeleton,
} from "./PartyChatNowVerticalListItem";

type Props = Omit<ComponentProps<typeof PartyChatNowSectionFilter>, "iconColor"> & {
  scrollY: SharedValue<number>;
};

const MAX_FILTER_PADDING_VERTICAL = 24;
const MIN_FILTER_PADDING_VERTICAL = 12;
/** Scroll offset at which the filter is fully collapsed. */
const COLLAPSED_OFFSET = 100;

/** Filter that shrinks while the list scrolls. */
function PartyChatNowVerticalListAnimatedFilter({ scrollY, ...filter }: Props) {
  // Halfway, at offset 50, the padding is (24 + 12) / 2 = 18. Clamping keeps it at 24 during a
  // bounce above the top and at 12 beyond offset 100.
  const style = useAnimatedStyle(() => {
    const padding = interpolate(
      scrollY.get(),
      [0, COLLAPSED_OFFSET],
      [MAX_FILTER_PADDING_VERTICAL, MIN_FILTER_PADDING_VERTICAL],
      Extrapolation.CLAMP,
    );
    // Reanimated writes CSS on the web, which has no "paddingVertical".
    return { paddingTop: padding, paddingBottom: padding };
  });
  return (
    <Animated.View style={style}>
      <PartyChatNowSectionFilter {...filter} iconColor="lineGray1" />
    </Animated.View>
  );
}

/** Height difference between the expanded and the collapsed filter. */
const SHRINKAGE = MAX_FILTER_PADDING_VERTICAL - MIN_FILTER_PADDING_VERTICAL;

const styles = StyleSheet.create({
  frame: { flex: 1, paddingHorizontal: 20 },
  list: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 12, paddingBottom: 60 },
});

function PartyChatNowVerticalList() {
  const { name, params } = useRootRoute<"PartyChatNowVerticalListScreen">();
  const { partyChats, selectedGenres, isFetching, isFetchingNextPage, ...list } = usePartyChatNowSection({
    initialSelectedGenres: params.initialSelectedGenres,
    screenName: name,
    serviceDetail: "party_chat_now",
  });
  // Starts at 0, the expanded state, matching a list that has just mounted.
  const scrollY = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: reset when the filter changes
  useEffect(() => scrollY.set(0), [selectedGenres, scrollY]);

  // With content 1000 high in a frame of 700, offsets below 1000 - 700 - 12 = 288 are followed;
  // from there on the filter keeps its last padding. Content shorter than the frame gives a
  // negative limit, so the filter stays expanded.
  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // Near the end of the list, a changing filter height would make the list jump.
    if (contentOffset.y < contentSize.height - layoutMeasurement.height - SHRINKAGE)
      scrollY.set(contentOffset.y);
  }
  // Called while rendering to get an element. Passing the function itself would make it a
  // component type that is new at each render, and React would remount the footer.
  function renderFooter() {
    // Checked before the spinner, so the retry notice stays while failure is "next", even during a
    // fetch.
    if (list.failure === "next") return <NextPageFailure isRetrying={isFetching} onRetry={list.retry} />;
    if (!isFetchingNextPage) return null;
    return (
      <VStack alignItems="center">
        <PebbitLoadingIndicator />
      </VStack>
    );
  }
  return (
    <View style={styles.frame}>
      <PartyChatNowVerticalListAnimatedFilter
        selectedGenres={selectedGenres}
        onPressFilter={list.onPressFilter}
        refetchPartyChats={() => {
          // The effect above runs only when selectedGenres changes. A refetch with the same genres
          // also swaps the list for the skeleton, so the offset has to be reset here.
          scrollY.set(0);
          void list.refetch();
        }}
        scrollY={scrollY}
      />
      {isFetching && !isFetchingNextPage ? (
        <PartyChatNowVerticalListSkeleton />
      ) : (
        <FlatList
          style={styles.list}
          contentContainerStyle={styles.content}
          data={partyChats}
          keyExtractor={({ _id }) => _id}
          renderItem={({ item }) => <PartyChatNowVerticalListItem partyChat={item} />}
          getItemLayout={(_data, index) => ({ length: ITEM_HEIGHT, offset: ITEM_HEIGHT * index, index })}
          onScroll={followScroll}
          scrollEventThrottle={1}
          onEndReached={list.fetchNextPage}
          onEndReachedThreshold={0.8}
          ListEmptyComponent={
            list.failure === "all" ? <ListFailure onRetry={list.retry} /> : <NoPartyChats />
          }
          ListFooterComponent={renderFooter()}
          showsVerticalScrollIndicator={false}
        />
      )}
    </View>
  );
}

export default function PartyChatNowVerticalListScreen() {
  const { params } = useRootRoute<"PartyChatNowVerticalListScreen">();
  // The empty dependency list logs one view per mount, not one per render.
  useEffect(
    () =>
      Analytics.logEvent("view_partychat_now_list", {
        feature_name: "party_chat",
        service_detail: "party_chat_home",
      }),
    [],
  );
  return (
    <CurationLayout title={params.title}>
      <PartyChatNowVerticalList />
    </CurationLayout>
  );
}
