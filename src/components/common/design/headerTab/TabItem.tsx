/*
 * Draws one tab label, reports a press through `onPress`, and leaves the selection to its parent.
 * In the "tab" variant the label is primary whether selected or not, so the indicator marks the
 * choice; in "normal" an unselected label turns grey.
 */
import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { spacing } from "@/components/common/design/tokens/scales";
import { View } from "@/components/common/design/View";

type Props = {
  label: string;
  isSelected: boolean;
  variant: "tab" | "normal";
  showIndicator: boolean;
  onPress: () => void;
};

/**
 * Absolute with a negative bottom, so the bar hangs below the label and selecting a tab doesn't
 * change its height.
 */
const styles = StyleSheet.create({
  indicator: { position: "absolute", left: 0, right: 0, bottom: -spacing[1.5] },
});

export const TabItem = ({ label, isSelected, variant, showIndicator, onPress }: Props) => (
  <Pressable accessibilityRole="tab" aria-selected={isSelected} onPress={onPress}>
    <View items="center" gap="spacing-2">
      <Typo
        size="xl"
        weight="semibold"
        leading="none"
        fontColor={isSelected || variant === "tab" ? "primary" : "lineGray3"}
      >
        {label}
      </Typo>
      {showIndicator && isSelected && <View bg="brand" height={2} width="100%" style={styles.indicator} />}
    </View>
  </Pressable>
);
