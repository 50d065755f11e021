import { useQueryClient } from "@tanstack/react-query";
import { StatusBar } from "expo-status-bar";
import { type ReactNode, useEffectEvent, useLayoutEffect, useState } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { lateComponent } from "@/components/common/errors/lazyScreen";
import { AppErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useSetInitializeKeyboardListeners } from "@/components/common/layouts/useKeyboardStore";
import { GuestUserPreferenceProvider } from "@/components/onboarding/GuestUserPreferenceProvider";
import { restoreUserSession, useAccountOfOtherTabs } from "@/features/session/session";
import { RootNavigationProvider } from "@/navigation/RootNavigationProvider";
import { GuestStack, preloadFirstScreen, RootNavigation } from "@/navigation/stacks";
import { getUpdateMetadata } from "@/platform/codePush";
import { loadFonts } from "@/platform/fonts";
import { rum } from "@/platform/rum";
import { hideSplashScreen } from "@/platform/splashScreen";
import { UnleashProvider } from "@/services/flags/UnleashProvider";
import { datadogConfig } from "@/services/monitoring/datadogConfig";
import { authTokenManager } from "@/services/session/tokens";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { unionLogger } from "@/services/unionLogger";
import { CodePushProvider } from "./codePush/CodePushProvider";
import { MaintenanceControlProvider } from "./gates/MaintenanceControlProvider";
import { MinVersionControlProvider, RecommendedVersionControlProvider } from "./gates/versionGates";
import { LoggerHost, SheetHosts, StoreHost } from "./hosts";
import { ServiceErrorAlert } from "./ServiceErrorAlert";
import { useBootstrap } from "./useBootstrap";
import { WebViewProvider } from "./WebViewProvider";

/** Decide whether the app may be used at all; they let it through until they know better. */
const Gates = ({ children }: { children: ReactNode }) => (
  <MinVersionControlProvider>
    <MaintenanceControlProvider>
      <RecommendedVersionControlProvider>{children}</RecommendedVersionControlProvider>
    </MaintenanceControlProvider>
  </MinVersionControlProvider>
);

/** Signing in and out swaps the navigators. */
function AppContent() {
  useBootstrap();
  useSetInitializeKeyboardListeners();
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  return (
    <CodePushProvider install={["mandatory", "optional"]}>
      {isSignedIn ? <RootNavigation /> : <GuestStack />}
    </CodePushProvider>
  );
}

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
