import { TabItem } from "./headerTab/TabItem";
import { View } from "./View";

export type HeaderTabProps = {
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
