/*
 * Draws a round support chat button in the lower right corner of its parent and leaves the opening
 * to onPress. The parent owns the loading state; while it is set, the button shows a spinner in
 * place of the logo and takes no presses.
 */
import { ActivityIndicator, StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { LogoIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScalablePressable } from "./ScalablePressable";

/**
 * Width and height; half of it, 30, is the radius that makes a circle.
 */
const SIZE = 60;

const styles = StyleSheet.create({
  place: { position: "absolute", right: 10, bottom: 10 },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
    boxShadow: "0 4px 16px rgba(0, 0, 0, 0.2)",
  },
});

type Props = { isLoading: boolean; onPress: () => void };

export function ChannelTalkButton({ isLoading, onPress }: Props) {
  const { colors } = useColors();
  return (
    <ScalablePressable
      style={[styles.place, styles.button, { backgroundColor: colors.brand }]}
      scaleValue={0.9}
      disabled={isLoading}
      hitSlop={4}
      accessibilityRole="button"
      accessibilityLabel="고객센터 채팅"
      onPress={onPress}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={colors.whiteAllMode} />
      ) : (
        <ThemedIcon color="whiteAllMode" width={28}>
          <LogoIcon />
        </ThemedIcon>
      )}
    </ScalablePressable>
  );
}
