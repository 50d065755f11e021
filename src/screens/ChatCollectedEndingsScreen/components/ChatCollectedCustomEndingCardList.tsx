/*
 * Shows the custom ending cards of a snapshot in a grid that loads further pages as the reader
 * scrolls. The sort order is local state and part of the query, so a new choice asks for the cards
 * in that order. A press opens the epilogues screen at the same card.
 */
import { useState } from "react";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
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
import { useGetCollectedCustomEndingCards } from "@/features/collectedEndings/queries";
import type { Epilogue } from "@/features/collectedEndings/records";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { GAP, PADDING_TOP } from "./layout";

/** The epilogues that the reader had cards made for. */
export function ChatCollectedCustomEndingCardList(params: AppParamList["ChatCollectedEndingsScreen"]) {
  const navigation = useRootNavigation();
  // Takes the same gap as the grid, so that the cell width and the spacing add up to the row.
  const itemWidth = getEndingCellWidth(useWindowFrame().width, GAP);
  const showChoices = useChoiceSheet(true);
  const [sort, setSort] = useState(EPILOGUE_SORTS[0]);
  // The one retry function serves both the full failure view and the footer for a failed next
  // page.
  const { customEndingCards, totalCount, isFetching, failure, retry, hasNextPage, fetchNextPage } =
    useGetCollectedCustomEndingCards({
      snapshotId: params.snapshotId,
      orderBy: sort.value,
      exceptError: false,
    });

  // Only collected epilogues have cards here, so isCollected is fixed to true. The next screen
  // loads its own list, so the position is of use only together with the sort order. Without
  // sortOrder, index 3 could be another card there.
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
  // A running fetch comes before a failure, so a retry shows the loading view and not the old
  // error.
  const getPlaceholder = () => {
    if (isFetching) return <ListLoading />;
    return failure ? <ListFailure onRetry={retry} /> : <CollectedEndingsEmptyComponent />;
  };
  // The end of the list asks for more only while hasNextPage is true, so the last page triggers no
  // further request.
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
