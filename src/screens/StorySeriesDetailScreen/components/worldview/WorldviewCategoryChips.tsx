/*
 * Draws a horizontally scrolling strip of chips, one per category. It keeps no selection of its
 * own: a press hands the category name to the caller, and the highlight moves once
 * `selectedCategoryName` changes.
 */
import { ScrollView, StyleSheet } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import type { StorySeriesAddonCategory } from "@/features/series/records";

type Props = {
  categories: StorySeriesAddonCategory[];
  /**
   * Matches no chip while undefined, so every chip is outlined.
   */
  selectedCategoryName?: string;
  onSelectCategory: (name: string) => void;
};

/**
 * A horizontal ScrollView grows along its parent by default; `flexGrow: 0` keeps the strip at chip
 * height.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: SCREEN_PADDING_HORIZONTAL },
});

export const WorldviewCategoryChips = ({ categories, selectedCategoryName, onSelectCategory }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.chips}
  >
    {categories.map(({ name }) => (
      <Chip
        key={name}
        label={name}
        variant={name === selectedCategoryName ? "primary" : "outline"}
        aria-pressed={name === selectedCategoryName}
        onPress={() => onSelectCategory(name)}
      />
    ))}
  </ScrollView>
);
