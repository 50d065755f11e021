/*
 * Lays out the keyword editor from parts that keep no state: the chosen chips on top, the category
 * menu beside the chip grid, and the preview heading at the bottom. It only passes props down and
 * callbacks through, so the parent owns the selection and the active category.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Divider } from "@/components/home/Divider";
import type { PreferenceCategory, PreferenceChip } from "@/features/storyTaste/records";
import { ContentPreferenceCategoryMenu } from "./ContentPreferenceCategoryMenu";
import { ContentPreferenceChipGrid } from "./ContentPreferenceChipGrid";
import { ContentPreferencePreviewHeader } from "./ContentPreferencePreviewHeader";
import { ContentPreferenceSelectedChips } from "./ContentPreferenceSelectedChips";

type Props = {
  activeCategoryKey: string;
  /**
   * Shown in the grid unfiltered, so the parent has to pick them to suit activeCategoryKey.
   */
  activeChips: PreferenceChip[];
  categories: PreferenceCategory[];
  selectedChips: PreferenceChip[];
  /**
   * Has to describe the same selection as selectedChips, since the grid reads this set and the
   * removable row reads that list.
   */
  selectedIds: Set<string>;
  onChangeCategory: (key: string) => void;
  onRemoveChip: (id: string) => void;
  onToggleChip: (id: string) => void;
};

/** What is chosen, and what there is to choose from. It runs from edge to edge of a page with side margins. */
export const ContentPreferenceEditorSection = ({
  activeCategoryKey,
  activeChips,
  categories,
  selectedChips,
  selectedIds,
  onChangeCategory,
  onRemoveChip,
  onToggleChip,
}: Props) => (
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
