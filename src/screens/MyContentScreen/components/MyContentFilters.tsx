/*
 * Draws a sideways scrolling row of chips: one for each type filter, then one for visibility, then
 * one for drafts. The row keeps no choice of its own; the parent passes in the current filters,
 * and a press only calls back. Showing drafts overrides the rest, so while it is on neither a type
 * chip nor the visibility chip looks chosen, whatever filters the parent still holds.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useEffect, useRef } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import type { ContentVisibility } from "@/features/content/records";
import { type ContentFilter, TYPE_FILTERS } from "@/features/myContent/filters";
import type { ContentCategory } from "@/lib/contentCategory";

type Props = {
  showDrafts: boolean;
  typeFilter: ContentFilter<ContentCategory>;
  visibilityFilter: ContentFilter<ContentVisibility>;
  onPressDraftFilter: () => void;
  onPressVisibility: () => void;
  /**
   * The second argument is the new draft state; the type chips pass false, so choosing a type also
   * leaves the drafts.
   */
  onPressTypeFilter: (filter: ContentFilter<ContentCategory>, showDrafts: boolean) => void;
};

const ICON_SIZE = 16;

/**
 * A ScrollView grows and shrinks by default; both are turned off so that the row stays as high as
 * its chips.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
});

const getVariant = (isChosen: boolean) => (isChosen ? "primary" : "outline");

/** Narrows the list of works, or turns to the drafts. */
export function MyContentFilters({
  showDrafts,
  typeFilter,
  visibilityFilter,
  onPressDraftFilter,
  onPressVisibility,
  onPressTypeFilter,
}: Props) {
  const row = useRef<ScrollView>(null);
  // An undefined value means no narrowing. With a visibility set and drafts showing this is still
  // false, so the chip falls back to its general label and outline look.
  const isNarrowed = visibilityFilter.value !== undefined && !showDrafts;
  // The last chip may stand half outside.
  useEffect(() => {
    // Runs on mount and when showDrafts changes, but scrolls only when it is true; going back to a
    // type leaves the row where it is.
    if (showDrafts) row.current?.scrollToEnd({ animated: true });
  }, [showDrafts]);
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {TYPE_FILTERS.map((filter) => {
        const isChosen = !showDrafts && filter.value === typeFilter.value;
        return (
          <Chip
            key={filter.name}
            label={filter.name}
            variant={getVariant(isChosen)}
            aria-pressed={isChosen}
            onPress={() => onPressTypeFilter(filter, false)}
          />
        );
      })}
      <Chip
        label={isNarrowed ? visibilityFilter.name : "공개 여부"}
        variant={getVariant(isNarrowed)}
        rightElement={
          <ThemedIcon icon={ChevronDown} size={ICON_SIZE} color={isNarrowed ? "card" : "lineGray2"} />
        }
        onPress={onPressVisibility}
      />
      <Chip
        label="미등록"
        variant={getVariant(showDrafts)}
        aria-pressed={showDrafts}
        onPress={onPressDraftFilter}
      />
    </ScrollView>
  );
}
