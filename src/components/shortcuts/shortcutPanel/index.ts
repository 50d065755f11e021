export {
  EPISODE_CHAT_SHORTCUT_PANEL_HEIGHT,
  PARTY_CHAT_SHORTCUT_PANEL_HEIGHT,
} from "@/features/shortcuts/panelHeights";
export { ShortcutItemContextMenu } from "./ShortcutItemContextMenu";
export { ShortcutListItem } from "./ShortcutListItem";
export { ShortcutPanel } from "./ShortcutPanel";
export { ShortcutPanelEmpty } from "./ShortcutPanelEmpty";
export { ShortcutPanelError } from "./ShortcutPanelError";
export { ShortcutPanelHubFooter } from "./ShortcutPanelHubFooter";
export { ShortcutPanelHubNotice } from "./ShortcutPanelHubNotice";
export { ShortcutPanelSkeleton } from "./ShortcutPanelSkeleton";
export { ShortcutPanelTabs } from "./ShortcutPanelTabs";
