/*
 * Builds a set of logging functions that share the name of one screen. Each call sends a fixed
 * event name with the shared fields, and the calls that concern a badge add its title and
 * description.
 */
import type { Assignment } from "@/features/assignments/records";
import { Analytics } from "@/services/analytics/Analytics";

type Named = Pick<Assignment, "title" | "description">;

/** The events of the badges, for the screen that shows them. */
export const createAssignmentLog = (screenName: string) => {
  const common = { feature_name: "assignment", screen_name: screenName, service_detail: "my_page" };
  const describe = (badge?: Named | null) => ({ title: badge?.title, description: badge?.description });
  return {
    viewPage: () => Analytics.logEvent("view_assignment_page", common),
    pressReward: (badge: Named) =>
      Analytics.logEvent("click_assignment_reward_btn", { ...describe(badge), ...common }),
    pressBadge: (badge: Named) =>
      Analytics.logEvent("click_assignment_badge", { ...describe(badge), ...common }),
    // `service_detail` comes after the spread, so "pebbit" replaces the shared "my_page". Putting
    // the spread last would undo that.
    pressWorn: () =>
      Analytics.logEvent("click_assignment_title_add_btn", { ...common, service_detail: "pebbit" }),
    putOn: (badge: Named) =>
      Analytics.logEvent("click_assignment_title_badge_set", { ...describe(badge), ...common }),
    takeOff: (badge?: Named | null) =>
      Analytics.logEvent("click_assignment_title_badge_unset", { ...describe(badge), ...common }),
  };
};
