/*
 * Root of the app's component tree. At startup it restores the session and loads fonts and the
 * first screen's code, then sets a flag that lets the providers and the navigation render. From
 * then on the user store decides between the guest's and the signed-in user's navigation, so
 * signing in or out needs no new start.
 */
import { useQueryClient } from "@tanstack/react-query";
import { StatusBar } from "expo-status-bar";
import { type ReactNode, useEffectEvent, useLayoutEffect, useState } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { lazyComponent } from "@/components/common/errors/lazyScreen";
import { AppErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useSetInitializeKeyboardListeners } from "@/components/common/layouts/useKeyboardStore";
import { GuestUserPreferenceProvider } from "@/components/onboarding/GuestUserPreferenceProvider";
import { restoreUserSession, useAccountOfOtherTabs } from "@/features/session/session";
import { RootNavigationProvider } from "@/navigation/RootNavigationProvider";
import { GuestStack, preloadFirstScreen, RootNavigation } from "@/navigation/stacks";
import { loadFonts } from "@/platform/fonts";
import { hideSplashScreen } from "@/platform/systemUi";
import { UnleashProvider } from "@/services/flags/UnleashProvider";
import { authTokenManager } from "@/services/session/tokens";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { CodePushProvider } from "./codePush/CodePushProvider";
import { MaintenanceControlProvider } from "./gates/MaintenanceControlProvider";
import { MinVersionControlProvider, RecommendedVersionControlProvider } from "./gates/versionGates";
import { LoggerHost, SheetHosts, StoreHost } from "./hosts";
import { startMonitoring } from "./monitoring";
import { ServiceErrorAlert } from "./ServiceErrorAlert";
import { useBootstrap } from "./useBootstrap";
import { WebViewProvider } from "./WebViewProvider";

/**
 * The dynamic import allows the bundler to keep this code out of the startup file.
 */
const Notifications = lazyComponent(() => import("./Notifications"));

/** Replace the app during maintenance, or if its version is too old. */
const Gates = ({ children }: { children: ReactNode }) => (
  <MinVersionControlProvider>
    <MaintenanceControlProvider>
      <RecommendedVersionControlProvider>{children}</RecommendedVersionControlProvider>
    </MaintenanceControlProvider>
  </MinVersionControlProvider>
);

/**
 * Separate from the app component so that these hooks first run after the session is restored, and
 * below the providers whose contexts they may need.
 */
function AppContent() {
  useBootstrap();
  useSetInitializeKeyboardListeners();
  // Selects a boolean, not the user, so that a change to the user's details alone doesn't render
  // the navigation again.
  const isSignedIn = useCurrentUserStore((state) => state.currentUser !== null);
  return (
    <CodePushProvider install={["mandatory", "optional"]}>
      {isSignedIn ? <RootNavigation /> : <GuestStack />}
    </CodePushProvider>
  );
}

/** Renders nothing until the session is restored. The splash screen covers the app until then. */
export function App() {
  // Never goes back to false, so a later sign-out shows the guest's screens and not an empty app.
  const [ready, setReady] = useState(false);
  const queryClient = useQueryClient();
  const currentUser = useCurrentUserStore((state) => state.currentUser);
  const { isDark } = useColors();
  useAccountOfOtherTabs();

  // As an effect event, this can be called from the effect below without being one of its
  // dependencies.
  const start = useEffectEvent(async () => {
    // Comes before the session is restored, so that no answers cached earlier are shown to the
    // user who is restored now.
    queryClient.clear();
    // With a stored token the user is probably still signed in, so load that screen's code in parallel.
    void preloadFirstScreen(authTokenManager.getTokens().refreshToken !== undefined);
    await Promise.all([restoreUserSession(), loadFonts()]);
    // The token was only a guess. If it has expired, the first call asked for the signed-in
    // screen, and this one loads the guest's. The store is read directly because currentUser above
    // still has the value from before the session was restored.
    await preloadFirstScreen(useCurrentUserStore.getState().currentUser !== null);
    // Awaited before the flag is set, so that monitoring has started when the first screens
    // render.
    await startMonitoring();
    setReady(true);
    hideSplashScreen();
  });
  // The empty list makes this run once per mount, and a layout effect begins right after the first
  // commit, ahead of ordinary effects.
  useLayoutEffect(() => {
    void start();
  }, []);

  // Has to stay below all hooks, because React requires the same hooks in every render.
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
