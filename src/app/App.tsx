import { useQueryClient } from "@tanstack/react-query";
import { StatusBar } from "expo-status-bar";
import { useEffectEvent, useLayoutEffect, useState } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { lateComponent } from "@/components/common/errors/lazyScreen";
import { AppErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { GuestUserPreferenceProvider } from "@/components/onboarding/GuestUserPreferenceProvider";
import { restoreUserSession } from "@/features/session/restoreUserSession";
import { useAccountOfOtherTabs } from "@/features/session/useAccountOfOtherTabs";
import { preloadFirstScreen } from "@/navigation/preloadFirstScreen";
import { RootNavigationProvider } from "@/navigation/RootNavigationProvider";
import { getUpdateMetadata } from "@/platform/codePush";
import { loadFonts } from "@/platform/fonts";
import { rum } from "@/platform/rum";
import { hideSplashScreen } from "@/platform/splashScreen";
import { UnleashProvider } from "@/services/flags/UnleashProvider";
import { datadogConfig } from "@/services/monitoring/datadogConfig";
import { authTokenManager } from "@/services/session/tokens";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { unionLogger } from "@/services/unionLogger";
import { AppContent } from "./AppContent";
import { Gates } from "./gates/Gates";
import { LoggerHost } from "./LoggerHost";
import { SheetHosts } from "./SheetHosts";
import { StoreHost } from "./StoreHost";
import { ServiceErrorAlert } from "./serviceError/ServiceErrorAlert";
import { WebViewProvider } from "./WebViewProvider";

const Notifications = lateComponent(() => import("./notifications/Notifications"));

async function prepareMonitoring() {
  try {
    const update = await getUpdateMetadata();
    if (update?.label) datadogConfig.versionSuffix = `codepush.${update.label}`;
    const { currentUser } = useCurrentUserStore.getState();
    rum.start(datadogConfig);
    if (currentUser) rum.setUser({ id: currentUser.id, email: currentUser.email, name: currentUser.name });
  } catch {
    unionLogger.error("[Datadog] Failed to initialize");
  }
}

/** Draws nothing until it is known who is signed in; the splash screen stands until then. */
export function App() {
  const [ready, setReady] = useState(false);
  const queryClient = useQueryClient();
  const currentUser = useCurrentUserStore((state) => state.currentUser);
  const { isDark } = useColors();
  useAccountOfOtherTabs();

  const start = useEffectEvent(async () => {
    queryClient.clear();
    // Who has been signed in most likely still is: the code comes while that is found out.
    void preloadFirstScreen(authTokenManager.getTokens().refreshToken !== undefined);
    await Promise.all([restoreUserSession(), loadFonts()]);
    await preloadFirstScreen(useCurrentUserStore.getState().currentUser !== null);
    await prepareMonitoring();
    setReady(true);
    hideSplashScreen();
  });
  useLayoutEffect(() => {
    void start();
  }, []);

  if (!ready) return null;
  return (
    <AppErrorBoundary>
      <StatusBar style={isDark ? "light" : "dark"} />
      <Gates>
        <RootNavigationProvider userId={currentUser?.id ?? null}>
          <UnleashProvider>
            <WebViewProvider>
              <SheetHosts>
                <GuestUserPreferenceProvider>
                  <AppContent />
                </GuestUserPreferenceProvider>
                <StoreHost />
                <Notifications />
                <ServiceErrorAlert />
              </SheetHosts>
            </WebViewProvider>
          </UnleashProvider>
        </RootNavigationProvider>
        <LoggerHost />
      </Gates>
    </AppErrorBoundary>
  );
}
