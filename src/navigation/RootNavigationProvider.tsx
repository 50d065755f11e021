import { DarkTheme, DefaultTheme, NavigationContainer, type NavigationState } from "@react-navigation/native";
import { type ReactNode, useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import { AppState } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { getPageTitle } from "@/components/common/layers/focus";
import { PLATFORM } from "@/platform/env";
import { rum } from "@/platform/rum";
import { screenTrace } from "@/platform/screenTrace";
import { Analytics } from "@/services/analytics/Analytics";
import { setAppLinkOpener } from "@/services/links/openExternal";
import { getFocusedRoute, navigationRef } from "@/services/navigation/navigationRef";
import { getLinkingConfig, openAppLink } from "./linking/linking";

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
      report("change");
      begin(route.name);
    },
    onAppStateChange(state: string) {
      if (state === LEAVING_STATE) report("background");
      else if (state === "active") startedAt = Date.now();
    },
  };
}

function useScreenTiming() {
  const clock = useMemo(createScreenClock, []);
  useEffect(() => {
    const subscription = AppState.addEventListener("change", clock.onAppStateChange);
    return () => subscription.remove();
  }, [clock]);
  return clock;
}

type Props = { children: ReactNode; userId: string | null };

/** The container listens on phones only; links that come while the app runs are opened here instead. */
const subscribe = () => () => {};

function useLinks(userId: string | null) {
  const latestUserId = useRef(userId);
  useLayoutEffect(() => {
    latestUserId.current = userId;
  }, [userId]);
  const [linking] = useState(() => getLinkingConfig(() => latestUserId.current));

  useEffect(() => {
    const open = (address: string) => openAppLink(linking, address);
    setAppLinkOpener(open);
    const stop = linking.subscribe(open);
    return () => {
      setAppLinkOpener(() => false);
      stop();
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

/** The one navigation container, for guests and users alike. */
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
