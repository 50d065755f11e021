/*
 * Shows a labelled number that can be pressed only when a handler is given.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  label: string;
  count: number;
  /** Only for who may see more than the number. */
  onPress?: () => void;
};

/**
 * The role and the enabled state both follow onPress, so a screen reader never announces a button
 * that does nothing. The leading dot is stripped from the spoken label only.
 */
export const ProfileCount = ({ label, count, onPress }: Props) => (
  <HStack.Pressable
    disabled={!onPress}
    accessibilityRole={onPress && "button"}
    accessibilityLabel={`${label.replace("ㆍ ", "")} ${count}`}
    hitSlop={{ top: 10, bottom: 10, left: 0, right: 0 }}
    gap={4}
    alignItems="center"
    onPress={onPress}
  >
    <Typo size="sm" leading="none" weight="medium" fontColor="lineGray2">
      {label}
    </Typo>
    <Typo size="sm" leading="none" weight="semibold">
      {count}
    </Typo>
  </HStack.Pressable>
);
