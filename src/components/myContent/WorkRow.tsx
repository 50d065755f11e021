/*
 * Lays out a pressable row of cover, texts and menu button, shared by the entries of an author's
 * list. The optional action and the menu button handle their own presses, while the rest of the
 * row calls onPress.
 */
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { getRowProps } from "@/components/common/design/pressable/rowProps";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";

type Props = {
  /** For screen readers. */
  label: string;
  cover: ReactNode;
  children: ReactNode;
  /** A button below the texts. */
  action?: ReactNode;
  onPress: () => void;
  onPressMore: () => void;
};

/**
 * The texts gap is used twice: between the text block and the action, and again inside the block,
 * whose wrapper would otherwise leave its children unspaced.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 8 },
});

/** A work or draft in its author's list. The last button opens its menu. */
export function WorkRow({ label, cover, children, action, onPress, onPressMore }: Props) {
  // hasButtons tells the helper that the row contains further buttons. It returns props for two
  // places, the row and the text block, and both sets must be spread.
  const { row, part } = getRowProps({ hasButtons: true, role: "button", label, isDisabled: false, onPress });
  return (
    <Pressable {...row} pressedEffect onPress={onPress} style={styles.row}>
      {cover}
      <View style={styles.texts}>
        <View {...part} style={{ gap: styles.texts.gap }}>
          {children}
        </View>
        {action}
      </View>
      <ThemedIcon.Pressable
        width={24}
        color="lineGray2"
        hitSlop={hitSlop.medium}
        accessibilityRole="button"
        accessibilityLabel={`${label} 더보기`}
        onPress={onPressMore}
      >
        <EllipsisVertical />
      </ThemedIcon.Pressable>
    </Pressable>
  );
}
