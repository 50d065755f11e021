/*
 * Lays out one search hit as a picture followed by up to three single-line texts, which share the
 * width that is left. It draws what it is given, so the callers prepare picture, wording and press
 * handler.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";

type Props = {
  picture: ReactNode;
  title: string;
  /**
   * Null, undefined and an empty string all leave the line out, and its gap with it.
   */
  description?: string | null;
  /**
   * Finished text, not numbers: the caller words the counts.
   */
  figures: string;
  onPress: () => void;
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 6 },
});

/** One account or tag that was found. All of it can be pressed. */
export const ResultRow = ({ picture, title, description, figures, onPress }: Props) => (
  <Pressable role="link" pressedEffect style={styles.row} onPress={onPress}>
    {picture}
    <View style={styles.texts}>
      <Typo weight="semibold" leading="none" numberOfLines={1}>
        {title}
      </Typo>
      {description ? (
        <Typo size="sm" leading="none" fontColor="lineGray1" numberOfLines={1}>
          {description}
        </Typo>
      ) : null}
      <Typo size="sm" leading="none" fontColor="lineGray1" numberOfLines={1}>
        {figures}
      </Typo>
    </View>
  </Pressable>
);
