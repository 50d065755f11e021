/*
 * Lays a horizontal gradient with a chevron over the right end of its positioned parent. Touches
 * pass through it to what lies beneath.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { FADE_WIDTH } from "./sizes";

const TONES = { light: "#F7F7F5", dark: "#141413" };
/**
 * The tone is solid from the middle on: of the 56 wide strip the first 28 fade, and the 16 wide
 * chevron, 8 from the edge, sits wholly on the solid half.
 */
const LEVEL = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 }, locations: [0, 0.5, 1] };

const styles = StyleSheet.create({
  end: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    width: FADE_WIDTH,
    alignItems: "flex-end",
    justifyContent: "center",
    paddingRight: 8,
    pointerEvents: "none",
  },
});

/** The items fade away beneath the sign that there is more to see. */
export function StripEnd() {
  const tone = TONES[useColors().isDark ? "dark" : "light"];
  return (
    <LinearGradient colors={[`${tone}00`, tone, tone]} {...LEVEL} style={styles.end}>
      <View>
        <ThemedIcon color="lineGray2" width={16}>
          <ChevronRight />
        </ThemedIcon>
      </View>
    </LinearGradient>
  );
}
