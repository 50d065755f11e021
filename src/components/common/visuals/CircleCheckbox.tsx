import { Pressable } from "@/components/common/design/Pressable";
import { hitSlop } from "@/components/common/layouts/layout";
import { CircleMark, type CircleMarkProps } from "./CircleMark";

type Props = CircleMarkProps & { onPress?: () => void; accessibilityLabel?: string };

/** The parent owns `checked`. */
export const CircleCheckbox = ({ onPress, accessibilityLabel, ...mark }: Props) => (
  <Pressable
    disabled={mark.disabled}
    onPress={onPress}
    hitSlop={hitSlop.small}
    accessibilityRole="checkbox"
    aria-checked={mark.checked}
    accessibilityLabel={accessibilityLabel}
  >
    <CircleMark {...mark} />
  </Pressable>
);
