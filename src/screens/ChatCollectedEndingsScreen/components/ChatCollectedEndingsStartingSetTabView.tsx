/*
 * Renders a horizontally scrolling row of tabs, one for each starting set and, if wanted, a last
 * one for custom cards. It keeps no state: the caller passes the current tab and gets the pressed
 * one back.
 */
import { ScrollView } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import type { CollectedStartingSet } from "@/features/collectedEndings/records";

/** A way into the story, or the cards that the reader had made. */
export type CollectionTab = CollectedStartingSet | "customEndingCard";

type Props = {
  startingSets: CollectedStartingSet[];
  currentTab?: CollectionTab;
  setCurrentTab: (tab: CollectionTab) => void;
  hasCustomEndingCards: boolean;
};

const row = { gap: 8, paddingHorizontal: 16, paddingTop: 8 };

export function ChatCollectedEndingsStartingSetTabView({
  startingSets,
  currentTab,
  setCurrentTab,
  hasCustomEndingCards,
}: Props) {
  const isOwn = currentTab === "customEndingCard";
  // Stays undefined for the custom card tab and when there is no current tab, so no starting set
  // is marked as selected then.
  const currentId = currentTab && !isOwn ? currentTab.baseSetId : undefined;
  // Tabs are compared by baseSetId and not by object, so a selection still matches after the sets
  // are loaded again. The flexGrow of 0 keeps the row from taking up free height on the screen.
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={row}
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
          aria-selected={isOwn}
          label="나만의 엔딩 카드"
          variant={isOwn ? "brand" : "outline"}
          onPress={() => setCurrentTab("customEndingCard")}
        />
      )}
    </ScrollView>
  );
}
