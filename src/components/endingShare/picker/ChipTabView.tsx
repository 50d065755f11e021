/*
 * Draws a scrolling row of chips, one for each starting set, followed by one for the custom cards
 * if there are some. The current tab comes from the parent, and a press only reports the tab
 * through `onChangeTab`.
 */
import { ScrollView } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import type { CollectedStartingSet } from "@/features/collectedEndings/records";

/** A starting set, or the cards that the reader had made. */
export type PickerTab = CollectedStartingSet | "customEndingCard";

const row = { gap: 8, paddingHorizontal: 16, paddingTop: 20 };

type Props = {
  startingSets: CollectedStartingSet[];
  currentTab?: PickerTab;
  hasCustomEndingCards: boolean;
  onChangeTab: (tab: PickerTab) => void;
};

export function ChipTabView({ startingSets, currentTab, hasCustomEndingCards, onChangeTab }: Props) {
  const isCustom = currentTab === "customEndingCard";
  // Sets are compared by id, not by object, so the highlight survives a reload that brings new
  // objects. On the custom tab, or with no tab, this is undefined and no set is highlighted.
  const currentId = currentTab && !isCustom ? currentTab.baseSetId : undefined;
  const drawChip = (label: string, isCurrent: boolean, tab: PickerTab) => (
    <Chip
      key={label}
      label={label}
      variant={isCurrent ? "primary" : "outline"}
      aria-selected={isCurrent}
      onPress={() => onChangeTab(tab)}
    />
  );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
      {startingSets.map((set) => drawChip(set.name, set.baseSetId === currentId, set))}
      {hasCustomEndingCards && drawChip("나만의 엔딩 카드", isCustom, "customEndingCard")}
    </ScrollView>
  );
}
