import X from "lucide-react-native/icons/x";
import { Button, type ButtonProps } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "./layout";

/** A screen's main action. */
export const BottomButton = (props: Omit<ButtonProps, "fullWidth">) => (
  <VStack ph={20} pv={12}>
    <Button fullWidth {...props} />
  </VStack>
);

/** For headers without a back button. */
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
