/*
 * Keeps the typed text apart from the submitted keyword, so a query built on the keyword does not
 * follow each keystroke.
 */
import { useState } from "react";
import { Keyboard } from "react-native";
import { SHORTCUT_EVENT } from "@/features/shortcuts/analytics";
import type { HubShortcutSort } from "@/features/shortcuts/api";
import { Analytics } from "@/services/analytics/Analytics";

const service_detail = "shortcut_hub";

/** Search state of the hub. Only submitting starts a search; clearing the text resets it. */
export function useHubSearch() {
  const [text, setText] = useState("");
  const [keyword, setKeyword] = useState("");
  const [sort, setSort] = useState<HubShortcutSort>("POPULAR");

  return {
    text,
    keyword,
    sort,
    // Text of spaces alone counts as cleared, but is still stored as typed.
    onChangeText(next: string) {
      setText(next);
      if (!next.trim()) setKeyword("");
    },
    // The keyword is trimmed, so " a " searches for "a". A blank submission logs nothing and
    // resets the keyword.
    onSubmit() {
      Keyboard.dismiss();
      const submitted = text.trim();
      if (submitted) {
        Analytics.logEvent(SHORTCUT_EVENT.CLICK_SHORTCUT_HUB_SEARCH_BTN, {
          search_keyword: submitted,
          service_detail,
        });
      }
      setKeyword(submitted);
    },
    onChangeSort(next: HubShortcutSort) {
      // Picking the current sort again must not log a change that did not happen.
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
