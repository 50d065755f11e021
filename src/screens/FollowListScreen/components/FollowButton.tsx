/*
 * Draws a small button that shows whether a person is followed and passes presses to its parent.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";

type Props = { nickname: string; isFollowing: boolean; isBusy: boolean; onPress: () => void };

const styles = StyleSheet.create({
  button: { height: 28, paddingHorizontal: 12, borderRadius: 6, justifyContent: "center" },
});

/**
 * isBusy is only announced through aria-busy. It does not block presses, so the parent must ignore
 * repeats.
 */
export function FollowButton({ nickname, isFollowing, isBusy, onPress }: Props) {
  const { colors } = useColors();
  // Names the present state; the nickname is added for screen readers because the visible text is
  // the same in many rows.
  const label = isFollowing ? "팔로잉" : "팔로우";
  return (
    <Pressable
      pressedEffect
      accessibilityRole="button"
      accessibilityLabel={`${nickname} ${label}`}
      aria-busy={isBusy}
      hitSlop={10}
      style={[styles.button, { backgroundColor: isFollowing ? colors.accent : colors.primary }]}
      onPress={onPress}
    >
      <Typo size="sm" leading="none" weight="medium" fontColor={isFollowing ? "primary" : "card"}>
        {label}
      </Typo>
    </Pressable>
  );
}
