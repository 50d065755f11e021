/*
 * Draws a card with a bold title and an optional, paler note, standing in the place of a tab's
 * page. Layout is fixed in the style sheet, while the background and text colours follow `isDark`;
 * without a note its text element is left out.
 */
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";

const styles = StyleSheet.create({
  card: {
    minHeight: 140,
    marginTop: 16,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: "#262626",
    gap: 8,
  },
});

type Props = { title: string; note?: string; isDark: boolean };

/** A page under the tabs. */
export const SceneCard = ({ title, note, isDark }: Props) => (
  <View style={[styles.card, { backgroundColor: isDark ? "#171717" : "#FAFAFA" }]}>
    <Typo size="base" weight="bold" style={{ color: isDark ? "#FAFAFA" : "#171717" }}>
      {title}
    </Typo>
    {note && (
      <Typo size="sm" weight="regular" style={{ color: isDark ? "#A3A3A3" : "#525252" }}>
        {note}
      </Typo>
    )}
  </View>
);
