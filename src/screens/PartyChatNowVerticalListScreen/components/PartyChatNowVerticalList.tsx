/*
 * Shows party chats of the chosen genres in one scrolling column, under a filter that shrinks as
 * the user scrolls. usePartyChatNowSection supplies the rows, the fetching flags and the failure
 * state, from which the component picks the skeleton, the rows, the empty state or a footer. The
 * shared value scrollY links the two halves: scroll events of the list write it and the animated
 * filter reads it, so following the scroll needs no React render.
 */
import { useEffect } from "react";
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import { NoPartyChats } from "@/components/partyChat/now/NoPartyChats";
import { usePartyChatNowSection } from "@/components/partyChat/now/usePartyChatNowSection";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT as ITEM_HEIGHT } from "./PARTY_CHAT_NOW_VERTICAL_LIST_SECTION_ITEM_HEIGHT";
import {
  MAX_FILTER_PADDING_VERTICAL,
  MIN_FILTER_PADDING_VERTICAL,
  PartyChatNowVerticalListAnimatedFilter,
} from "./PartyChatNowVerticalListAnimatedFilter";
import { PartyChatNowVerticalListItem } from "./PartyChatNowVerticalListItem";
import { PartyChatNowVerticalListSkeleton } from "./PartyChatNowVerticalListSkeleton";

/** What the filter gives back to the list as it shrinks. */
const SHRINKAGE = MAX_FILTER_PADDING_VERTICAL - MIN_FILTER_PADDING_VERTICAL;

const styles = StyleSheet.create({
  frame: { flex: 1, paddingHorizontal: 20 },
  list: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 12, paddingBottom: 60 },
});

export function PartyChatNowVerticalList() {
  const { name, params } = useRootRoute<"PartyChatNowVerticalListScreen">();
  // The route's genres go in as the initial choice; the filter and the reset below work with the
  // selectedGenres that comes back.
  const { partyChats, selectedGenres, isFetching, isFetchingNextPage, ...list } = usePartyChatNowSection({
    initialSelectedGenres: params.initialSelectedGenres,
    screenName: name,
    serviceDetail: "party_chat_now",
  });
  // At 0 the filter has its full padding. At an offset of 50 it is halfway from 24 to 12, so at
  // 18.
  const scrollY = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another choice begins at the top
  useEffect(() => scrollY.set(0), [selectedGenres, scrollY]);

  // Follows the offset until the list nears its end. With content 2000 high in a viewport of 600,
  // offsets below 2000 - 600 - 12 = 1388 are passed on; beyond that scrollY keeps its last value.
  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // At the end a filter that changes its height would push the list to and fro.
    if (contentOffset.y < contentSize.height - layoutMeasurement.height - SHRINKAGE)
      scrollY.set(contentOffset.y);
  }
  // The failure is checked first, so the retry row stays in place while a retry runs instead of
  // giving way to the spinner.
  function renderFooter() {
    if (list.failure === "next") return <NextPageFailure isRetrying={isFetching} onRetry={list.retry} />;
    if (!isFetchingNextPage) return null;
    return (
      <VStack alignItems="center">
        <PebbitLoadingIndicator />
      </VStack>
    );
  }
  // A fetch that is not for the next page swaps the whole FlatList for the skeleton, so the list
  // mounts anew at its top. Fetching a further page keeps the rows and the scroll position.
  return (
    <View style={styles.frame}>
      <PartyChatNowVerticalListAnimatedFilter
        selectedGenres={selectedGenres}
        onPressFilter={list.onPressFilter}
        refetchPartyChats={() => {
          // Opened by hand, because no scroll event arrives to bring scrollY back to 0 while the
          // skeleton stands in for the list.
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
