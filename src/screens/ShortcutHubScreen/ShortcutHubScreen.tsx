/*
 * Renders the hub where shared shortcuts are searched, sorted, opened, installed and reported. The
 * search hook holds the typed text, the submitted keyword and the sort; the keyword and sort feed
 * a paged query, so typing alone does not change the request. The query's state then picks what
 * fills the area under the header and count row: skeletons, a full failure, an empty message or
 * the list. Scrolling near the end loads the next page, and a failure there is reported in the
 * footer, so the rows already loaded stay visible.
 */
import { infiniteQueryOptions } from "@tanstack/react-query";
import { useEffect } from "react";
import { ActivityIndicator, FlatList, StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import { useReportShortcut } from "@/components/shortcuts/ShortcutMenu";
import { SHORTCUT_EVENT } from "@/features/shortcuts/analytics";
import { getHubShortcutCommands, type HubShortcutSort } from "@/features/shortcuts/api";
import { useInstallShortcutCommand } from "@/features/shortcuts/mutations";
import { shortcutQueryKeys } from "@/features/shortcuts/queries";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { usePagedList } from "@/services/query/usePagedList";
import { HubCountRow, ShortcutHubHeader } from "./ShortcutHubHeader";
import { ShortcutHubListItem } from "./ShortcutHubListItem";
import { useHubSearch } from "./useHubSearch";

type Search = { sort: HubShortcutSort; keyword: string };

/**
 * Sent as the limit of each request, so it sets how many shortcuts one page asks for.
 */
const PAGE_SIZE = 20;

/**
 * The query key is built from both sort and keyword, so a change to either one selects a different
 * query with its own pages. With refetchOnMount set to "always", opening the screen again asks the
 * server even when cached pages still count as fresh.
 */
const createSearchQuery = ({ sort, keyword }: Search) =>
  infiniteQueryOptions({
    queryKey: shortcutQueryKeys.getHubShortcutCommands({ sort, keyword }).queryKey,
    queryFn: ({ pageParam: cursor }) => getHubShortcutCommands({ cursor, keyword, limit: PAGE_SIZE, sort }),
    initialPageParam: undefined as string | undefined,
    // A null cursor becomes undefined, which TanStack Query reads as the end of the list.
    getNextPageParam: ({ nextCursor }) => nextCursor ?? undefined,
    refetchOnMount: "always",
  });

/**
 * Takes the total from the first page and passes on everything else from the paged list. Until a
 * first page exists totalCount is undefined, which is different from a real total of 0.
 */
function useHubShortcutCommands(search: Search) {
  const { firstPage, ...list } = usePagedList(createSearchQuery(search), (page) => page.list);
  return { ...list, totalCount: firstPage?.totalCount };
}

/** The card's margins, borders and paddings. */
const HORIZONTAL_SPACE = 2 * (16 + 1 + 16);

/**
 * The bars imitate the lines of a card. The long one spans the inner width: a window 390 wide
 * leaves 390 - 66 = 324.
 */
function ShortcutHubSkeletonItem() {
  const { width } = useWindowFrame();
  return (
    <VStack p={16} gap={8} bgColor="card" borderColor="border" borderRadius={12}>
      <ShimmerSkeleton width={80} height={20} borderRadius={6} />
      <ShimmerSkeleton width={128} height={16} borderRadius={6} />
      <ShimmerSkeleton width={width - HORIZONTAL_SPACE} height={12} borderRadius={6} />
      <ShimmerSkeleton width={96} height={12} borderRadius={6} />
      <HStack mt={20} justifyContent="space-between">
        <ShimmerSkeleton width={64} height={16} borderRadius={6} />
        <ShimmerSkeleton width={40} height={16} borderRadius={6} />
      </HStack>
    </VStack>
  );
}

const ShortcutHubEmpty = () => (
  <VStack flex={1} alignItems="center" justifyContent="center" gap={8} ph={20}>
    <Typo weight="semibold">매칭되는 단축어가 없어요</Typo>
    <Typo size="sm" fontColor="mutedForeground">
      다른 검색어로 시도해보세요
    </Typo>
  </VStack>
);

/**
 * The height stays at 48 with or without the spinner, so the end of the list does not jump when a
 * fetch starts or finishes.
 */
function ListFooter({ isLoading }: { isLoading: boolean }) {
  const { colors } = useColors();
  return (
    <VStack height={48} alignItems="center" justifyContent="center">
      {isLoading && <ActivityIndicator size="small" color={colors.mutedForeground} />}
    </VStack>
  );
}

const SKELETON_COUNT = 4;
/**
 * Measured in visible list lengths: with a list 700 high, the next page is requested once the end
 * is within 630.
 */
const END_THRESHOLD = 0.9;

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
});

const ItemSeparator = () => <VStack height={12} />;

/** Shortcuts shared by other users, with search. */
export default function ShortcutHubScreen() {
  const navigation = useRootNavigation();
  const { text, keyword, sort, onChangeText, onSubmit, onChangeSort } = useHubSearch();
  const { items, totalCount, isLoading, isFetching, hasNextPage, fetchNextPage, failure, retry } =
    useHubShortcutCommands({ keyword, sort });
  // Only the mutate function is taken, so this screen draws no pending or error state for an
  // install.
  const { mutate: install } = useInstallShortcutCommand();
  const report = useReportShortcut();

  // The empty dependency list ties the page view to mounting; new searches and sort changes do not
  // log it again.
  useEffect(() => {
    Analytics.logEvent(SHORTCUT_EVENT.VIEW_SHORTCUT_HUB_PAGE, {
      feature_name: null,
      service_detail: "shortcut_hub",
    });
  }, []);

  // The order of the checks matters. Loading and full failure are ruled out first, because both
  // can come with no items and would otherwise read as a search without matches.
  function renderContent() {
    if (isLoading) {
      return (
        <VStack ph={16} pt={4} gap={12}>
          {Array.from({ length: SKELETON_COUNT }, (_, index) => (
            <ShortcutHubSkeletonItem key={index} />
          ))}
        </VStack>
      );
    }
    if (failure === "all") return <ListFailure onRetry={retry} title="단축어를 불러오지 못했어요" />;
    if (!items.length) return <ShortcutHubEmpty />;
    // Changing sort or keyword changes the key, which remounts the list and drops its scroll
    // offset. The footer offers a retry after a failed next page; otherwise it spins while a fetch
    // runs and more pages remain. Taps handled by a row work while the keyboard is open, without a
    // first tap to close it.
    return (
      <FlatList
        // A new search starts at the top.
        key={`${sort} ${keyword}`}
        data={items}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <ShortcutHubListItem
            item={item}
            onPress={() => navigation.navigate("ShortcutReadOnlyScreen", { id: item._id })}
            onPressInstall={() => install({ id: item._id })}
            onPressReport={() => report(item._id)}
          />
        )}
        ItemSeparatorComponent={ItemSeparator}
        ListFooterComponent={
          failure === "next" ? (
            <NextPageFailure onRetry={retry} />
          ) : (
            <ListFooter isLoading={isFetching && hasNextPage} />
          )
        }
        onEndReached={fetchNextPage}
        onEndReachedThreshold={END_THRESHOLD}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    );
  }

  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation back divider title="단축어 허브" />
      <ShortcutHubHeader value={text} onChangeText={onChangeText} onSubmit={onSubmit} />
      <HubCountRow totalCount={totalCount} isLoading={isLoading} sort={sort} onChangeSort={onChangeSort} />
      {renderContent()}
    </ScreenLayout>
  );
}
