/*
 * Shows the endings collected in one story snapshot, with a tab for each starting set and one more
 * for custom cards if there are any. The current tab decides which list is rendered, and each list
 * runs its own query and keeps its own sort order. Opening the screen while there are new endings
 * also marks them as seen.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { ListLoading } from "@/components/common/lists/ListLoading";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import {
  CollectedEndingsEmptyComponent,
  EndingGrid,
  EpilogueListItem,
  getEndingCellWidth,
} from "@/components/endings/EndingGrid";
import { EndingListHeader, EPILOGUE_SORTS } from "@/components/endings/EndingListHeader";
import { type EndingTab, StartingSetTabs } from "@/components/endings/StartingSetTabs";
import {
  useCheckCollectedEndings,
  useGetCollectedCustomEndingCards,
  useGetCollectedEndingsInfoBySnapshot,
  useGetCollectedEndingsNewStatus,
} from "@/features/collectedEndings/queries";
import type { Epilogue } from "@/features/collectedEndings/records";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ChatCollectedEndingsList } from "./ChatCollectedEndingsList";
import { GAP, PADDING_TOP } from "./ChatCollectedEndingsListItem";

/** The epilogues that have custom cards. */
function ChatCollectedCustomEndingCardList(params: AppParamList["ChatCollectedEndingsScreen"]) {
  const navigation = useRootNavigation();
  const itemWidth = getEndingCellWidth(useWindowFrame().width, GAP);
  const showChoices = useChoiceSheet(true);
  const [sort, setSort] = useState(EPILOGUE_SORTS[0]);
  // The cards come in pages. A failure of "next" means that a further page couldn't be loaded, and
  // it gets its own retry in the footer.
  const { customEndingCards, totalCount, isFetching, failure, retry, hasNextPage, fetchNextPage } =
    useGetCollectedCustomEndingCards({
      snapshotId: params.snapshotId,
      orderBy: sort.value,
      exceptError: false,
    });

  // No endingId is set here, which tells the next screen that it shows custom cards. The index
  // counts in the current sort order, so that order has to go along for the index to point at the
  // pressed card.
  const open = ({ title, rarity, primaryEndingCard }: Epilogue, initialIndex: number) =>
    navigation.push("ChatCollectedEpiloguesScreen", {
      ...params,
      endingName: title,
      rarity,
      rarityImageUrl: primaryEndingCard.rarityImageUrl,
      isCollected: true,
      initialIndex,
      sortOrder: sort.value,
    });
  // Computed on each render, even when there are cards. Any failure leads to the retry view here,
  // but only while nothing is being fetched.
  const getPlaceholder = () => {
    if (isFetching) return <ListLoading />;
    return failure ? <ListFailure onRetry={retry} /> : <CollectedEndingsEmptyComponent />;
  };
  return (
    <EndingGrid
      data={customEndingCards}
      getKey={({ _id }) => _id}
      gap={GAP}
      paddingTop={PADDING_TOP}
      header={
        <EndingListHeader
          title="엔딩 카드"
          totalCount={totalCount}
          sortLabel={sort.name}
          onPressSortOrder={() => showChoices({ choices: EPILOGUE_SORTS, current: sort, onChoose: setSort })}
        />
      }
      empty={getPlaceholder()}
      footer={failure === "next" ? <NextPageFailure onRetry={retry} /> : null}
      onEndReached={() => hasNextPage && fetchNextPage()}
      renderItem={({ item, index }) => (
        <EpilogueListItem item={item} itemWidth={itemWidth} onPress={() => open(item, index)} />
      )}
    />
  );
}

/** The collected endings of a story. */
export default function ChatCollectedEndingsScreen() {
  const { params } = useRootRoute<"ChatCollectedEndingsScreen">();
  const { snapshotId, storyId } = params;
  const { startingSets, isLoading, hasFailed, refetch } = useGetCollectedEndingsInfoBySnapshot({
    snapshotId,
  });
  // Needed here only for the count that decides whether the custom card tab is shown. Until the
  // count is known it is 0 and the tab stays hidden.
  const { totalCount: customCardCount = 0 } = useGetCollectedCustomEndingCards({
    snapshotId,
    orderBy: "newest",
    exceptError: false,
  });

  // Select the first tab again when the starting sets change.
  const setIds = startingSets.map(({ baseSetId }) => baseSetId).join();
  // The choice is stored with the set ids it was made under. One made under "a,b" stops matching
  // once the ids are "a,b,c", so no effect is needed to clear it.
  const [selection, setSelection] = useState<{ setIds: string; tab: EndingTab }>();
  // Undefined if nothing is selected and there are no starting sets.
  const tab = selection?.setIds === setIds ? selection.tab : startingSets[0];

  const { hasNew } = useGetCollectedEndingsNewStatus({ storyId });
  const { viewNewCollectedEnding } = useCheckCollectedEndings({ storyId });
  // As an effect event it can be left out of the dependencies, so the effect runs again only when
  // hasNew changes and not with each new function.
  const markSeen = useEffectEvent(viewNewCollectedEnding);
  useEffect(() => {
    if (hasNew) markSeen();
  }, [hasNew]);

  // The tab is checked first, so a list that can be shown isn't replaced by a loading or failure
  // view of the starting sets. Those views appear only without a tab. With no sets, no loading and
  // no failure, the area stays blank.
  const getList = () => {
    if (tab === "customEndingCard") return <ChatCollectedCustomEndingCardList {...params} />;
    if (tab) return <ChatCollectedEndingsList {...params} baseSetId={tab.baseSetId} />;
    if (isLoading) return <ListLoading />;
    return hasFailed && <ListFailure onRetry={() => void refetch()} />;
  };
  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation back title="엔딩 컬렉션" />
      <StartingSetTabs
        customVariant="brand"
        startingSets={startingSets}
        currentTab={tab}
        setCurrentTab={(next) => setSelection({ setIds, tab: next })}
        hasCustomEndingCards={customCardCount > 0}
      />
      {getList()}
    </ScreenLayout>
  );
}
