import { useState } from "react";
import { Keyboard } from "react-native";
import { SHORTCUT_EVENT } from "@/features/shortcuts/analytics";
import type { HubShortcutSort } from "@/features/shortcuts/api";
import { Analytics } from "@/services/analytics/Analytics";

const service_detail = "shortcut_hub";

/** What the hub's list shows. Typing alone never searches, but an emptied box brings everything back. */
export function useHubSearch() {
  const [text, setText] = useState("");
  const [keyword, setKeyword] = useState("");
  const [sort, setSort] = useState<HubShortcutSort>("POPULAR");

  return {
    text,
    keyword,
    sort,
    onChangeText(next: string) {
      setText(next);
      if (!next.trim()) setKeyword("");
    },
    onSubmit() {
      Keyboard.dismiss();
      const wanted = text.trim();
      if (wanted) {
        Analytics.logEvent(SHORTCUT_EVENT.CLICK_SHORTCUT_HUB_SEARCH_BTN, {
          search_keyword: wanted,
          service_detail,
        });
      }
      setKeyword(wanted);
    },
    onChangeSort(next: HubShortcutSort) {
      if (next === sort) return;
      Analytics.logEvent(SHORTCUT_EVENT.CLICK_SHORTCUT_HUB_SORT_BTN, {
        current_filter: next.toLowerCase(),
        previous_filter: sort.toLowerCase(),
        service_detail,
      });
      setSort(next);
    },
  };
}
