/*
 * Shows the chosen starting set of a story above a foldable preview of its first message, and
 * holds the logic for choosing another. The hook derives the set from the route's ids on each
 * render instead of keeping it in state. A press opens the choice sheet, the pick is written to
 * the route params, and the following render resolves the new set from them. The only local state
 * is whether the prologue is unfolded.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PrologueMarkdown } from "@/components/common/markdown/novel/PrologueMarkdown";
import { useChoiceSheet } from "@/components/common/sheets/useChoiceSheet";
import { CollapsableView } from "@/components/content/CollapsableView";
import { Divider } from "@/components/home/spacers";
import type { StartingSet, Story } from "@/features/content/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type CharacterStartingSetProps = {
  /** Name of the selected starting set. */
  currentStartingSet: string;
  /** Whether there are several to choose from. */
  hasStartingSet: boolean;
  /**
   * Attached to the row even when there is nothing to choose, so the handler itself has to cope
   * with that case.
   */
  onPressStartingSet: () => void;
};

const startingSetStyles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
  },
  name: { flexShrink: 1 },
});

function CharacterStartingSet({
  currentStartingSet,
  hasStartingSet,
  onPressStartingSet,
}: CharacterStartingSetProps) {
  const { colors } = useColors();
  // Spreading `false` adds no prop, so a row without alternatives isn't announced as a button and
  // shows no chevron, though it still reacts to a press.
  return (
    <Pressable
      {...(hasStartingSet && { accessibilityRole: "button" })}
      accessibilityLabel={`시작 설정 ${currentStartingSet}`}
      onPress={onPressStartingSet}
      style={[startingSetStyles.row, { backgroundColor: colors.accent }]}
    >
      <Typo weight="medium" style={startingSetStyles.name}>
        {currentStartingSet}
      </Typo>
      {hasStartingSet && (
        <ThemedIcon color="lineGray1">
          <ChevronDown />
        </ThemedIcon>
      )}
    </Pressable>
  );
}

type ProloguePreviewProps = {
  /** True if the whole prologue is visible. */
  collapsed: boolean;
  hasStartingSet: boolean;
  /**
   * Undefined for a story without sets; the name and the prologue then fall back to empty strings.
   */
  startingSet?: StartingSet;
  onPressCollapseButton: () => void;
  onPressStartingSet: () => void;
};

const styles = StyleSheet.create({
  preview: { gap: 24 },
  choice: { gap: 12, paddingHorizontal: 20 },
  title: { paddingHorizontal: 20, paddingVertical: 24 },
  text: { paddingHorizontal: 4 },
});

/** Preview of the prologue, with the selection of the starting set. */
export function ProloguePreview({
  collapsed,
  hasStartingSet,
  startingSet,
  onPressCollapseButton,
  onPressStartingSet,
}: ProloguePreviewProps) {
  return (
    <View style={styles.preview}>
      <View style={styles.choice}>
        <Typo size="md" weight="medium" fontColor="lineGray2">
          시작 설정
        </Typo>
        <CharacterStartingSet
          currentStartingSet={startingSet?.name ?? ""}
          hasStartingSet={hasStartingSet}
          onPressStartingSet={onPressStartingSet}
        />
      </View>
      <CollapsableView
        collapsed={collapsed}
        onPressCollapseButton={onPressCollapseButton}
        content={
          <>
            <Divider />
            <Typo size="lg" weight="semibold" role="heading" style={styles.title}>
              프롤로그 미리보기
            </Typo>
            <View style={styles.text}>
              <PrologueMarkdown contents={startingSet?.initialMessages[0] ?? ""} />
            </View>
          </>
        }
      />
    </View>
  );
}

type InitialSet = { initialStartingSetId?: string; baseSetId?: string };

/**
 * Selected starting set of a story. Stored in the route params, which keeps it after signing in or reloading.
 */
export function useStartingSetChoice(story: Story, { initialStartingSetId, baseSetId }: InitialSet) {
  const navigation = useRootNavigation();
  const showChoices = useChoiceSheet();
  const [isExpanded, setIsExpanded] = useState(false);
  const sets = story.startingSets ?? [];
  // The order decides: the exact id wins, then the base set, then the first set. With sets A and
  // B, an unknown id together with B's `baseSetId` gives B; if neither matches, A is shown. An
  // empty list gives undefined.
  const startingSet =
    sets.find(({ _id }) => _id === initialStartingSetId) ??
    sets.find((set) => set.baseSetId === baseSetId) ??
    sets[0];

  function selectSet(set: StartingSet) {
    Analytics.logEvent("click_character_starting_set", {
      character_id: story._id,
      character_name: story.name,
      feature_name: "character",
      name: set.name,
      number: sets.length,
      service_detail: "chat",
    });
    setIsExpanded(false);
    // Both ids are written together. The lookup tries `initialStartingSetId` first, so leaving the
    // old one in place would keep the previous set selected.
    navigation.setParams("StoryInfoScreen", { baseSetId: set.baseSetId, initialStartingSetId: set._id });
  }
  return {
    startingSet,
    hasChoice: sets.length > 1,
    onPressStartingSet() {
      // Fewer than two sets leave nothing to choose, so the press ends here without opening the
      // sheet.
      if (!startingSet || sets.length < 2) return;
      // The sheet gets the base set id as the choice's value, while the spread keeps the whole
      // record, so `selectSet` still finds `_id` and `name` on what it receives.
      const toChoice = (set: StartingSet) => ({ ...set, value: set.baseSetId });
      showChoices({ choices: sets.map(toChoice), current: toChoice(startingSet), onChoose: selectSet });
    },
    isExpanded,
    onPressCollapseButton: () => setIsExpanded(!isExpanded),
  };
}
