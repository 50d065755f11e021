/*
 * Renders the underlined tab bar of the shortcut panel from a fixed list, leaving out the hub tab
 * when the caller asks for that. A press is reported through onChange; the selection is not stored
 * here.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Tabs } from "@/components/common/design/Tabs";
import { TabsItem } from "@/components/common/design/TabsItem";
import type { ShortcutPanelTabKey } from "@/features/shortcuts/records";

/**
 * The order here is the order on screen.
 */
const TABS: [key: ShortcutPanelTabKey, label: string][] = [
  ["total", "전체"],
  ["creator", "제작자 단축어"],
  ["personal", "내 단축어"],
  ["hub", "단축어 허브"],
];

type Props = {
  activeTab: ShortcutPanelTabKey;
  /**
   * When false, only the hub entry is filtered out, leaving three tabs.
   */
  showHubTab: boolean;
  /**
   * The cast in the handler holds because each item's value comes from TABS.
   */
  onChange: (tab: ShortcutPanelTabKey) => void;
};

const styles = StyleSheet.create({ bar: { paddingHorizontal: 8, borderBottomWidth: 1 } });

export function ShortcutPanelTabs({ activeTab, showHubTab, onChange }: Props) {
  const { colors } = useColors();
  return (
    <Tabs
      style={[styles.bar, { borderColor: colors.border }]}
      variant="underline"
      tabWidth="fit"
      initialValue={activeTab}
      onValueChange={(tab) => onChange(tab as ShortcutPanelTabKey)}
    >
      {TABS.filter(([key]) => showHubTab || key !== "hub").map(([key, label]) => (
        <TabsItem key={key} value={key} label={label} />
      ))}
    </Tabs>
  );
}
