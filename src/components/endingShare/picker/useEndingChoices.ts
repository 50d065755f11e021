/*
 * Works out which tab is current and returns its endings in one shape for starting sets and custom
 * cards. The chat supplies the snapshot id that the custom cards need, so their query waits for
 * it.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import type { EndingTab } from "@/components/endings/StartingSetTabs";
import {
  useGetCollectedCustomEndingCards,
  useGetShareBaseInfo,
  useGetShareEpilogues,
} from "@/features/collectedEndings/queries";
import type { EpilogueOrder } from "@/features/collectedEndings/records";
import { chatQueryKeys } from "@/features/storyRooms/chatQueryKeys";

const FRESH_MS = 300_000;

/** The endings of a story that its reader can show, tab by tab. */
export function useEndingChoices(storyId: string, orderBy: EpilogueOrder) {
  // Holds an explicit choice only; until there is one, the first starting set serves as the tab.
  const [chosenTab, setTab] = useState<EndingTab>();
  const { data: chat } = useQuery({ ...chatQueryKeys.getChatByStoryId(storyId), staleTime: FRESH_MS });
  const snapshotId = chat?.story.snapshotId ?? "";
  const { startingSets } = useGetShareBaseInfo({ storyId });
  const tab = chosenTab ?? startingSets[0];
  const isCustom = tab === "customEndingCard";
  const baseSetId = tab && !isCustom ? tab.baseSetId : "";

  const ofSet = useGetShareEpilogues({ storyId, baseSetId, orderBy, enabled: baseSetId !== "" });
  // Not limited to the custom tab, since the total it returns decides whether that tab is shown.
  const { customEndingCards, ...custom } = useGetCollectedCustomEndingCards({
    snapshotId,
    orderBy,
    exceptError: true,
    enabled: snapshotId !== "",
  });
  // `list` has `epilogues` under the same name in both cases, so callers needn't branch on the
  // tab.
  return {
    startingSets,
    tab,
    setTab,
    baseSetId: baseSetId || undefined,
    hasCustomEndingCards: snapshotId !== "" && (custom.totalCount ?? 0) > 0,
    list: isCustom ? { ...custom, epilogues: customEndingCards } : ofSet,
  };
}
