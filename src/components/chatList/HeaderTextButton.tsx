import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";

type Props = { label: string; onPress: () => void };

/** A word in the top bar that does something. */
export const HeaderTextButton = ({ label, onPress }: Props) => (
  <HStack.Pressable role="button" hitSlop={12} onPress={onPress}>
    <Typo size="sm" weight="medium" leading="none">
      {label}
    </Typo>
  </HStack.Pressable>
);
