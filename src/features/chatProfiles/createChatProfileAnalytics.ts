/*
 * Builds the logging functions for a persona list, bound to one feature name and one set of event
 * names. Each function fixes its step and passes through `log`, which looks up the event name, so
 * callers give just the place and, for some steps, the button pressed.
 */
import { Analytics } from "@/services/analytics/Analytics";

export type ChatProfileServiceDetail = "chat" | "my_page";
type Step =
  | "pageView"
  | "addButtonClick"
  | "profileClick"
  | "profileButtonClick"
  | "deleteModalShow"
  | "deleteModalButtonClick"
  | "editProfileButtonClick"
  | "editModalShow"
  | "editModalButtonClick"
  | "editModalCancelClick";

/** The lists for stories and characters log the same steps under different event names. */
export function createChatProfileAnalytics(featureName: string, events: Record<Step, string>) {
  // Without a button nothing is spread in, so the event carries no `btn_type` key at all.
  const log = (step: Step, service_detail: ChatProfileServiceDetail, button?: Record<"btn_type", string>) =>
    Analytics.logEvent(events[step], { feature_name: featureName, service_detail, ...button });
  return {
    featureName,
    logPageView: (detail: ChatProfileServiceDetail) => log("pageView", detail),
    logAddButtonClick: (detail: ChatProfileServiceDetail) => log("addButtonClick", detail),
    logProfileClick: (detail: ChatProfileServiceDetail) => log("profileClick", detail),
    logProfileButtonClick: (detail: ChatProfileServiceDetail, btn_type: "edit" | "delete") =>
      log("profileButtonClick", detail, { btn_type }),
    logDeleteModalShow: (detail: ChatProfileServiceDetail) => log("deleteModalShow", detail),
    logDeleteModalButtonClick: (detail: ChatProfileServiceDetail, btn_type: "delete" | "cancel") =>
      log("deleteModalButtonClick", detail, { btn_type }),
    logEditProfileButtonClick: (detail: ChatProfileServiceDetail) => log("editProfileButtonClick", detail),
    logEditModalShow: (detail: ChatProfileServiceDetail) => log("editModalShow", detail),
    // Cancelling here has an event name of its own: "cancel" logs `editModalCancelClick` and
    // "edit" logs `editModalButtonClick`. The delete dialog uses one event for both buttons.
    logEditModalButtonClick: (detail: ChatProfileServiceDetail, btn_type: "edit" | "cancel") =>
      log(btn_type === "cancel" ? "editModalCancelClick" : "editModalButtonClick", detail, { btn_type }),
  };
}

export type ChatProfileAnalytics = ReturnType<typeof createChatProfileAnalytics>;
