import { useEffect, useEffectEvent, useState } from "react";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import type { HomeSectionQuery } from "@/features/home/records";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { type RankFilter, useRankFilterEvents } from "./useRankFilterEvents";

type Options = {
  filters: HomeSectionQuery[];
  /** Else the first one. */
  defaultFilter?: HomeSectionQuery;
  isVisible?: boolean;
  onChoose?: (filter: HomeSectionQuery) => void;
};

/** The period of the adult ranking, which the reader chooses. It counts as seen after a second in sight. */
export function usePeriodFilter({ filters, defaultFilter, isVisible = true, onChoose }: Options) {
  const [currentFilter, setCurrentFilter] = useState(defaultFilter ?? filters[0]);
  const isFocused = useIsScreenFocused();
  const { impIdsRef, startTracking, reset } = useViewImpressionTracking();
  const showChoices = useChoiceSheet();
  const { logFilterSeen, logOpened, logChosen, logClosed } = useRankFilterEvents();
  const currentName = currentFilter?.name;

  const describe = (): RankFilter => ({
    contentsType: "story",
    featureName: "성인 랭킹",
    filterKey: "period",
    currentName,
    optionNames: filters.map(({ name }) => name),
    impId: impIdsRef.current[0],
  });

  const noteSeen = useEffectEvent(([impId = ""]: string[]) => logFilterSeen(describe(), impId));
  useEffect(() => {
    if (!isFocused || !isVisible || !currentName) return;
    startTracking((impIds) => noteSeen(impIds));
    return reset;
  }, [isFocused, isVisible, currentName, startTracking, reset]);

  function choose(filter: HomeSectionQuery, index: number) {
    logChosen(describe(), index);
    onChoose?.(filter);
    setCurrentFilter(filter);
  }

  return {
    currentFilter,
    onPressSelectSort() {
      logOpened(describe());
      showChoices({ choices: filters, current: currentFilter, onChoose: choose, onHide: logClosed });
    },
  };
}
