import { ScrollView } from "react-native";
import { Chip, type ChipProps } from "@/components/common/design/Chip";
import type { CollectedStartingSet } from "@/features/collectedEndings/records";

/** A way into the story, or the cards that the reader had made. */
export type EndingTab = CollectedStartingSet | "customEndingCard";

type Props = {
  startingSets: CollectedStartingSet[];
  currentTab?: EndingTab;
  setCurrentTab: (tab: EndingTab) => void;
  hasCustomEndingCards: boolean;
  /** Of the reader's own cards, while they are shown. */
  ownVariant?: ChipProps["variant"];
  paddingTop?: number;
};

const row = { gap: 8, paddingHorizontal: 16 };

/** The ways into a story that have endings, and the reader's own cards. */
export function StartingSetTabs({
  startingSets,
  currentTab,
  setCurrentTab,
  hasCustomEndingCards,
  ownVariant = "primary",
  paddingTop = 8,
}: Props) {
  const isOwn = currentTab === "customEndingCard";
  const currentId = currentTab && !isOwn ? currentTab.baseSetId : undefined;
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
          aria-selected={isOwn}
          label="나만의 엔딩 카드"
          variant={isOwn ? ownVariant : "outline"}
          onPress={() => setCurrentTab("customEndingCard")}
        />
      )}
    </ScrollView>
  );
}
