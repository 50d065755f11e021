/*
 * Draws one rating as a pressable icon with the role of a radio button. The parent keeps the
 * chosen value; a press only reports this button's own value.
 */
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { SatisfactionRate } from "./SatisfactionRate";

type Props = {
  rate: SatisfactionRate;
  /** The rating chosen so far, 0 for none. */
  satisfaction: number;
  onPressSatisfaction: (value: number) => void;
};

export function SatisfactionButton({ rate, satisfaction, onPressSatisfaction }: Props) {
  // A satisfaction of 0 checks no button unless a rate has 0 as its value.
  const isChosen = satisfaction === rate.value;
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      accessibilityLabel={rate.label}
      hitSlop={8}
      onPress={() => onPressSatisfaction(rate.value)}
    >
      <ThemedIcon width={40} color={isChosen ? "brand" : "lineGray3"}>
        {rate.icon}
      </ThemedIcon>
    </Pressable>
  );
}
