/*
 * Reports the onboarding flow to analytics. Most events pass through log, which adds the shared
 * context and the name and number of the step. Some go to Airbridge instead, and completion goes
 * to both. The functions keep no state, so the caller supplies the current step each time.
 */
import type { UserProfile } from "@/features/userProfile/records";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { ANALYTICS_TOOL, Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { STEP_NAME } from "./onboarding";

/** Names in analytics. */
export const TARGET_LABELS: Record<NonNullable<UserProfile["target"]>, string> = {
  all: "전체",
  female: "여성향",
  male: "남성향",
};

type Step = { STEP_NUMBER: number };
type Target = UserProfile["target"];

const eventContext = { feature_name: "onboarding", service_detail: "onboarding" };
/**
 * STEP_NUMBER is an index into STEP_NAME: 2 gives step_name "profile" and step_num 2.
 */
const describeStep = ({ STEP_NUMBER }: Step) => ({
  step_name: STEP_NAME[STEP_NUMBER],
  step_num: STEP_NUMBER,
});
/**
 * The event's own properties are spread last and win over the context and the step.
 */
const log = (name: string, step: Step, properties?: EventProperties) =>
  Analytics.logEvent(name, { ...eventContext, ...describeStep(step), ...properties });

export const OnboardingAnalytics = {
  logViewOnboardingSettingAccount: (step: Step) => log("view_onboarding_setting_account", step),
  logAirbridgeViewOnboardingSettingAccount: (step: Step) =>
    AirbridgeController.trackEvent("view_onboarding_setting_account", undefined, describeStep(step)),
  logViewOnboardingSelectKeyword: (step: Step) => log("view_onboarding_select_keyword", step),
  logClickOnboardingSelectKeyword({
    STEP_NUMBER,
    tags,
    selectedIndex,
  }: Step & { tags: { name: string }[]; selectedIndex: number[] }) {
    // select_num counts the tags, not the indexes, so both lists should describe the same
    // selection.
    log(
      "click_onboarding_select_keyword",
      { STEP_NUMBER },
      { select_index: selectedIndex, select_name: tags.map(({ name }) => name), select_num: tags.length },
    );
  },
  // Once btn_type is taken out, the rest is the plain step that log expects.
  logClickOnboardingModalButton: ({ btn_type, ...step }: Step & { btn_type: "confirm" | "cancel" }) =>
    log("click_onboarding_modal_btn", step, { btn_type }),
  logClickOnboardingExitButton: (step: Step) => log("click_onboarding_exit_btn", step),
  logClickOnboardingSettingPrevButton: (step: Step) => log("click_onboarding_setting_prev", step),
  logClickOnboardingSettingNextButton: (step: Step) => log("click_onboarding_setting_next", step),
  logClickOnboardingPolicyButton: (step: Step) => log("click_onboarding_policy_btn", step),
  logDoneOnboarding({ genreNames, target }: { genreNames: string[]; target: Target }) {
    // Genres become one string, such as "a,b" for two of them. Without a target, select_target is
    // left out rather than sent empty.
    const choice = {
      select_genre: genreNames.join(","),
      ...(target && { select_target: TARGET_LABELS[target] }),
    };
    AirbridgeController.trackEvent("done_onboarding", undefined, choice);
    // Names every tool in ANALYTICS_TOOL as a receiver, unlike the other events here, which leave
    // the choice to logEvent.
    Analytics.logEvent("done_onboarding", { ...eventContext, ...choice }, Object.values(ANALYTICS_TOOL));
  },
  // Bypasses log because it belongs to no step and reports "home" as its service_detail.
  logProcessNonloginUserSettingDone: ({ target }: { target: NonNullable<Target> }) =>
    Analytics.logEvent("process_nonlogin_user_setting_done", {
      feature_name: "onboarding",
      select_target: TARGET_LABELS[target],
      service_detail: "home",
    }),
};
