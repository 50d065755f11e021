/**
 * Common fields that callers spread into the mission's analytics events.
 */
export const MISSION_EVENT = {
  feature_name: "",
  screen_name: "WelcomeMissionScreen",
  service_detail: "welcome_mission",
};
