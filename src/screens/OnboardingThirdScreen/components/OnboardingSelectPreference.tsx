/*
 * Draws a titled row of chips, marks the one whose target equals selectedTarget, and reports
 * presses to the parent, which owns the choice.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import type { TargetPreference } from "@/features/home/targetPreference";
import { OnboardingSelectPreferenceChip } from "./OnboardingSelectPreferenceChip";
import { SectionTitle } from "./SectionTitle";

type Props = {
  /**
   * May be undefined before a choice is made, which leaves the row without a marked chip.
   */
  selectedTarget?: TargetPreference;
  /**
   * The target doubles as the React key, so it must not repeat within the list.
   */
  chipList: { target: TargetPreference; targetText: string }[];
  onPressChip: (target: TargetPreference) => void;
};

/** For whom the stories are to be. */
export const OnboardingSelectPreference = ({ selectedTarget, chipList, onPressChip }: Props) => (
  <VStack gap={12}>
    <SectionTitle title="콘텐츠 성향" hint="단일 선택" />
    <HStack role="radiogroup" aria-label="콘텐츠 성향" gap={8}>
      {chipList.map((chip) => (
        <OnboardingSelectPreferenceChip
          key={chip.target}
          {...chip}
          isSelected={chip.target === selectedTarget}
          onPress={onPressChip}
        />
      ))}
    </HStack>
  </VStack>
);
