import { type ComponentType, type RefObject, useRef, useState } from "react";
import { View } from "react-native";
import { layout } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";
import type { NavigationState, WebViewHandle, WebViewProps } from "@/platform/webView/props";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { usePageCover } from "./usePageCover";
import { useInternalWebViewPropsInjection } from "./webViewProps";

/** The pages that a view has shown. The view steps back itself while it can; after a restart only this list can. */
export function useWebViewHistory(initialUrl: string, webViewRef: RefObject<WebViewHandle | null>) {
  const urlRef = useRef(initialUrl);
  const addresses = useRef([initialUrl]);
  const viewCanGoBack = useRef(false);
  const [source, setSource] = useState({ uri: initialUrl, key: 0 });

  const canGoBack = () => viewCanGoBack.current || addresses.current.length > 1;

  const dropLast = () => {
    if (addresses.current.length > 1) addresses.current.pop();
    urlRef.current = addresses.current.at(-1) ?? initialUrl;
  };

  return {
    urlRef,
    /** What the view is to load. A new key asks for a new view. */
    source,
    canGoBack,
    handleNavigationStateChange({ url, canGoBack: hasEarlierPage }: NavigationState) {
      viewCanGoBack.current = hasEarlierPage;
      const known = addresses.current.indexOf(url);
      if (!hasEarlierPage) {
        // The page has gone back by itself: what came later is no step any more.
        if (known >= 0) addresses.current.length = known + 1;
      } else if (url.startsWith("https://") && url !== addresses.current.at(-1)) {
        addresses.current.push(url);
        urlRef.current = url;
      }
    },
    /** False when there is no page to return to. */
    goBack(): boolean {
      if (!canGoBack()) return false;
      dropLast();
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
  /** After each step back inside the page. */
  onPressBack?: () => void;
  ref?: RefObject<WebViewHandle | null>;
};

/** A page under a top bar. Going back leads through the page's own history first, then out of the screen. */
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
