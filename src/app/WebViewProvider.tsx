/*
 * Joins the app's services to the two web view kits. The outer provider carries the session, the
 * inner one everything else a page can ask for, and both receive the same version and platform.
 */
import type { ReactNode } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useToast } from "@/components/common/popups/useToast";
import { AuthWebViewKitProvider } from "@/components/common/webView/kit/authKit";
import { WebViewKitCoreProvider, webviewBottomSheet } from "@/components/common/webView/kit/coreKit";
import { useAuthenticateSession } from "@/features/signIn/unsetUserSession";
import { useIapStore } from "@/features/wallet/shop";
import { appMetaData } from "@/services/http/ApiSharedHeaders";
import { useOpenUrl } from "@/services/navigation/useOpenUrl";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/**
 * Read once at import, so these values stay fixed while the app runs.
 */
const { version, platform } = appMetaData;

/** Lets web pages inside the app use the session, navigation, sheets and toasts. */
export function WebViewProvider({ children }: { children?: ReactNode }) {
  const { isDark } = useColors();
  // The hooks called within the props run on every render in the same order; don't move them
  // behind a condition. The shop selector picks one function, so other changes in that store don't
  // render the provider again.
  return (
    <AuthWebViewKitProvider
      debug={false}
      appVersion={version}
      platform={platform}
      authentication={useAuthenticateSession()}
    >
      <WebViewKitCoreProvider
        debug={false}
        appVersion={version}
        platform={platform}
        navigation={useRootNavigation()}
        theme={isDark ? "dark" : "light"}
        bottomSheet={webviewBottomSheet}
        openLink={useOpenUrl()}
        showToast={useToast()}
        showIapBottomSheet={useIapStore((state) => state.showIapSheet)}
      >
        {children}
      </WebViewKitCoreProvider>
    </AuthWebViewKitProvider>
  );
}
