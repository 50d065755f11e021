import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";
import { CoreWebView } from "@/components/common/webView/CoreWebView";
import { useWebViewKitCore } from "@/components/common/webView/kit/coreKit";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { buildBuilderUrl } from "./components/buildBuilderUrl";
import { useBuilderBridge } from "./components/useBuilderBridge";
import { useBuilderCacheInvalidation } from "./components/useBuilderCacheInvalidation";
import { useBuilderNavigation } from "./components/useBuilderNavigation";

/** The frame around the builder, a web page in which authors write their works. */
export default function CharacterBuilderScreen() {
  const { config } = useRootRoute<"CharacterBuilderScreen">().params;
  const [url] = useState(() => buildBuilderUrl(config));
  const { bridge, postMessage } = useWebViewKitCore();
  const { canGoBackRef } = useBuilderBridge(bridge);
  const { handlePressBack, onMessage } = useBuilderNavigation();
  useBuilderCacheInvalidation(
    config.type === "create" && config.target === "story" ? config.seriesId : undefined,
  );
  useAndroidBackHandler(() => {
    if (canGoBackRef.current) handlePressBack();
    else postMessage("back_button_pressed", {});
    return true;
  });
  const navigation = useNavigation();
  // A swipe would leave without a word to the page.
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  return (
    <KeyboardScreenLayout>
      <CoreWebView hasOwnBar url={url} title="작품 만들기" onMessage={onMessage} />
    </KeyboardScreenLayout>
  );
}
