import { useEffect, useEffectEvent, useState } from "react";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { EPILOGUE_SORTS, type EpilogueSort } from "@/components/endings/EndingListHeader";
import { useGetCollectedEpilogues } from "@/features/collectedEndings/queries";
import type { Epilogue } from "@/features/collectedEndings/records";
import type { AppParamList } from "@/services/navigation/routes";

export type CardMode = "collected" | "legacy" | "uncollected";
type Params = AppParamList["ChatCollectedEpiloguesScreen"];

const getCardMode = ({ isCollected, isLegacy }: Params): CardMode => {
  if (!isCollected) return "uncollected";
  return isLegacy ? "legacy" : "collected";
};

/** The card of an uncollected ending. */
const buildPlaceholderEpilogue = (params: Params): Epilogue => ({
  _id: "placeholder",
  title: params.endingName,
  content: "",
  createdAt: new Date().toISOString(),
  hint: params.hint,
  isLegacy: params.isLegacy,
  endingCardCount: 1,
  endingCards: [],
  primaryEndingCard: {
    _id: "",
    blurredEndingImageUrl: params.blurImageUrl,
    rarityImageUrl: params.rarityImageUrl,
  },
});

/** The epilogues of an ending, or without `endingId` all with custom cards. Loads pages until it has `requiredIndex`. */
export function useEpilogueData(params: Params, requiredIndex: number) {
  const { snapshotId, endingId, isCollected, sortOrder } = params;
  const showChoices = useChoiceSheet(true);
  const [sort, setSort] = useState<EpilogueSort>(
    () => EPILOGUE_SORTS.find(({ value }) => value === sortOrder) ?? EPILOGUE_SORTS[0],
  );
  const [placeholder] = useState(() => [buildPlaceholderEpilogue(params)]);
  const enabled = isCollected || !endingId;
  const list = useGetCollectedEpilogues({ snapshotId, endingId, orderBy: sort.value, enabled });
  const { epilogues, totalCount, isLoading, failure, retry, hasNextPage, isFetching } = list;

  const handleEndReached = () => {
    if (!hasNextPage || isFetching) return;
    // Reaching the end again retries a failed page.
    if (failure === "next") retry();
    else list.fetchNextPage();
  };
  // The card that was pressed in the previous list can be on a later page.
  const isMissing = enabled && epilogues.length > 0 && requiredIndex >= epilogues.length && hasNextPage;
  const loadNext = useEffectEvent(handleEndReached);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again after each page
  useEffect(() => {
    if (isMissing && !failure) loadNext();
  }, [isMissing, epilogues.length, isFetching]);

  const cardMode = getCardMode(params);
  return {
    cardMode,
    isCollectedEnding: cardMode === "collected" || !endingId,
    epilogues: enabled ? epilogues : placeholder,
    totalCount: enabled ? totalCount : 0,
    isLoading: isLoading || (isMissing && !failure),
    /** The item at `requiredIndex` has loaded. */
    isReady: !isLoading && !isMissing && (!enabled || epilogues.length > 0),
    failure,
    retry,
    sortLabel: sort.name,
    handlePressSortOrder: () => showChoices({ choices: EPILOGUE_SORTS, current: sort, onChoose: setSort }),
    handleEndReached,
  };
}
