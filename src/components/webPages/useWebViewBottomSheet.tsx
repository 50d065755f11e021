/*
 * Gives a page handlers that open another page in a sheet and close it again. The requested url
 * and height become a CoreWebView inside a View of fixed height, and show receives that element.
 */
import { View } from "react-native";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import type { WebviewBottomSheetRequest } from "@/components/common/webView/bottomSheetDelegate";
import { CoreWebView } from "@/components/common/webView/CoreWebView";
import type { WebViewProps } from "@/platform/webView/props";
import { openPageSettings } from "./openPageSettings";

type Settings = Omit<WebViewProps, "source" | "style">;

/** Shows a page in a sheet, as high as the page that asks for it wants. */
export function useWebViewBottomSheet(settings: Settings = {}) {
  const { show, hide } = useCustomScreenTrueSheet();
  return {
    show,
    hide,
    presentWebviewBottomSheet({ url, height }: WebviewBottomSheetRequest) {
      // A missing, zero or non-numeric height ends up as 0 or NaN and opens nothing; "320" passes
      // and makes a view 320 high.
      if (!Number(height)) return;
      // The caller's settings are spread last, so they win over openPageSettings.
      const Component = (
        <View style={{ height: Number(height), marginTop: SheetStyle.normal.pt }}>
          <CoreWebView url={url} {...openPageSettings} {...settings} />
        </View>
      );
      void show({ Component });
    },
    dismissWebviewBottomSheet: () => void hide(),
  };
}
