/*
 * Draws one genre as a pill that acts as a checkbox and reports its genre when pressed.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { Genre } from "@/features/content/records";

type Props = { genre: Genre; isActive: boolean; onPress: (genre: Genre) => void };

/**
 * isActive sets the colours and the checked state for screen readers. The pill never flips it
 * itself; the parent must pass the new value.
 */
export const PartyChatNowSectionFilterItem = ({ genre, isActive, onPress }: Props) => (
  <HStack.Pressable
    accessibilityRole="checkbox"
    aria-checked={isActive}
    onPress={() => onPress(genre)}
    ph={14}
    pv={8}
    borderRadius={100}
    bgColor={isActive ? "brandForeground" : "card"}
    borderColor={isActive ? "brandForeground" : "border"}
  >
    <Typo size="sm" weight="medium" fontColor={isActive ? "brandStroke" : "lineGray2"}>
      {genre.name}
    </Typo>
  </HStack.Pressable>
);
