/*
 * Puts the store together: a balance card on top and three tabs for buying, automatic purchase and
 * free pebbits. The route's params choose the opening tab and tell analytics where the user came
 * from. The screen keeps the tab index itself, because the restriction check applies on the buying
 * tab only. Balance and plans are read here for both the card and the logs. Tab changes run
 * through changeTab, which logs first and then stores the index.
 */
import { useIsFocused } from "@react-navigation/native";
import CircleHelp from "lucide-react-native/icons/circle-question-mark";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, View } from "react-native";
import { FreeTabView } from "@/components/attendance/FreeTabView";
import { Divider } from "@/components/common/design/Divider";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop, useSafeBottomInset } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { BulletList } from "@/components/common/popups/BulletList";
import { Dialog } from "@/components/common/popups/Dialog";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { Tabs } from "@/components/common/tabs/Tabs";
import { WelcomeMissionStatusSnackBar } from "@/components/welcomeMission/WelcomeMissionStatusSnackBar";
import { getPebbitAbuse } from "@/features/wallet/api";
import { useGetPebbitInfo } from "@/features/wallet/balance";
import { useGetBalanceAutoPurchase, useGetTermAutoPurchase } from "@/features/wallet/shop";
import { MegaTalkExclusiveListContent, MegaTalkInfoListContent } from "@/features/wallet/storeTexts";
import { AirbridgeController } from "@/services/analytics/AirbridgeController";
import { ANALYTICS_TOOL, Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { AutoPurchaseTabView } from "./AutoPurchaseTabView";
import { ChargeTabView } from "./ChargeTabView";
import { getAutoPurchaseTypes, MegaTalkCard } from "./MegaTalkCard";

/** `storeType`: name in analytics. */
const storeTabs = [
  { key: "charge", title: "일반 구매", storeType: "normal" },
  { key: "auto-purchase", title: "자동 구매", storeType: "auto" },
  { key: "free", title: "무료로 받기", storeType: "free" },
] as const;

/**
 * These positions must follow the order of storeTabs; moving a tab there without changing them
 * would log the wrong events and check the wrong tab. The first is also the floor in findStoreTab,
 * where findIndex gives -1 for an unknown key and Math.max raises it to 0.
 */
const CHARGE_INDEX = 0;
const FREE_INDEX = 2;

/** Unknown keys select the first tab. */
const findStoreTab = (key?: string) =>
  Math.max(
    CHARGE_INDEX,
    storeTabs.findIndex((tab) => tab.key === key),
  );

const STORE_EVENT = {
  feature_name: "character",
  screen_name: "MegaTalkScreen",
  service_detail: "pebbit",
} as const;

/**
 * Logs that a tab has come into view. Index 0 sends three events, index 2 sends one, and index 1
 * none.
 */
function logStoreTab(index: number, { from, quantity }: { from?: string; quantity: number }) {
  // An empty string counts as missing too, hence || and not ??.
  const action = from || "deeplink";
  if (index === CHARGE_INDEX) {
    Analytics.logEvent("view_item", { action }, [ANALYTICS_TOOL.FIREBASE]);
    AirbridgeController.trackEvent("airbridge.ecommerce.product.viewed", { action });
    Analytics.logEvent("expose_pebbit_purchase_list", { ...STORE_EVENT, megatalk_count: quantity });
  }
  if (index === FREE_INDEX) Analytics.logEvent("expose_pebbit_mission_list", STORE_EVENT);
}

/** Shows a dialog to users who are barred from buying, then goes back. */
function useRestrictionCheck(isBuying: boolean) {
  const navigation = useRootNavigation();
  const isFocused = useIsFocused();

  // An effect event reads isFocused as it is when the response arrives, not as it was when the
  // request went out. This keeps the dialog from opening over another screen.
  const showRestriction = useEffectEvent(() => {
    if (!isFocused) return;
    void Dialog.show({
      title: "구매 제한 안내",
      description: "반복적인 환불 요청으로 구매가 제한되었습니다.\n고객센터로 문의해 주세요.",
      primaryActionLabel: "확인",
      onPressPrimaryAction: () => navigation.goBack(),
    });
  });

  useEffect(() => {
    // Each return to the buying tab asks again, as isBuying turns from false to true.
    if (!isBuying) return;
    // Ignore the response if the user has left the tab.
    let isCurrent = true;
    // A failed request shows no dialog; the empty handler keeps the rejection from going
    // unhandled.
    getPebbitAbuse().then(
      (isRestricted) => isCurrent && isRestricted && showRestriction(),
      () => {},
    );
    // Runs when isBuying changes or the screen unmounts, and turns a late response into a no-op.
    return () => {
      isCurrent = false;
    };
  }, [isBuying]);
}

const MegaTalkInfoBottomSheet = () => (
  <VStack ph={20} pt={SheetStyle.normal.pt} pb={32} gap={20}>
    {MegaTalkInfoListContent.map((section) => (
      <BulletList key={section.title} {...section} titleSize="lg" titleWeight="semibold" />
    ))}
    <Divider />
    <Typo size="lg" weight="semibold" role="heading">
      타비오에서만 누릴 수 있는 혜택
    </Typo>
    {MegaTalkExclusiveListContent.map((section) => (
      <BulletList key={section.title} {...section} />
    ))}
  </VStack>
);

/**
 * One renderer for each key of storeTabs. The list below looks them up by key, so a new tab needs
 * an entry here too.
 */
const TAB_VIEWS = {
  charge: () => <ChargeTabView />,
  "auto-purchase": () => <AutoPurchaseTabView />,
  free: () => <FreeTabView screenName={STORE_EVENT.screen_name} />,
};
const tabs = storeTabs.map(({ key, title }) => ({ key, title, renderComponent: TAB_VIEWS[key] }));

/**
 * The bar lies over the bottom of the tabs; box-none lets touches pass where it has no child.
 */
const styles = StyleSheet.create({
  bar: { position: "absolute", left: 0, right: 0, bottom: 0, pointerEvents: "box-none" },
});

/** The store: buying pebbits, plans that buy automatically, and free pebbits. */
export default function MegaTalkScreen() {
  const { from, initialTabKey } = useRootRoute<"MegaTalkScreen">().params ?? {};
  const navigation = useRootNavigation();
  const sheet = useCustomScreenTrueSheet();
  const { bottom } = useSafeBottomInset();
  // quantity is a number even while the request is pending, so the card below needs isPending to
  // tell a loading balance from a real one.
  const { quantity, isPending } = useGetPebbitInfo();
  const balancePlan = useGetBalanceAutoPurchase();
  const termPlan = useGetTermAutoPurchase();
  // Until both plans are in, the card gets no types, so the pill does not appear with one label
  // and then change.
  const arePlansLoaded = !balancePlan.isLoading && !termPlan.isLoading;
  // The route is read on the first render only; after that changeTab alone sets the index.
  const [index, setIndex] = useState(() => findStoreTab(initialTabKey));
  useRestrictionCheck(index === CHARGE_INDEX);

  useEffect(() => Analytics.logEvent("view_character_pebbit_page", STORE_EVENT), []);
  // Reports the tab named by the route; switches made later are logged in changeTab.
  const logEntry = useEffectEvent(() => logStoreTab(findStoreTab(initialTabKey), { from, quantity }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: log again when one of them changes
  useEffect(() => logEntry(), [initialTabKey, from, quantity]);

  function changeTab(next: number) {
    // A plan that is missing, has failed or has no data yet counts as not in use.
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
    // The click event comes first, then the exposure of the new tab. Going to index 1 sends the
    // click with store_type "auto" and no exposure.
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
