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

/** What is known of an ending before it is reached. */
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

/** The epilogues of the ending, or all that the reader had cards made for. `wantedIndex` must be among them. */
export function useEpilogueData(params: Params, wantedIndex: number) {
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
    // Whoever comes to the last card again asks again.
    if (failure === "next") retry();
    else list.fetchNextPage();
  };
  // The card that was pressed may be pages away.
  const isMissing = enabled && epilogues.length > 0 && wantedIndex >= epilogues.length && hasNextPage;
  const loadOn = useEffectEvent(handleEndReached);
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each page it looks again
  useEffect(() => {
    if (isMissing && !failure) loadOn();
  }, [isMissing, epilogues.length, isFetching]);

  const cardMode = getCardMode(params);
  return {
    cardMode,
    isCollectedEnding: cardMode === "collected" || !endingId,
    epilogues: enabled ? epilogues : placeholder,
    totalCount: enabled ? totalCount : 0,
    isLoading: isLoading || (isMissing && !failure),
    /** The wanted card is there, with those before it. */
    isReady: !isLoading && !isMissing && (!enabled || epilogues.length > 0),
    failure,
    retry,
    sortLabel: sort.name,
    handlePressSortOrder: () => showChoices({ choices: EPILOGUE_SORTS, current: sort, onChoose: setSort }),
    handleEndReached,
  };
}
