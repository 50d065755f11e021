/*
 * Draws the given chips as a wrapping group of toggles, marks those found in selectedIds, and
 * reports the id of the one pressed.
 */
import { Chip } from "@/components/common/design/Chip";
import { HStack } from "@/components/common/design/stacks/HStack";
import type { PreferenceChip } from "@/features/storyTaste/records";

type Props = { chips: PreferenceChip[]; selectedIds: Set<string>; onToggle: (id: string) => void };

export const ContentPreferenceChipGrid = ({ chips, selectedIds, onToggle }: Props) => (
  <HStack flex={1} flexWrap="wrap" alignContent="flex-start" gap={8} p={16}>
    {chips.map(({ id, label }) => {
      // Read from the props on each render, so a toggle the parent turns down leaves the chip
      // unchanged.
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
