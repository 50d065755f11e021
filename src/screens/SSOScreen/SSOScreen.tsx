/*
 * Shows the web login and bridges its Google button to the device's own sign-in. A page posts a
 * message, `receive` checks it, and `googleLogin` gets an id token and stores a callback URL that
 * contains it. That URL replaces the start page in the WebView, so the web login goes on from
 * there.
 */
import { useState } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { Dialog } from "@/components/common/popups/Dialog";
import { HistoryWebView } from "@/components/common/webView/HistoryWebView";
import { useAuthWebViewKit } from "@/components/common/webView/kit/authKit";
import { standardPageSettings, useSSOWebviewURL } from "@/components/common/webView/webViewProps";
import { getUrlWithParams } from "@/lib/urls";
import { isObject, jsonParseSafely } from "@/lib/value";
import { PLATFORM } from "@/platform/env";
import { GOOGLE_SIGN_IN_ERROR, googleSignIn } from "@/platform/googleSignIn";
import type { WebViewMessage } from "@/platform/WebView";
import { isSignInPage } from "@/services/links/pages";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * The message is shaped like a function call: `args[0]` is its name and `args[1]` its options.
 * Each part is optional because a page can post anything.
 */
type LoginRequest = { body?: { args?: { 0?: string; 1?: { callback_url?: string } } } } | null;

/**
 * `in` throws on a value that isn't an object, so the two checks before it must come first.
 */
const hasCode = (error: unknown): error is { code: string } =>
  isObject(error) && error !== null && "code" in error;

/** Logs in with the device's Google account when a login page requests it, then opens `callbackUrl`. */
function useGoogleLogin() {
  const [callbackUrl, setCallbackUrl] = useState<string>();

  const googleLogin = async (address: string) => {
    try {
      await googleSignIn.hasPlayServices();
      const result = await googleSignIn.signIn();
      // Without a result nothing is stored, and the login page stays as it is.
      if (result) setCallbackUrl(getUrlWithParams(address, { idToken: result.idToken, platform: PLATFORM }));
    } catch (error) {
      // Other failures, such as a cancelled sign-in, show no dialog and leave the page open for
      // another try.
      if (hasCode(error) && error.code === GOOGLE_SIGN_IN_ERROR.PLAY_SERVICES_NOT_AVAILABLE) {
        void Dialog.show({ title: "Play Services Not Available", primaryActionLabel: "확인" });
      }
    }
  };

  const receive = ({ data, url }: WebViewMessage) => {
    const args = jsonParseSafely<LoginRequest>(data)?.body?.args;
    const address = args?.[1]?.callback_url;
    // Messages of other kinds also arrive here and are ignored. The `typeof` check is needed
    // because the parsed type is only assumed.
    if (args?.[0] !== "tavio_google_login" || typeof address !== "string") return;
    // `callbackUrl` receives a token, so it must be one of our login pages.
    if (isSignInPage(url) && isSignInPage(address)) void googleLogin(address);
  };

  return { callbackUrl, receive };
}

/** Web login. Its last page sends the session's tokens. */
export default function SSOScreen() {
  const { params } = useRootRoute<"SSOScreen">();
  const { isDark } = useColors();
  const { WebView } = useAuthWebViewKit();
  const base = useSSOWebviewURL();
  const { callbackUrl, receive } = useGoogleLogin();
  // An `initialUrl` from the route wins over the default page and gets no theme added. The
  // WebView's key is `callbackUrl ?? base`, so a callback URL remounts it with a new history,
  // while a change of theme doesn't.
  const startUrl = params?.initialUrl ?? `${base}/?theme=${isDark ? "dark" : "light"}`;

  return (
    <KeyboardScreenLayout>
      <HistoryWebView
        key={callbackUrl ?? base}
        initialUrl={callbackUrl ?? startUrl}
        title="로그인"
        WebViewComponent={WebView}
        {...standardPageSettings}
        onMessage={receive}
      />
    </KeyboardScreenLayout>
  );
}
