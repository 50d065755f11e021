/*
 * Wraps the app in the main navigation container and ties screen timing, links and the theme to
 * it. Container callbacks and app state changes feed one timer, which logs a visit when it ends.
 * Links that come while the app runs bypass the container's own listener and go through
 * `openAppLink`, while the container uses the same config for its initial URL and for paths.
 */
import { DarkTheme, DefaultTheme, NavigationContainer, type NavigationState } from "@react-navigation/native";
import { type ReactNode, useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import { AppState } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { getPageTitle } from "@/components/common/layers/focus";
import { PLATFORM } from "@/platform/env";
import { rum, screenTrace } from "@/platform/monitoring";
import { Analytics } from "@/services/analytics/Analytics";
import { setAppLinkOpener } from "@/services/links/openExternal";
import { getFocusedRoute, navigationRef } from "@/services/navigation/navigationRef";
import { getLinkingConfig, openAppLink } from "./linking/linking";

/**
 * iOS passes through `inactive` before `background`, so reacting to just one of them keeps a
 * departure from being logged twice.
 */
const INACTIVE_STATE = PLATFORM === "ios" ? "inactive" : "background";

/** Logs how long each screen was focused. */
function createScreenTimer() {
  let screen = "HomeScreen";
  let startedAt = Date.now();

  // Doesn't reset the clock; `start` or a return to `active` does that.
  const report = (action: "change" | "background") =>
    Analytics.logEvent("screen_visit_duration", {
      action,
      duration: Date.now() - startedAt,
      feature_name: "",
      screen_name: screen,
      service_detail: "",
    });

  const start = (name: string) => {
    screen = name;
    startedAt = Date.now();
    Analytics.mergeGlobalProperties({ screen_name: name });
    void screenTrace.start(name);
    rum.startView(name);
  };

  return {
    onReady() {
      const name = navigationRef.getCurrentRoute()?.name;
      if (name) start(name);
    },
    onStateChange(state?: NavigationState) {
      const route = state && getFocusedRoute(state);
      if (!route) return;
      // This must come before `start`, which overwrites the name and the start time. Leaving A for
      // B after 12 s logs A with 12000, then counts B from 0. A change of params alone also ends
      // the visit and begins a new one.
      report("change");
      start(route.name);
    },
    onAppStateChange(state: string) {
      // Time away isn't counted: 5 s on a screen, then a minute in the background, logs 5000, and
      // the clock restarts on return.
      if (state === INACTIVE_STATE) report("background");
      else if (state === "active") startedAt = Date.now();
    },
  };
}

function useScreenTiming() {
  // One timer per mount, because the listener and the container callbacks share its variables.
  const timer = useMemo(createScreenTimer, []);
  useEffect(() => {
    const subscription = AppState.addEventListener("change", timer.onAppStateChange);
    return () => subscription.remove();
  }, [timer]);
  return timer;
}

type Props = { children: ReactNode; userId: string | null };

/** Disables the container's own listener, because `useLinks` opens links itself. */
const subscribe = () => () => {};

function useLinks(userId: string | null) {
  const latestUserId = useRef(userId);
  // The link config is created once and reads the user through this ref; otherwise it would keep
  // the user of the first render.
  useLayoutEffect(() => {
    latestUserId.current = userId;
  }, [userId]);
  const [linking] = useState(() => getLinkingConfig(() => latestUserId.current));

  useEffect(() => {
    const open = (url: string) => openAppLink(linking, url);
    setAppLinkOpener(open);
    const unsubscribe = linking.subscribe(open);
    return () => {
      // After unmounting, links are reported as not opened.
      setAppLinkOpener(() => false);
      unsubscribe();
    };
  }, [linking]);

  return useMemo(() => ({ ...linking, subscribe }), [linking]);
}

function useNavigationTheme() {
  const { colors, isDark } = useColors();
  return useMemo(() => {
    const base = isDark ? DarkTheme : DefaultTheme;
    return { ...base, colors: { ...base.colors, background: colors.background } };
  }, [colors, isDark]);
}

export function RootNavigationProvider({ children, userId }: Props) {
  const { onReady, onStateChange } = useScreenTiming();
  const linking = useLinks(userId);
  const theme = useNavigationTheme();

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      documentTitle={{ formatter: getPageTitle }}
      theme={theme}
      onReady={onReady}
      onStateChange={onStateChange}
    >
      {children}
    </NavigationContainer>
  );
}
