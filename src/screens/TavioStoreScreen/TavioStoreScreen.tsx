/*
 * Shows the cash store page in a web view and ties it to the native side while the screen has
 * focus. The page can ask for a sheet with another web page, report a changed balance or request
 * pass verification; these requests arrive through coreKit, where the effect registers a delegate
 * and two listeners. The same link rules serve the page and the sheet, and link errors end in a
 * toast.
 */
import { useIsFocused } from "@react-navigation/native";
import { useQueryClient } from "@tanstack/react-query";
import Coins from "lucide-react-native/icons/coins";
import { useEffect, useEffectEvent } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useToast } from "@/components/common/popups/useToast";
import { LoadingText } from "@/components/common/visuals/ShimmerSkeleton";
import { CoreWebView } from "@/components/common/webView/CoreWebView";
import { coreKit, setBottomSheetDelegate } from "@/components/common/webView/kit/coreKit";
import { useCash } from "@/features/content/etcQueries";
import { refreshBalances } from "@/features/wallet/balance";
import { CASH_STORE_URL } from "@/services/links/pages";
import { rootNavigation, useRootNavigation } from "@/services/navigation/useRootNavigation";
import { openPageSettings, useWebViewBottomSheet, useWebViewShouldStartLoading } from "./useStoreWebViews";

/** Web page where creators spend their cash, with their balance in the header. */
export default function TavioStoreScreen() {
  const navigation = useRootNavigation();
  const isFocused = useIsFocused();
  const queryClient = useQueryClient();
  const toast = useToast();
  const { cash, refetch } = useCash();
  const linkRules = useWebViewShouldStartLoading({ onError: ({ message }) => toast({ title: message }) });
  const sheet = useWebViewBottomSheet(linkRules);

  // Effect events read the values of the latest render, so the effect below can depend on focus
  // alone and isn't torn down each time the sheet functions are created anew.
  const present = useEffectEvent(sheet.presentWebviewBottomSheet);
  const dismiss = useEffectEvent(sheet.dismissWebviewBottomSheet);
  const refresh = useEffectEvent(() => {
    void refetch();
    void refreshBalances(queryClient);
    // Refreshes the page below when the page in the sheet has changed the balance.
    coreKit.tellAllPages("point_changed", {});
  });
  const verify = useEffectEvent(async () => {
    // Navigation waits for hide to settle; without the await the next screen would be opened while
    // the sheet may still be up.
    await sheet.hide();
    navigation.navigate("PassVerificationScreen", {
      type: "megatalk",
      onVerificationComplete: () => rootNavigation.goBack(),
    });
  });

  // The delegate is a single shared slot, so this screen holds it only while focused. Losing focus
  // or unmounting runs the cleanup, which empties the slot and removes both listeners; regaining
  // focus registers them again.
  useEffect(() => {
    if (!isFocused) return;
    setBottomSheetDelegate({
      presentWebviewBottomSheet: (request) => present(request),
      dismissWebviewBottomSheet: () => dismiss(),
    });
    const stops = [
      coreKit.bridge.addEventListener("point_changed", () => refresh()),
      coreKit.bridge.addEventListener("request_pass_verification", () => void verify()),
    ];
    return () => {
      setBottomSheetDelegate(null);
      for (const stop of stops) stop();
    };
  }, [isFocused]);

  return (
    <ScreenLayout>
      <TopNavigation
        back
        title="캐시 스토어"
        RightElement={
          <HStack alignItems="center" gap={4} accessible aria-label={`내 캐시 ${cash ?? ""}`}>
            <ThemedIcon width={18} color="brand">
              <Coins />
            </ThemedIcon>
            <LoadingText weight="semibold">{cash}</LoadingText>
          </HStack>
        }
      />
      <CoreWebView url={CASH_STORE_URL} title="캐시 스토어" {...openPageSettings} {...linkRules} />
    </ScreenLayout>
  );
}
