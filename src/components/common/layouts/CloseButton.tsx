import X from "lucide-react-native/icons/x";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "./layout";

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
