/*
 * Shows the creator application web page inside the app, under a top bar with a back button, and
 * logs a page view when the screen mounts.
 */
import { useEffect } from "react";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { CoreWebView } from "@/components/common/webView/CoreWebView";
import { Analytics } from "@/services/analytics/Analytics";
import { CHARACTER_WEBVIEW_URL } from "@/services/links/pages";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/** Web page for creator applications. */
export default function CreatorScreen() {
  const { name } = useRootRoute<"CreatorScreen">();
  // The route name is the sole dependency, so a re-render doesn't log the view again; the name is
  // also sent as `screen_name`.
  useEffect(() => {
    Analytics.logEvent("view_creator_page", {
      feature_name: "creator",
      is_mission: false,
      screen_name: name,
      service_detail: "my_page",
    });
  }, [name]);

  return (
    <KeyboardScreenLayout>
      <TopNavigation title="크리에이터" back />
      <CoreWebView url={`${CHARACTER_WEBVIEW_URL}/creator/apply?inWebview=true`} title="크리에이터 신청" />
    </KeyboardScreenLayout>
  );
}
