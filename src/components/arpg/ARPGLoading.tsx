import ChevronLeft from "lucide-react-native/icons/chevron-left";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Typo } from "@/components/common/design/Typo";
import { useIsLate } from "@/components/common/hooks/useIsLate";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ARPG_LOADING_MESSAGES } from "@/features/arpg/constants";
import { Animation } from "@/platform/animation/Animation";
import { getARPGAssetUri } from "./getARPGAssetUri";

const SIDE = 375;
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: "#000000",
  },
  way: { position: "absolute", left: 0, right: 0 },
  message: { position: "absolute", left: 20, right: 20, alignItems: "center" },
});

/** The game's wait, over the whole screen. On a slow line it can be left, where `onPressBack` says how. */
export function ARPGLoading({ onPressBack }: { onPressBack?: () => void }) {
  const { top, bottom } = useSafeAreaInsets();
  const isLate = useIsLate();
  const [message] = useState(
    () => ARPG_LOADING_MESSAGES[Math.floor(Math.random() * ARPG_LOADING_MESSAGES.length)],
  );
  return (
    <View style={styles.screen} accessibilityRole="progressbar" accessibilityLabel={message}>
      <Animation source={getARPGAssetUri("loading")} width={SIDE} height={SIDE} loop />
      <View style={[styles.message, { bottom: bottom + 24 }]}>
        <Typo size="sm" fontColor="lineGray2">
          {message}
        </Typo>
      </View>
      {isLate && onPressBack && (
        <View style={[styles.way, { top }]}>
          <TopNavigation
            LeftElement={
              <ThemedIcon.Pressable
                color="whiteAllMode"
                width={24}
                hitSlop={hitSlop.small}
                accessibilityRole="button"
                accessibilityLabel="뒤로 가기"
                onPress={onPressBack}
              >
                <ChevronLeft />
              </ThemedIcon.Pressable>
            }
          />
        </View>
      )}
    </View>
  );
}
