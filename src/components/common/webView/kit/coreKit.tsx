/*
 * Lets first-party pages use the app: read its version and theme, get an access token, go back,
 * open links and show toasts or sheets. WebViewKitCoreProvider turns its settings into handlers
 * and gives them to the module's one coreKit, which also receives the messages of the web views
 * from useWebViewKitCore. webviewBottomSheet forwards sheet requests to a delegate, which is kept
 * in the module as well.
 */
import { type ReactNode, useEffect } from "react";
import { isWebUrl } from "@/lib/urls";
import type { WebViewProps } from "@/platform/WebView";
import { canOpenUrl } from "@/services/links/openExternal";
import { isFirstPartyUrl } from "@/services/links/pages";
import type { RootNavigationActions } from "@/services/navigation/useRootNavigation";
import { getFreshTokens } from "@/services/session/tokens";
import { createWebViewKit, KitWebView, type PageRequests } from "./createWebViewKit";

export type WebviewBottomSheetRequest = { url: string; height?: number };

export type BottomSheetDelegate = {
  presentWebviewBottomSheet: (request: WebviewBottomSheetRequest) => void;
  dismissWebviewBottomSheet: () => void;
};

/**
 * One slot for all callers: a later setBottomSheetDelegate replaces the earlier one, and while it
 * is null sheet requests do nothing.
 */
let delegate: BottomSheetDelegate | null = null;

/** Set by a focused screen that opens pages in its own sheet. */
export const setBottomSheetDelegate = (next: BottomSheetDelegate | null) => {
  delegate = next;
};

export const webviewBottomSheet = {
  presentWebviewBottomSheet: (request: WebviewBottomSheetRequest) =>
    delegate?.presentWebviewBottomSheet(request),
  dismissWebviewBottomSheet: () => delegate?.dismissWebviewBottomSheet(),
  presentConfirmBottomSheet() {},
  dismissConfirmBottomSheet() {},
};

/** For pages that use a guest's or user's session. */
export const coreKit = createWebViewKit(isFirstPartyUrl);

type CoreKitSettings = {
  debug: boolean;
  appVersion: string;
  platform: "android" | "ios";
  navigation: Pick<RootNavigationActions, "canGoBack" | "goBack">;
  theme: "dark" | "light";
  bottomSheet: typeof webviewBottomSheet;
  openLink: (link: { url: string; title?: string; withChannelTalk?: boolean }) => unknown;
  showToast: (toast: { title: string }) => void;
  showIapBottomSheet: () => void;
};

/**
 * Turns anything but a string into undefined, so a page that sends 5 as a title is treated as if
 * it had sent none.
 */
const toText = (value: unknown) => (typeof value === "string" ? value : undefined);

/** Requests of first-party pages. */
const createCoreRequests = ({
  appVersion,
  platform,
  theme,
  navigation,
  bottomSheet,
  openLink,
  showToast,
  showIapBottomSheet,
}: CoreKitSettings): PageRequests => ({
  get_app: () => ({ appVersion, platform, theme }),
  get_access_token: async () => (await getFreshTokens()).accessToken,
  go_back: () => {
    if (navigation.canGoBack()) navigation.goBack();
  },
  open_link(payload) {
    const url = toText(payload?.url);
    if (!url || !canOpenUrl(url)) return;
    // The payload can't be null here, since url was read from it. For withChannelTalk only the
    // boolean true counts, so the text "true" gives false.
    openLink({ url, title: toText(payload.title), withChannelTalk: payload.withChannelTalk === true });
  },
  show_toast(payload) {
    const title = toText(payload?.title);
    // An empty title is dropped like a missing one.
    if (title) showToast({ title });
  },
  show_iap_bottom_sheet: () => showIapBottomSheet(),
  present_webview_bottom_sheet(payload) {
    // A missing address becomes the text "undefined", so isWebUrl gets a string in that case too.
    if (isWebUrl(String(payload?.url))) bottomSheet.presentWebviewBottomSheet(payload);
  },
  dismiss_webview_bottom_sheet: () => bottomSheet.dismissWebviewBottomSheet(),
  present_confirm_bottom_sheet: () => bottomSheet.presentConfirmBottomSheet(),
  dismiss_confirm_bottom_sheet: () => bottomSheet.dismissConfirmBottomSheet(),
});

export function WebViewKitCoreProvider({
  children,
  ...settings
}: CoreKitSettings & { children?: ReactNode }) {
  const { theme } = settings;
  // Runs after each render so that the handlers hold the current settings. It stands before the
  // theme message, so get_app already answers with the new theme when pages hear of it.
  useEffect(() => coreKit.configure(createCoreRequests(settings), settings));
  useEffect(() => coreKit.tellAllPages("theme_changed", { theme }), [theme]);
  return children;
}

/**
 * Lives outside the hook to keep WebView the same component across renders; React would unmount
 * the page for a new one.
 */
const kit = {
  WebView: (props: WebViewProps) => <KitWebView {...props} kit={coreKit} />,
  postMessage: coreKit.postMessage,
  bridge: coreKit.bridge,
};

/** Works without a provider, since sheets are rendered outside the screens' providers. */
export const useWebViewKitCore = () => kit;
