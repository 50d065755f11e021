/*
 * Shows a horizontal row of tabs, one for each starting set and a last one for custom cards if
 * there are any. The parent owns the current tab: a press only hands the set or the custom marker
 * to setCurrentTab, and the highlight follows when currentTab comes back changed.
 */
import { ScrollView } from "react-native";
import { Chip, type ChipProps } from "@/components/common/design/Chip";
import type { CollectedStartingSet } from "@/features/collectedEndings/records";

/**
 * Either a whole starting set or a fixed string, so callers must test for the string before
 * reading fields of the set.
 */
export type EndingTab = CollectedStartingSet | "customEndingCard";

type Props = {
  startingSets: CollectedStartingSet[];
  currentTab?: EndingTab;
  setCurrentTab: (tab: EndingTab) => void;
  hasCustomEndingCards: boolean;
  /** The variant of the selected tab with custom cards. */
  customVariant?: ChipProps["variant"];
  paddingTop?: number;
};

const row = { gap: 8, paddingHorizontal: 16 };

/** Tabs of the starting sets and the custom cards. */
export function StartingSetTabs({
  startingSets,
  currentTab,
  setCurrentTab,
  hasCustomEndingCards,
  customVariant = "primary",
  paddingTop = 8,
}: Props) {
  const isCustom = currentTab === "customEndingCard";
  // Sets are compared by id rather than as objects, so the highlight survives when the list is
  // loaded again with new objects. It is undefined on the custom tab and when no tab is chosen.
  const currentId = currentTab && !isCustom ? currentTab.baseSetId : undefined;
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[row, { paddingTop }]}
      style={{ flexGrow: 0 }}
    >
      {startingSets.map((set) => (
        <Chip
          key={`${set.baseSetId}-${set.name}`}
          role="tab"
          aria-selected={set.baseSetId === currentId}
          label={set.name}
          variant={set.baseSetId === currentId ? "primary" : "outline"}
          onPress={() => setCurrentTab(set)}
        />
      ))}
      {hasCustomEndingCards && (
        <Chip
          role="tab"
          aria-selected={isCustom}
          label="나만의 엔딩 카드"
          variant={isCustom ? customVariant : "outline"}
          onPress={() => setCurrentTab("customEndingCard")}
        />
      )}
    </ScrollView>
  );
}
