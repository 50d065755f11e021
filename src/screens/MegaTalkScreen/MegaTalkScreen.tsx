import CircleHelp from "lucide-react-native/icons/circle-question-mark";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { FreeTabView } from "@/components/attendance/FreeTabView";
import { useSafeBottomInset } from "@/components/common/hooks/useSafeBottomInset";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { Tabs } from "@/components/common/tabs/Tabs";
import { WelcomeMissionStatusSnackBar } from "@/components/welcomeMission/WelcomeMissionStatusSnackBar";
import { useGetPebbitInfo } from "@/features/wallet/balance";
import { useGetBalanceAutoPurchase, useGetTermAutoPurchase } from "@/features/wallet/shop";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { AutoPurchaseTabView } from "./components/auto/AutoPurchaseTabView";
import { ChargeTabView } from "./components/ChargeTabView";
import { MegaTalkCard } from "./components/MegaTalkCard";
import { MegaTalkInfoBottomSheet } from "./components/MegaTalkInfoBottomSheet";
import { getAutoPurchaseTypes } from "./getAutoPurchaseTypes";
import { logStoreTab, STORE_EVENT } from "./logStoreTab";
import { CHARGE, findStoreTab, storeTabs } from "./storeTabs";
import { useRestrictionCheck } from "./useRestrictionCheck";

const PAGES = {
  charge: () => <ChargeTabView />,
  "auto-purchase": () => <AutoPurchaseTabView />,
  free: () => <FreeTabView screenName={STORE_EVENT.screen_name} />,
};
const tabs = storeTabs.map(({ key, title }) => ({ key, title, renderComponent: PAGES[key] }));

const styles = StyleSheet.create({
  bar: { position: "absolute", left: 0, right: 0, bottom: 0, pointerEvents: "box-none" },
});

/** Where pebbits are bought and earned. */
export default function MegaTalkScreen() {
  const { from, initialTabKey } = useRootRoute<"MegaTalkScreen">().params ?? {};
  const navigation = useRootNavigation();
  const sheet = useCustomScreenTrueSheet();
  const { bottom } = useSafeBottomInset();
  const { quantity, isPending } = useGetPebbitInfo();
  const balancePlan = useGetBalanceAutoPurchase();
  const termPlan = useGetTermAutoPurchase();
  const arePlansLoaded = !balancePlan.isLoading && !termPlan.isLoading;
  const [index, setIndex] = useState(() => findStoreTab(initialTabKey));
  useRestrictionCheck(index === CHARGE);

  useEffect(() => Analytics.logEvent("view_character_pebbit_page", STORE_EVENT), []);
  const logEntry = useEffectEvent(() => logStoreTab(findStoreTab(initialTabKey), { from, quantity }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them makes it another entry
  useEffect(() => logEntry(), [initialTabKey, from, quantity]);

  function changeTab(next: number) {
    const isAutoBalance = balancePlan.data?.status === "using";
    const isAutoTerm = termPlan.data?.status === "using";
    Analytics.logEvent("click_pebbit_store_purchase_type_tab", {
      is_auto_balance: isAutoBalance,
      is_auto_term: isAutoTerm,
      is_using_auto: isAutoBalance || isAutoTerm,
      service_detail: "pebbit",
      store_type: storeTabs[next]?.storeType,
      megatalk_count: quantity,
    });
    logStoreTab(next, { from, quantity });
    setIndex(next);
  }

  function openHistory() {
    Analytics.logEvent("click_character_usage_history", STORE_EVENT);
    navigation.navigate("MegaTalkHistoryScreen", {});
  }

  return (
    <ScreenLayout>
      <TopNavigation
        back
        title="페빗"
        RightElement={
          <ThemedIcon.Pressable
            width={24}
            hitSlop={hitSlop.small}
            accessibilityRole="button"
            accessibilityLabel="페빗 안내"
            onPress={() =>
              void sheet.show({
                Component: <MegaTalkInfoBottomSheet />,
                trueSheetProps: { accessibilityLabel: "페빗 안내" },
              })
            }
          >
            <CircleHelp />
          </ThemedIcon.Pressable>
        }
      />
      <MegaTalkCard
        quantity={isPending ? undefined : quantity}
        autoPurchaseTypes={arePlansLoaded ? getAutoPurchaseTypes(balancePlan.data, termPlan.data) : undefined}
        onPressHistory={openHistory}
      />
      <Tabs
        tabs={tabs}
        initialIndex={index}
        onIndexChange={changeTab}
        type="fill"
        showTabSeparator
        indicatorPadding={20}
        tabSize="sm"
        tabWeight="semibold"
      />
      <View style={[styles.bar, { paddingBottom: bottom }]}>
        <WelcomeMissionStatusSnackBar visibleSteps={[4]} />
      </View>
    </ScreenLayout>
  );
}
