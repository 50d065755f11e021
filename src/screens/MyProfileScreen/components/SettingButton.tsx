/*
 * A settings icon as a button, where a hitSlop of 10 on both sides widens the 24 of the icon to a
 * touch width of 44.
 */
import Settings from "lucide-react-native/icons/settings";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

export const SettingButton = ({ onPress }: { onPress: () => void }) => (
  <ThemedIcon.Pressable
    accessibilityRole="button"
    accessibilityLabel="설정"
    hitSlop={10}
    width={24}
    onPress={onPress}
  >
    <Settings />
  </ThemedIcon.Pressable>
);
