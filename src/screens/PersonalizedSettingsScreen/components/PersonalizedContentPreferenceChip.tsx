/*
 * Draws one choice of a set as a radio button whose border, text weight and text colour follow
 * isSelected. It keeps no selection of its own: a press hands target to the parent, which has to
 * pass a new isSelected for the look to change. Pressing a selected chip calls onPress again.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { TargetPreference } from "@/features/home/targetPreference";

type Props = {
  targetText: string;
  target: TargetPreference;
  isSelected: boolean;
  onPress: (target: TargetPreference) => void;
};

export const PersonalizedContentPreferenceChip = ({ targetText, target, isSelected, onPress }: Props) => (
  <VStack.Pressable
    role="radio"
    aria-checked={isSelected}
    flex={1}
    alignItems="center"
    justifyContent="center"
    borderRadius={8}
    bgColor="card"
    borderColor={isSelected ? "brand" : "lineGray3"}
    onPress={() => onPress(target)}
  >
    <Typo
      size="sm"
      weight={isSelected ? "semibold" : "medium"}
      fontColor={isSelected ? "brandStroke" : "lineGray1"}
    >
      {targetText}
    </Typo>
  </VStack.Pressable>
);
