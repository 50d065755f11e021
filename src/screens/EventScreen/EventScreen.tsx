/*
 * Shows the event page named by the route's `path` in a web view. Each request the page makes goes
 * through `sortEventRequest`, which decides whether it loads here or is handed to the system.
 */
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { CoreWebView } from "@/components/common/webView/CoreWebView";
import { ENV, PLATFORM } from "@/platform/env";
import { apiPath } from "@/services/http/apiPath";
import { openExternal } from "@/services/links/openExternal";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { sortEventRequest } from "./sortEventRequest";

/** Web page of a promotion. Its links may open other apps, app stores or screens of this app. */
export default function EventScreen() {
  const { path } = useRootRoute<"EventScreen">().params;
  return (
    <KeyboardScreenLayout>
      <TopNavigation back />
      <CoreWebView
        url={ENV.PRODUCT_WEB_URL + apiPath`/event/${path}`}
        title="이벤트"
        onShouldStartLoadWithRequest={({ url }) => {
          const { loads, opens } = sortEventRequest(url, PLATFORM);
          // `opens` is null for an intent without a usable address. Such a request is neither
          // loaded nor opened, so the press has no effect.
          if (opens) void openExternal(opens);
          return loads;
        }}
      />
    </KeyboardScreenLayout>
  );
}
