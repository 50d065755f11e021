/*
 * Draws a thin band telling the user that the hub lists and searches only part of its shortcuts,
 * ranked by popularity over seven days.
 */
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";

const styles = StyleSheet.create({
  // Its upper line is that of the tabs.
  band: { marginTop: -1, borderTopWidth: 1, borderBottomWidth: 1, paddingVertical: 8 },
});

export function ShortcutPanelHubNotice() {
  // Supplies the colour for both borders of the band.
  const { colors } = useColors();
  return (
    <View style={[styles.band, { borderColor: colors.border }]}>
      <Typo size="xs" leading="none" fontColor="mutedForeground" textAlign="center">
        최근 7일 인기순 기준으로 일부만 조회/검색돼요.
      </Typo>
    </View>
  );
}
