/*
 * Draws one radio button whose look and checked state follow isSelected alone.
 */
import { Button } from "@/components/common/design/Button";
import type { TargetPreference } from "@/features/home/targetPreference";

type Props = {
  targetText: string;
  target: TargetPreference;
  isSelected: boolean;
  /**
   * Gets the chip's own target back, so one handler can serve a whole row.
   */
  onPress: (target: TargetPreference) => void;
};

export const OnboardingSelectPreferenceChip = ({ targetText, target, isSelected, onPress }: Props) => (
  <Button
    flex={1}
    ph={8}
    size="large"
    accessibilityRole="radio"
    aria-checked={isSelected}
    variant={isSelected ? "brandOpacity" : "secondary"}
    label={targetText}
    onPress={() => onPress(target)}
  />
);
