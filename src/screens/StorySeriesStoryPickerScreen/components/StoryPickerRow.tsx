/*
 * Draws one selectable story with its mark, cover and badges. It keeps no state: selected and
 * locked come from the parent, and a press is only passed on.
 */
import { StyleSheet } from "react-native";
import { CheckboxButton } from "@/components/common/design/CheckboxButton";
import { Pressable } from "@/components/common/design/Pressable";
import { RadioToggle } from "@/components/common/design/RadioGroup";
import { StorySummary } from "@/components/series/builderParts";
import { visibilityMap } from "@/features/content/records";
import type { SelectableStory } from "@/features/series/records";

type Props = {
  story: SelectableStory;
  selected: boolean;
  isSingleSelect: boolean;
  /**
   * Defaults to false. When true, the row is dimmed and ignores presses, yet keeps its mark.
   */
  locked?: boolean;
  onPress: () => void;
};

const COVER = { width: 48, height: 72, borderRadius: 8 };

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 4 },
  locked: { opacity: 0.5 },
});

/** A work of the author's, on offer. */
export function StoryPickerRow({ story, selected, isSingleSelect, locked = false, onPress }: Props) {
  // Has to agree with the role set on the Pressable, radio or checkbox.
  const Mark = isSingleSelect ? RadioToggle : CheckboxButton;
  // Built anew on each render, so the push below doesn't pile up. The aria-label repeats the
  // badges after the name.
  const badges = [visibilityMap[story.visibility]];
  if (story.isInOtherSeries) badges.push("다른 시리즈에 포함됨");
  return (
    <Pressable
      role={isSingleSelect ? "radio" : "checkbox"}
      aria-label={[story.name, ...badges].join(", ")}
      aria-checked={selected}
      aria-disabled={locked}
      disabled={locked}
      hitSlop={4}
      onPress={onPress}
      style={[styles.row, locked && styles.locked]}
    >
      <Mark checked={selected} disabled={locked} />
      <StorySummary story={story} cover={COVER} badges={badges} />
    </Pressable>
  );
}
