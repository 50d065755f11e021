import { useState } from "react";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import type { StartingSet, Story } from "@/features/content/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Asked = { initialStartingSetId?: string; baseSetId?: string };

/**
 * Which of a story's beginnings the reader has chosen. The route keeps it: it is still chosen after a sign-in or a
 * reload.
 */
export function useStartingSetChoice(story: Story, { initialStartingSetId, baseSetId }: Asked) {
  const navigation = useRootNavigation();
  const showChoices = useChoiceSheet();
  const [isWhole, setIsWhole] = useState(false);
  const sets = story.startingSets ?? [];
  const startingSet =
    sets.find(({ _id }) => _id === initialStartingSetId) ??
    sets.find((set) => set.baseSetId === baseSetId) ??
    sets[0];

  function choose(set: StartingSet) {
    Analytics.logEvent("click_character_starting_set", {
      character_id: story._id,
      character_name: story.name,
      feature_name: "character",
      name: set.name,
      number: sets.length,
      service_detail: "chat",
    });
    setIsWhole(false);
    navigation.setParams("StoryInfoScreen", { baseSetId: set.baseSetId, initialStartingSetId: set._id });
  }
  return {
    startingSet,
    hasChoice: sets.length > 1,
    onPressStartingSet() {
      if (!startingSet || sets.length < 2) return;
      const toChoice = (set: StartingSet) => ({ ...set, value: set.baseSetId });
      showChoices({ choices: sets.map(toChoice), current: toChoice(startingSet), onChoose: choose });
    },
    /** The prologue shows from its first to its last word. */
    isWhole,
    onPressCollapseButton: () => setIsWhole(!isWhole),
  };
}
