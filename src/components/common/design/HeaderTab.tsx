/*
 * Draws a row of text tabs and reports the key of the pressed one. The selection belongs to the
 * parent: a press changes nothing here until `selectedKey` comes back changed.
 */
import { StyleSheet } from "react-native";
import { Pressable } from "./Pressable";
import { Typo } from "./Typo";
import { spacing } from "./tokens/scales";
import { View } from "./View";

type Props = {
  label: string;
  isSelected: boolean;
  variant: "tab" | "normal";
  showIndicator: boolean;
  onPress: () => void;
};

/**
 * Absolute, so the line takes no room and the labels don't move when the selection changes.
 */
const styles = StyleSheet.create({
  indicator: { position: "absolute", left: 0, right: 0, bottom: -spacing[1.5] },
});

/**
 * In "tab" all labels share one colour and the line marks the selected one; in "normal" the colour
 * does.
 */
const TabItem = ({ label, isSelected, variant, showIndicator, onPress }: Props) => (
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

export type HeaderTabProps = {
  /**
   * Keys must be unique, as they identify both the list element and the selected tab.
   */
  items: { key: string; label: string }[];
  selectedKey: string;
  onSelect: (key: string) => void;
  variant?: "tab" | "normal";
};

/** Large text tabs for the top of a screen. */
export const HeaderTab = ({ items, selectedKey, onSelect, variant = "tab" }: HeaderTabProps) => (
  <View accessibilityRole="tablist" row justify="center" gap="spacing-2.5">
    {items.map(({ key, label }) => (
      <TabItem
        key={key}
        label={label}
        variant={variant}
        isSelected={key === selectedKey}
        showIndicator={variant === "tab"}
        onPress={() => onSelect(key)}
      />
    ))}
  </View>
);
