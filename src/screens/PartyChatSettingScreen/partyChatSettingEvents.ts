/*
 * Builds the analytics events of the party settings and pairs each click with an earlier
 * impression. Four trackers hold the impression ids, one per control. An impression starts its
 * tracker, and the click then reads the first id from it, so the impression has to come first. The
 * talk events share one set of properties and need the character info; the complaint events carry
 * their own fixed properties and are sent without it.
 */
import { getUserTalkProperties } from "@/components/partyChat/partyChatEvents";
import type { PartyChatCharacterInfo } from "@/features/partyChat/contexts/PartyChatDataContext";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";

type Options = {
  /** Undefined before the story is loaded; then events of user talk are skipped. */
  characterLoggingProperties?: PartyChatCharacterInfo;
  isUserTalkEnabled: boolean;
  isUserTalkViewEnabled: boolean;
  partyChatId: string;
};

/**
 * The common stem of the talk events; the toggle's impression, for example, becomes
 * "imp_partychat_usertalk_filter_toggle".
 */
const FILTER = "partychat_usertalk_filter";
const TOGGLE = { filter_type: "toggle" };

/** Impressions and clicks in the party's settings. Clicks carry the id of their impression. */
export function useLogPartyChatSettingImpression({
  characterLoggingProperties: info,
  isUserTalkEnabled,
  isUserTalkViewEnabled,
  partyChatId,
}: Options) {
  const toggle = useViewImpressionTracking();
  const offButton = useViewImpressionTracking();
  const cancelButton = useViewImpressionTracking();
  const complaint = useViewImpressionTracking();

  // The details are spread last, so they win over a shared property of the same name.
  const log = (event: string, impId: string | undefined, details: object) =>
    info &&
    Analytics.logEvent(event, {
      ...getUserTalkProperties({ info, partyChatId, isUserTalkEnabled, impId }),
      ...details,
    });
  // Impressions report the visibility at the time of logging as screen_mode, unless the details
  // bring their own.
  const track = (tracker: typeof toggle, event: string, details: object = {}) =>
    info &&
    tracker.startTracking(([impId]) => log(event, impId, { screen_mode: isUserTalkViewEnabled, ...details }));
  // A missing impression id is sent as null, so the field is present in every complaint event.
  const logComplaint = (event: string, impId: string | undefined, target_user_id: string) =>
    Analytics.logEvent(event, {
      feature_name: "party_chat",
      imp_id: impId ?? null,
      is_for_funnel: false,
      report_subject: "party_chat_user",
      service_detail: "party_chat_room",
      target_user_id,
    });

  return {
    logUserTalkToggleImpression: () => track(toggle, `imp_${FILTER}_toggle`, TOGGLE),
    // The settings call this when talk is being turned on, so screen_mode is the new state, true.
    // Turning it off is logged by the dialog's button with false.
    logUserTalkToggleClick: () =>
      log(`click_${FILTER}_toggle`, toggle.impIdsRef.current[0], { screen_mode: true, ...TOGGLE }),
    resetUserTalkToggleImpression: toggle.reset,
    logModalOffButtonImpression: () => track(offButton, `imp_${FILTER}_off_btn`),
    // The id must be read before the reset. Resetting ends this impression, so the next opening of
    // the dialog is tracked anew.
    logModalOffButtonClick() {
      log(`click_${FILTER}_off_btn`, offButton.impIdsRef.current[0], { screen_mode: false });
      offButton.reset();
    },
    logModalCancelButtonImpression: () => track(cancelButton, `imp_${FILTER}_cancel_btn`),
    // Cancelling changes nothing, so screen_mode stays the current visibility.
    logModalCancelButtonClick() {
      const details = { screen_mode: isUserTalkViewEnabled };
      log(`click_${FILTER}_cancel_btn`, cancelButton.impIdsRef.current[0], details);
      cancelButton.reset();
    },
    logComplaintButtonImpression: (targetUserId: string) =>
      complaint.startTracking(([impId]) => logComplaint("imp_partychat_complaint_btn", impId, targetUserId)),
    logComplaintButtonClick(targetUserId: string) {
      logComplaint("click_partychat_complaint_btn", complaint.impIdsRef.current[0], targetUserId);
      complaint.reset();
    },
  };
}
