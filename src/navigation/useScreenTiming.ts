/*
 * Logs how long each screen was in front and tells analytics, tracing and RUM which screen is
 * current. The clock keeps the screen and its start time in a closure. The hook feeds it app state
 * changes and returns it, so that the caller can pass on the navigator's events.
 */
import type { NavigationState } from "@react-navigation/native";
import { useEffect, useMemo } from "react";
import { AppState } from "react-native";
import { PLATFORM } from "@/platform/env";
import { rum } from "@/platform/rum";
import { screenTrace } from "@/platform/screenTrace";
import { Analytics } from "@/services/analytics/Analytics";
import { getFocusedRoute, navigationRef } from "@/services/navigation/navigationRef";

/**
 * On iOS "inactive" comes before "background". Listening for one state per platform avoids two
 * reports on the way out.
 */
const LEAVING_STATE = PLATFORM === "ios" ? "inactive" : "background";

/** Measures how long each screen stays in front. */
function createScreenClock() {
  let screen = "HomeScreen";
  let startedAt = Date.now();

  const report = (action: "change" | "background") =>
    Analytics.logEvent("screen_visit_duration", {
      action,
      duration: Date.now() - startedAt,
      feature_name: "",
      screen_name: screen,
      service_detail: "",
    });

  const begin = (name: string) => {
    screen = name;
    startedAt = Date.now();
    Analytics.mergeGlobalProperties({ screen_name: name });
    void screenTrace.start(name);
    rum.startView(name);
  };

  return {
    onReady() {
      const name = navigationRef.getCurrentRoute()?.name;
      if (name) begin(name);
    },
    onStateChange(state?: NavigationState) {
      const route = state && getFocusedRoute(state);
      if (!route) return;
      // Must run before begin, which overwrites the name and start time of the screen being left.
      report("change");
      begin(route.name);
    },
    onAppStateChange(state: string) {
      // Time away isn't counted: 10 seconds in front, 60 away and 5 more give a "background"
      // report of 10 seconds and a "change" report of 5.
      if (state === LEAVING_STATE) report("background");
      else if (state === "active") startedAt = Date.now();
    },
  };
}

export function useScreenTiming() {
  const clock = useMemo(createScreenClock, []);
  useEffect(() => {
    const subscription = AppState.addEventListener("change", clock.onAppStateChange);
    return () => subscription.remove();
  }, [clock]);
  return clock;
}
