import RefreshCw from "lucide-react-native/icons/refresh-cw";
import { memo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = { title: string; refetchPartyChats: () => unknown };

const TURN_MS = 1000;
const SIDE = 28;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", marginBottom: 16 },
  button: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
});

/** A title with a button that loads the parties anew, once a second at most. */
export const CharacterPartyChatHeader = memo(function CharacterPartyChatHeader({
  title,
  refetchPartyChats,
}: Props) {
  const { colors } = useColors();
  const pressedAt = useRef(0);
  const turns = useRef(0);
  const angle = useSharedValue(0);
  const spin = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}deg` }] }));

  function refresh() {
    const now = Date.now();
    if (now - pressedAt.current < TURN_MS) return;
    pressedAt.current = now;
    turns.current += 1;
    angle.value = withTiming(turns.current * 360, { duration: TURN_MS, easing: Easing.out(Easing.cubic) });
    refetchPartyChats();
  }

  return (
    <View style={styles.row}>
      <Typo size="lg" weight="semibold" role="heading">
        {title}
      </Typo>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="파티챗 새로고침"
        hitSlop={10}
        onPress={refresh}
        style={[styles.button, { borderColor: colors.border, backgroundColor: colors.background }]}
      >
        <Animated.View style={spin}>
          <ThemedIcon color="lineGray1" width={14}>
            <RefreshCw />
          </ThemedIcon>
        </Animated.View>
      </Pressable>
    </View>
  );
});
