/*
 * Keeps a panel's open flag and search text, and logs opening, closing and tab switches with the
 * fields of the room. The chosen tab is not kept here, and closing leaves the query as it was.
 */
import { useState } from "react";
import type { ShortcutInputMethod, ShortcutPanelTabKey } from "@/features/shortcuts/records";
import { mapShortcutPanelTabKeyToAnalytics, SHORTCUT_EVENT } from "@/features/shortcuts/SHORTCUT_EVENT";
import { Analytics } from "@/services/analytics/Analytics";

/** Tells the events of one room from those of others. */
export type ShortcutRoom = { character_id: string; chat_id: string; feature_name: string };

/** Whether a room's shortcut panel is open, and what it searches for. */
export function useShortcutPanel(room: ShortcutRoom) {
  const [visible, setVisible] = useState(false);
  const [query, setQuery] = useState("");

  // details is spread last, so its fields win over room fields of the same name.
  const log = (details: Record<string, string | null | undefined>) =>
    Analytics.logEvent(SHORTCUT_EVENT.TRIGGER_SHORTCUT_PANEL, {
      ...room,
      service_detail: "chat",
      ...details,
    });

  return {
    visible,
    query,
    setQuery,
    open(inputMethod: ShortcutInputMethod) {
      setVisible(true);
      log({ action_detail: inputMethod, action_type: "open", tab_name: "all" });
    },
    close() {
      // Calling close on a panel that is already closed logs nothing, so closes are not counted
      // twice.
      if (visible) log({ action_type: "close", tab_name: null });
      setVisible(false);
    },
    // Only logs; the caller must switch the tab itself.
    onChangeTab: (tab: ShortcutPanelTabKey) =>
      log({ action_type: "switch", tab_name: mapShortcutPanelTabKeyToAnalytics(tab) }),
  };
}
