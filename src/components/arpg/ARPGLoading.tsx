import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Typo } from "@/components/common/design/Typo";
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
  message: { position: "absolute", left: 20, right: 20, alignItems: "center" },
});

/** The game's wait, over the whole screen. */
export function ARPGLoading() {
  const { bottom } = useSafeAreaInsets();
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
    </View>
  );
}
