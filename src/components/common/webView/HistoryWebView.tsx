import { type ComponentType, type RefObject, useRef } from "react";
import { View } from "react-native";
import { layout } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useAndroidBackHandler } from "@/components/common/layouts/useAndroidBackHandler";
import type { WebViewHandle, WebViewProps } from "@/platform/webView/props";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useInternalWebViewPropsInjection } from "./useInternalWebViewPropsInjection";
import { usePageCover } from "./usePageCover";
import { useWebViewHistory } from "./useWebViewHistory";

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
