/*
 * Settles which event names and parameters a nudge reports to analytics. A reward offer swaps the
 * caller's event names for one fixed pair; other nudges keep theirs. Both paths share the step
 * that adds an imp_id.
 */
import { uuid } from "@/lib/uuid";
import type { AlarmNudgeEvents, AlarmNudgeType } from "./records";

type Options = AlarmNudgeEvents & {
  shouldShowRewardNudge: boolean;
  type: AlarmNudgeType;
  createImpId?: () => string;
};

/** An offer of the reward is one and the same sheet to analytics, whatever the occasion. */
export function resolveAlarmNudgeAnalytics({
  ctaClickEventName,
  eventParams,
  impressionEventName,
  shouldShowRewardNudge,
  type,
  createImpId = uuid,
}: Options): AlarmNudgeEvents {
  // An imp_id from the caller is kept. A "follow" nudge without a reward gets none, and its
  // eventParams pass through unchanged, even when undefined.
  const needsId = (shouldShowRewardNudge || type === "tasteRecommendation") && !eventParams?.imp_id;
  const withId = needsId ? { ...eventParams, imp_id: createImpId() } : eventParams;
  if (!shouldShowRewardNudge) return { ctaClickEventName, impressionEventName, eventParams: withId };
  // The caller's title is left out, and feature_name is set last so that it wins over the
  // caller's.
  const { title: _title, ...rest } = withId ?? {};
  return {
    ctaClickEventName: "click_app_push_agree_modal_btn",
    impressionEventName: "imp_app_push_agree_modal",
    eventParams: { ...rest, feature_name: "notification" },
  };
}
