/*
 * Draws a round icon button for making a party and leaves the press to its parent. StoryChatStart
 * places it at the left of its bar.
 */
import Users from "lucide-react-native/icons/users";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

/**
 * Width and height both use it, and half of it, 24, is the radius, so the three must change
 * together to keep the circle.
 */
const SIDE = 48;

const styles = StyleSheet.create({
  button: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
});

/** Opens a party of its story. */
export const PartyChatButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="파티챗 만들기"
    onPress={onPress}
    style={[styles.button, { backgroundColor: useColors().colors.accent }]}
  >
    <ThemedIcon width={24}>
      <Users />
    </ThemedIcon>
  </Pressable>
);
