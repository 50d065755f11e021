/*
 * Names and sends the analytics events of the default chat mode screen. Every logger passes its
 * event name and properties to one helper, which adds the feature name. Callers turn a mode id
 * into a label with resolveChatModeLabel first, as the loggers take finished strings.
 */
import { Analytics } from "@/services/analytics/Analytics";
import type { ChatModeChoice } from "./chatModeOptions";

const EVENTS = {
  VIEW_CHARACTER_DEFAULT_CHAT_MODE_PAGE: "view_character_default_chat_mode_page",
  CLICK_CHAT_MODE_SELECT_BTN: "click_chat_mode_select_btn",
  SELECT_CHAT_MODE_BTN: "select_chat_mode_btn",
  IMP_CHAT_MODE_CHANGE_MODAL: "imp_chat_mode_change_modal",
  CLICK_CHAT_MODE_CHANGE_BTN: "click_chat_mode_change_btn",
} as const;

/**
 * Shared properties go first, so a caller's own key of the same name wins.
 */
const log = (event: string, properties: object) =>
  Analytics.logEvent(event, { feature_name: "character", ...properties });

/** What a choice is called in events. */
export function resolveChatModeLabel(chatModels: ChatModeChoice[], chatModelId?: string | null): string {
  // Undefined means that no mode is set, whereas null is a real choice and gets its own label.
  if (chatModelId === undefined) return "none";
  if (chatModelId === null) return "recommended";
  // Falls back to "recommended" when the id is not among the given modes.
  return chatModels.find(({ _id }) => _id === chatModelId)?.pebbitModel ?? "recommended";
}

export const ChatDefaultModeAnalytics = {
  EVENTS,
  logViewPage: (properties: { chat_mode: string }) =>
    log(EVENTS.VIEW_CHARACTER_DEFAULT_CHAT_MODE_PAGE, properties),
  logClickChatModeSelectBtn: (properties: { chat_mode: string }) =>
    log(EVENTS.CLICK_CHAT_MODE_SELECT_BTN, properties),
  logSelectChatModeBtn: (properties: { chat_mode: string; index: number; prev_mode: string }) =>
    log(EVENTS.SELECT_CHAT_MODE_BTN, properties),
  logImpChatModeChangeModal: (properties: { chat_mode: string }) =>
    log(EVENTS.IMP_CHAT_MODE_CHANGE_MODAL, properties),
  logClickChatModeChangeBtn: (properties: {
    btn_type: "confirm" | "cancel";
    chat_mode: string;
    prev_mode: string;
  }) => log(EVENTS.CLICK_CHAT_MODE_CHANGE_BTN, properties),
};
