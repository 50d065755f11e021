import X from "lucide-react-native/icons/x";
import { Button, type ButtonProps } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "./layout";

/** What a screen is there to do, at its lower edge. */
export const BottomButton = (props: Omit<ButtonProps, "fullWidth">) => (
  <VStack ph={20} pv={12}>
    <Button fullWidth {...props} />
  </VStack>
);

/** In a top bar that has no arrow back. */
export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <ThemedIcon.Pressable
    width={24}
    hitSlop={hitSlop.small}
    accessibilityRole="button"
    accessibilityLabel="닫기"
    onPress={onPress}
  >
    <X />
  </ThemedIcon.Pressable>
);
