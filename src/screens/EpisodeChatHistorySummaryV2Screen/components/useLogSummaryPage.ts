/*
 * Logs a page view once the list is loaded and the screen has focus, and again after a refocus or
 * a change of list or total.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import {
  ChatSummaryFilterMap,
  type ChatSummaryListForm,
  ChatSummaryOrderMap,
  ChatSummaryTypeMap,
} from "@/features/storyChat/memory/memoryList";
import { Analytics } from "@/services/analytics/Analytics";

type Page = { characterId: string; form: ChatSummaryListForm; isLoading: boolean; totalCount: number };

/** Counts a view for each list that the reader gets to see; returns what all events of the screen carry. */
export function useLogSummaryPage({ characterId, form, isLoading, totalCount }: Page) {
  const isFocused = useIsFocused();
  const { filter, orderBy, type } = form;
  const properties = {
    character_id: characterId,
    current_filter: ChatSummaryFilterMap[filter],
    current_order: ChatSummaryOrderMap[orderBy],
    current_tab: ChatSummaryTypeMap[type],
    feature_name: "character",
    service_detail: "chat",
  };
  // Reads the latest values when called, so the effect needn't depend on the properties object,
  // which is new on each render.
  const log = useEffectEvent(() =>
    Analytics.logEvent("view_chat_history_summary_page", { ...properties, memory_count: totalCount }),
  );
  // Joins what makes a list distinct: a total going from 4 to 5 counts as a new view.
  const view = [filter, orderBy, type, totalCount].join(" ");
  useEffect(() => {
    if (view && isFocused && !isLoading) log();
  }, [isFocused, isLoading, view]);
  return properties;
}
