export {
  EPISODE_CHAT_SHORTCUT_PANEL_HEIGHT,
  PARTY_CHAT_SHORTCUT_PANEL_HEIGHT,
} from "@/features/shortcuts/useShortcutPanelInputBridge";
export { ShortcutItemContextMenu, ShortcutListItem } from "./ShortcutListItem";
export { ShortcutPanel, ShortcutPanelTabs } from "./ShortcutPanel";
export {
  ShortcutPanelEmpty,
  ShortcutPanelError,
  ShortcutPanelHubFooter,
  ShortcutPanelHubNotice,
  ShortcutPanelSkeleton,
} from "./ShortcutPanelStates";
