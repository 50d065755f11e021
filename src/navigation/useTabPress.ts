/*
 * Reacts to a press on a tab. If that tab is already in front, its category is switched. Otherwise
 * the press is only logged, with the tab in front as the screen it came from.
 */
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { useChatRoomListStore } from "@/features/chatList/stores";
import { useHomeFilterStore } from "@/features/home/useHomeFilterStore";
import { getOtherCategory } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import type { TabRouteName } from "@/services/navigation/routes";

type TabState = { routes: { key: string; name: string }[]; history?: { type: string; key?: string }[] };

/**
 * The newest history entry belongs to the tab in front. Without a history, or if its key matches
 * no route, HomeScreen is assumed.
 */
function getTabInFront({ routes, history }: TabState): string {
  const key = history?.at(-1)?.key;
  return routes.find((route) => route.key === key)?.name ?? "HomeScreen";
}

/**
 * Does nothing for tabs other than these two.
 */
function switchCategory(tab: TabRouteName) {
  if (tab === "HomeScreen") {
    // Read at the time of the press, so the switch starts from the current category and the
    // component needs no subscription to the store.
    const { selectedHomeTab, saveHomeTab } = useHomeFilterStore.getState();
    saveHomeTab(getOtherCategory(selectedHomeTab));
  } else if (tab === "ChatRoomListScreen") {
    const { selectedChatRoomListTab, setChatRoomListTab } = useChatRoomListStore.getState();
    setChatRoomListTab(getOtherCategory(selectedChatRoomListTab));
  }
}

export function useTabPress() {
  // With `leading`, the first press acts at once instead of after 250 ms.
  const switchTabCategory = useDebouncedCallback(switchCategory, [], 250, { leading: true });

  return (pressed: TabRouteName, state: TabState) => {
    const inFront = getTabInFront(state);
    if (pressed === inFront) {
      switchTabCategory(pressed);
      return;
    }
    // This press logs two events: this one and the general one below.
    if (pressed === "MyContentScreen") {
      Analytics.logEvent("click_my_character_btn", {
        feature_name: "my_character",
        screen_name: inFront,
        service_detail: "my_character",
      });
    }
    Analytics.logEvent("click_tab", {
      feature_name: "tab",
      screen_name: inFront,
      service_detail: "home",
      tab_name: pressed,
    });
  };
}
