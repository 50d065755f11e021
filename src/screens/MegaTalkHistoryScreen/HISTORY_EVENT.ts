export const HISTORY_EVENT = {
  feature_name: "character",
  screen_name: "MegaTalkHistoryScreen",
  service_detail: "pebbit",
} as const;
