/*
 * Puts menu content into a themed card that can scroll, inside a floating panel. The caller's
 * place function goes to the panel unchanged and supplies position and limits, while the card adds
 * colours, padding and the caller's style.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { FloatingPanel } from "@/components/common/layers/anchor/FloatingPanel";
import type { Room, Size } from "@/components/common/layers/anchor/records";
import { SELECT_ANIMATION_CONFIG, SELECT_MENU_CONFIG } from "./constants";

const { background, border, borderRadius, borderWidth, padding, shadow } = SELECT_MENU_CONFIG;
/**
 * The card may shrink and the scroll view doesn't grow, so a long list scrolls within the height
 * it is given and a short one isn't stretched.
 */
const styles = StyleSheet.create({
  panel: { flexShrink: 1, borderRadius, borderWidth, ...shadow },
  scroll: { flexGrow: 0 },
});

type Props = {
  role: "menu" | "dialog";
  place: (size: Size, room: Room) => ViewStyle | undefined;
  style?: ViewStyle;
  children: ReactNode;
};

/** The card that selects and popovers open; what doesn't fit scrolls. */
export function MenuPanel({ role, place, style, children }: Props) {
  const { colors } = useColors();
  // The config holds colour names, which have to be looked up in the current theme and so can't
  // sit in the static styles. The caller's style comes later in the array and wins over these
  // values.
  const look = { backgroundColor: colors[background], borderColor: colors[border], padding };
  return (
    <FloatingPanel role={role} place={place} duration={SELECT_ANIMATION_CONFIG.duration} springs>
      <View style={[styles.panel, look, style]}>
        <ScrollView
          style={styles.scroll}
          showsVerticalScrollIndicator={false}
          bounces={false}
          overScrollMode="never"
          keyboardShouldPersistTaps="always"
        >
          {children}
        </ScrollView>
      </View>
    </FloatingPanel>
  );
}
