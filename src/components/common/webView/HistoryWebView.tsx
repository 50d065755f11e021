/*
 * Shows a web page under a top bar and steps back through its history, for the bar's button and
 * Android's alike. Navigation events feed a list of addresses that is kept beside the web view's
 * own history. A step back shortens that list first, then either moves the web view or, if it has
 * no history, mounts a new one at the earlier address.
 */
import { type ComponentType, type RefObject, useRef, useState } from "react";
import { View } from "react-native";
import { layout } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";
import type { NavigationState, WebViewHandle, WebViewProps } from "@/platform/WebView";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { usePageCover } from "./usePageCover";
import { useInternalWebViewPropsInjection } from "./webViewProps";

/** Restores the page history after a restart, when the web view has none. */
export function useWebViewHistory(initialUrl: string, webViewRef: RefObject<WebViewHandle | null>) {
  // A ref rather than state: following a link doesn't render again, and the running web view keeps
  // its source.
  const urlRef = useRef(initialUrl);
  const addresses = useRef([initialUrl]);
  const viewCanGoBack = useRef(false);
  const [source, setSource] = useState({ uri: initialUrl, key: 0 });

  const canGoBack = () => viewCanGoBack.current || addresses.current.length > 1;

  const dropLast = () => {
    // The first address stays, so the list is never empty.
    if (addresses.current.length > 1) addresses.current.pop();
    urlRef.current = addresses.current.at(-1) ?? initialUrl;
  };

  return {
    urlRef,
    /** A new key mounts a new web view. */
    source,
    canGoBack,
    handleNavigationStateChange({ url, canGoBack: hasEarlierPage }: NavigationState) {
      viewCanGoBack.current = hasEarlierPage;
      const known = addresses.current.indexOf(url);
      // Example: with [A, B, C] and a new view at B that reports no earlier page, the list becomes
      // [A, B], so A can still be reached. An address that isn't in the list leaves it as it is.
      if (!hasEarlierPage) {
        // The page went back itself.
        if (known >= 0) addresses.current.length = known + 1;
      } else if (url.startsWith("https://") && url !== addresses.current.at(-1)) {
        addresses.current.push(url);
        urlRef.current = url;
      }
    },
    /** Returns false on the first page. */
    goBack(): boolean {
      if (!canGoBack()) return false;
      // Must come before the view moves: from [A, B, C] it leaves [A, B], so the event for B finds
      // B last and doesn't add it again.
      dropLast();
      // Without history in the view, the raised key makes React drop it and mount a new one at the
      // earlier address.
      if (viewCanGoBack.current) webViewRef.current?.goBack();
      else setSource(({ key }) => ({ uri: urlRef.current, key: key + 1 }));
      return true;
    },
  };
}

type Props = Omit<WebViewProps, "source" | "ref"> & {
  initialUrl: string;
  topNavigationTitle?: string;
  WebViewComponent: ComponentType<WebViewProps>;
  /** Called after each step back within the page. */
  onPressBack?: () => void;
  ref?: RefObject<WebViewHandle | null>;
};

/** Going back first uses the page's own history, then leaves the screen. */
export function HistoryWebView({
  initialUrl,
  topNavigationTitle,
  WebViewComponent,
  onNavigationStateChange,
  onPressBack,
  onLoadProgress,
  ref,
  ...rest
}: Props) {
  const ownRef = useRef<WebViewHandle>(null);
  const webViewRef = ref ?? ownRef;
  const navigation = useRootNavigation();
  const { source, handleNavigationStateChange, goBack } = useWebViewHistory(initialUrl, webViewRef);
  // Takes the address the view was mounted with; links followed inside the page change urlRef, not
  // source.
  const { props, headers, isTokenReady } = useInternalWebViewPropsInjection(source.uri);
  const { cover, ...loading } = usePageCover();

  const stepBack = () => {
    const hasStepped = goBack();
    if (hasStepped) onPressBack?.();
    return hasStepped;
  };
  useAndroidBackHandler(stepBack);

  return (
    <View style={layout.flex}>
      <TopNavigation
        back
        title={topNavigationTitle}
        onPressBack={() => {
          // False means that neither the view nor the list has an earlier page, so the screen
          // itself is left.
          if (!stepBack()) navigation.goBack();
        }}
      />
      <View style={layout.flex}>
        {isTokenReady && (
          <WebViewComponent
            key={source.key}
            ref={webViewRef}
            source={{ uri: source.uri, headers }}
            onLoadStart={loading.onLoadStart}
            onLoadProgress={(progress) => {
              loading.onLoadProgress(progress);
              onLoadProgress?.(progress);
            }}
            onLoadEnd={loading.onLoadEnd}
            onNavigationStateChange={(state) => {
              handleNavigationStateChange(state);
              onNavigationStateChange?.(state);
            }}
            {...rest}
            {...props}
          />
        )}
        {cover}
      </View>
    </View>
  );
}
