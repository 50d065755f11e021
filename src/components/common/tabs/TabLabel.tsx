/*
 * Draws the label of a plain tab: its title, in the primary colour while focused, and a dot beside
 * it when the route has an update. The dot hangs on an anchor without width, so showing it doesn't
 * move the title.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { AppTabRoute, TabSize } from "./records";

/**
 * Any `size` but "small" gives the text size "base".
 */
type Props = { route: Pick<AppTabRoute, "title" | "hasUpdate">; focused: boolean; size?: TabSize };

const styles = StyleSheet.create({
  // Takes no room, so that the title stays in the middle of its tab.
  dotPlace: { width: 0, alignSelf: "stretch" },
  dot: { position: "absolute", top: -6, left: 2, width: 8, height: 8, borderRadius: 83 },
});

export function TabLabel({ route, focused, size = "small" }: Props) {
  // The dot's colour comes from this hook, so it is added while rendering and can't stand in
  // `styles`.
  const { colors } = useColors();
  return (
    <HStack>
      <Typo
        size={size === "small" ? "sm" : "base"}
        leading="none"
        weight="semibold"
        numberOfLines={1}
        fontColor={focused ? "primary" : "lineGray1"}
      >
        {route.title ?? ""}
      </Typo>
      {route.hasUpdate && (
        <View style={styles.dotPlace}>
          <View style={[styles.dot, { backgroundColor: colors.brandStroke }]} />
        </View>
      )}
    </HStack>
  );
}
