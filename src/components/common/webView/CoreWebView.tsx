/*
 * Shows one address in the core kit's web view, under a cover that follows its load events. The
 * cover is rendered from the start, while the web view mounts only once isTokenReady is true. Load
 * progress and load end go to the cover first and then to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { WebViewProps } from "@/platform/WebView";
import { useWebViewKitCore } from "./kit/coreKit";
import { usePageCover } from "./usePageCover";
import { standardPageSettings, useInternalWebViewPropsInjection } from "./webViewProps";

type Props = Omit<WebViewProps, "source" | "style"> & {
  url: string;
  style?: StyleProp<ViewStyle>;
  /** The page has its own header. */
  hasOwnBar?: boolean;
};

const styles = StyleSheet.create({ box: { flex: 1, backgroundColor: "transparent" } });

/** A page that uses the session. */
export function CoreWebView({
  url,
  onMessage,
  onLoadEnd,
  onLoadProgress,
  style,
  hasOwnBar,
  ...extra
}: Props) {
  const { WebView } = useWebViewKitCore();
  // These props are spread last, so they win over what the caller passes in extra.
  const { props, headers, isTokenReady } = useInternalWebViewPropsInjection(url);
  const { cover, ...loading } = usePageCover({ hasBar: hasOwnBar });
  return (
    <View style={[styles.box, style]}>
      {isTokenReady && (
        <WebView
          source={{ uri: url, headers }}
          {...standardPageSettings}
          onMessage={onMessage}
          onLoadStart={loading.onLoadStart}
          onLoadProgress={(progress) => {
            // The caller's onLoadProgress and onLoadEnd are taken out of extra, as its spread
            // further down would otherwise replace these wrappers and the cover would miss the
            // events.
            loading.onLoadProgress(progress);
            onLoadProgress?.(progress);
          }}
          onLoadEnd={() => {
            loading.onLoadEnd();
            onLoadEnd?.();
          }}
          {...extra}
          {...props}
        />
      )}
      {cover}
    </View>
  );
}
