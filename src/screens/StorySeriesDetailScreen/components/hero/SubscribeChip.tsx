/*
 * Shows whether the reader is subscribed and hands presses to the caller, with the theme
 * overridden for everything drawn inside it.
 */
import { StyleSheet, View } from "react-native";
import { Chip } from "@/components/common/design/Chip";
import { darkTheme, ThemeContext, useTheme } from "@/components/common/design/theme/ThemeContext";

/**
 * The chip keeps no state of its own; its look and label change only when isSubscribed does.
 */
type Props = { isSubscribed: boolean; onPress: () => void };

/**
 * In a row the chip keeps its own width instead of stretching across the column.
 */
const styles = StyleSheet.create({ row: { flexDirection: "row", marginTop: 4 } });

/** It lies on a dark picture, whatever the theme is. */
export const SubscribeChip = ({ isSubscribed, onPress }: Props) => (
  <ThemeContext value={{ ...useTheme(), isDark: true, theme: darkTheme }}>
    <View style={styles.row}>
      <Chip
        size="small"
        variant={isSubscribed ? "outline" : "primary"}
        label={isSubscribed ? "구독 중" : "구독"}
        aria-pressed={isSubscribed}
        onPress={onPress}
      />
    </View>
  </ThemeContext>
);
