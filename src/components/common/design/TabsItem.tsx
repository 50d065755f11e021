import { useEffect } from "react";
import type { TabsTriggerContent } from "./tabs/records";
import { useTabsContext } from "./tabs/TabsContext";
import { TabsTrigger } from "./tabs/TabsTrigger";

export type TabsItemProps = TabsTriggerContent & { value: string; label: string };

/** One tab of a row of `Tabs` without pages. */
export function TabsItem({ value, error = false, ...content }: TabsItemProps) {
  const tabs = useTabsContext();
  const { registerItemLayout, registerItemError } = tabs;
  useEffect(() => registerItemError?.(value, error), [registerItemError, value, error]);
  return (
    <TabsTrigger
      {...content}
      error={error}
      selected={tabs.value === value}
      variant={tabs.variant}
      onPress={() => tabs.onValueChange(value)}
      onLayout={registerItemLayout && (({ nativeEvent }) => registerItemLayout(value, nativeEvent.layout))}
      style={[
        tabs.variant === "underline" && tabs.tabWidth === "fill" && { flex: 1 },
        // A long label ends in an ellipsis before its row leaves the screen.
        tabs.variant === "pill" && { flexShrink: 1 },
      ]}
    />
  );
}
