/*
 * Holds the event names for shortcuts and translates the app's own values into the words that
 * analytics uses. The mappers are plain lookups, while logShortcutDone joins an answer's ids with
 * the way its shortcut was used and sends them as one event.
 */
import { Analytics } from "@/services/analytics/Analytics";
import type { ShortcutSource, ShortcutSourceType, ShortcutUsage } from "./records";

export const SHORTCUT_EVENT = {
  CLICK_SHORTCUT_HUB_SEARCH_BTN: "click_shortcut_hub_search_btn",
  CLICK_SHORTCUT_HUB_SORT_BTN: "click_shortcut_hub_sort_btn",
  PROCESS_SHORTCUT_INSTALL_DONE: "process_shortcut_install_done",
  PROCESS_SHORTCUT_MANAGE_DONE: "process_shortcut_manage_done",
  PROCESS_SHORTCUT_USE_DONE: "process_shortcut_use_done",
  TRIGGER_SHORTCUT_PANEL: "trigger_shortcut_panel",
  VIEW_SHORTCUT_HUB_PAGE: "view_shortcut_hub_page",
  VIEW_SHORTCUT_HUB_PROMPT_PAGE: "view_shortcut_hub_prompt_page",
  VIEW_SHORTCUT_MANAGE_PAGE: "view_shortcut_manage_page",
} as const;

/**
 * The user's own shortcuts are "PERSONAL" in the app but "user" in events.
 */
const SOURCE_TYPES: Record<string, string> = { PERSONAL: "user", CREATOR: "creator", HUB: "hub" };
const PANEL_TABS: Record<string, string> = { total: "all", creator: "creator", personal: "user", hub: "hub" };

/**
 * An undefined type stays undefined instead of being looked up.
 */
export const mapShortcutSourceTypeToAnalytics = (type: ShortcutSourceType | undefined) =>
  type && SOURCE_TYPES[type];

/**
 * "total" becomes "all" and "personal" becomes "user"; a key that is not in the table gives
 * undefined.
 */
export const mapShortcutPanelTabKeyToAnalytics = (tab: string) => PANEL_TABS[tab];

/**
 * Whatever is not a "chat" source counts as a party chat.
 */
export const mapShortcutCommandSourceToFeatureName = ({ type }: ShortcutSource) =>
  type === "chat" ? "character" : "party_chat";

type Answer = { character_id: string; chat_id: string; feature_name: string; msg_id: string };

/** Logs an answer to a message with a shortcut. */
export function logShortcutDone(usage: ShortcutUsage | undefined, answer: Answer) {
  // Without a usage the message had no shortcut to report, so callers may pass undefined freely.
  if (!usage) return;
  Analytics.logEvent(SHORTCUT_EVENT.PROCESS_SHORTCUT_USE_DONE, {
    ...answer,
    has_natural_language: usage.hasNaturalLanguage,
    input_method: usage.inputMethod,
    is_pinned: usage.isPinned,
    service_detail: "chat",
    shortcut_id: usage.id,
    source_type: mapShortcutSourceTypeToAnalytics(usage.sourceType),
  });
}
