/*
 * Draws the keyword editor that sits above the story preview: a row of chosen chips, a category
 * menu beside the chips of the active category, and the preview's heading. None of the pieces
 * keeps state of its own. Data comes in as props and presses go out as chip ids or category keys,
 * so a change appears once the parent renders again with new props. The row of chosen chips can
 * only remove, while the grid toggles.
 */
import X from "lucide-react-native/icons/x";
import { ScrollView, StyleSheet } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Divider } from "@/components/home/spacers";
import type { PreferenceCategory, PreferenceChip } from "@/features/storyTaste/records";

const ContentPreferencePreviewHeader = () => (
  <VStack gap={8} ph={16} pt={20} pb={12}>
    <Typo size="lg" weight="semibold" role="heading">
      작품 미리보기
    </Typo>
    <Typo size="sm" leading="paragraph" fontColor="lineGray2">
      {"키워드 기반으로 선택된 작품 예시예요.\n실제 결과는 개인화 설정에 따라 다를 수 있어요."}
    </Typo>
  </VStack>
);

type ContentPreferenceSelectedChipsProps = { chips: PreferenceChip[]; onRemove: (id: string) => void };

/**
 * flexGrow 0 keeps the horizontal ScrollView from stretching down its parent and taking more
 * height than the chips need.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  content: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});

/**
 * With no chips it returns null, so the row's padding takes no space either. The ternary matters:
 * with && an empty list would yield a bare 0, which React Native refuses to render outside a text
 * component.
 */
const ContentPreferenceSelectedChips = ({ chips, onRemove }: ContentPreferenceSelectedChipsProps) =>
  chips.length ? (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    >
      {chips.map(({ id, label }) => (
        <Chip
          key={id}
          label={label}
          variant="primary"
          rightIcon={X}
          accessibilityLabel={`${label} 빼기`}
          onPress={() => onRemove(id)}
        />
      ))}
    </ScrollView>
  ) : null;

type ContentPreferenceCategoryMenuProps = {
  categories: PreferenceCategory[];
  /**
   * If it matches none of the categories, no tab is shown as active.
   */
  activeCategoryKey: string;
  onChange: (key: string) => void;
};

function ContentPreferenceCategoryMenu({
  categories,
  activeCategoryKey,
  onChange,
}: ContentPreferenceCategoryMenuProps) {
  const { colors } = useColors();
  return (
    <VStack role="tablist" aria-label="키워드 종류" width={92}>
      {categories.map(({ key, label }) => {
        // One flag drives the background, the text style and aria-selected, so what is seen and
        // what a screen reader announces stay in step.
        const isActive = key === activeCategoryKey;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isActive}
            onPress={() => onChange(key)}
            style={{
              height: 48,
              justifyContent: "center",
              paddingHorizontal: 16,
              backgroundColor: isActive ? colors.accent : undefined,
            }}
          >
            <Typo
              size="sm"
              weight={isActive ? "semibold" : "medium"}
              fontColor={isActive ? "accentForeground" : "foreground"}
              numberOfLines={1}
            >
              {label}
            </Typo>
          </Pressable>
        );
      })}
    </VStack>
  );
}

type ContentPreferenceChipGridProps = {
  chips: PreferenceChip[];
  /**
   * Ids that match none of the chips are ignored, so the selection across all categories can be
   * passed as it is.
   */
  selectedIds: Set<string>;
  onToggle: (id: string) => void;
};

/**
 * Takes the width that the menu and the rule leave over: in a row 361 wide, 361 - 92 - 1 = 268, or
 * 236 inside the padding of 16 on both sides. alignContent keeps the wrapped lines packed at the
 * top when the menu is taller than the chips.
 */
const ContentPreferenceChipGrid = ({ chips, selectedIds, onToggle }: ContentPreferenceChipGridProps) => (
  <HStack flex={1} flexWrap="wrap" alignContent="flex-start" gap={8} p={16}>
    {chips.map(({ id, label }) => {
      const isSelected = selectedIds.has(id);
      return (
        <Chip
          key={id}
          label={label}
          variant={isSelected ? "primary" : "outline"}
          aria-pressed={isSelected}
          onPress={() => onToggle(id)}
        />
      );
    })}
  </HStack>
);

type ContentPreferenceEditorSectionProps = {
  activeCategoryKey: string;
  /**
   * Expected to be the chips of the category in activeCategoryKey already. Nothing is filtered
   * here, so the two have to change together.
   */
  activeChips: PreferenceChip[];
  categories: PreferenceCategory[];
  /**
   * The same selection as selectedIds in another form: this one fills the removable row, the set
   * marks chips in the grid. If they disagree, a chip could stand in the row and look unselected
   * below.
   */
  selectedChips: PreferenceChip[];
  selectedIds: Set<string>;
  onChangeCategory: (key: string) => void;
  onRemoveChip: (id: string) => void;
  onToggleChip: (id: string) => void;
};

/** Negative margins extend it to the edges of the screen. */
export const ContentPreferenceEditorSection = ({
  activeCategoryKey,
  activeChips,
  categories,
  selectedChips,
  selectedIds,
  onChangeCategory,
  onRemoveChip,
  onToggleChip,
}: ContentPreferenceEditorSectionProps) => (
  <VStack mh={-16} mb={12}>
    <ContentPreferenceSelectedChips chips={selectedChips} onRemove={onRemoveChip} />
    <Divider />
    <HStack>
      <ContentPreferenceCategoryMenu
        categories={categories}
        activeCategoryKey={activeCategoryKey}
        onChange={onChangeCategory}
      />
      <VStack width={1} bgColor="border" />
      <ContentPreferenceChipGrid chips={activeChips} selectedIds={selectedIds} onToggle={onToggleChip} />
    </HStack>
    <Divider color="secondary" height={8} />
    <ContentPreferencePreviewHeader />
  </VStack>
);
