import Info from "lucide-react-native/icons/info";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { Tabs } from "@/components/common/tabs/Tabs";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { MegatalkPaymentInfoBottomSheet } from "./components/MegatalkPaymentInfoBottomSheet";
import { HISTORY_EVENT } from "./HISTORY_EVENT";
import { MegaTalkPaymentView } from "./payments/MegaTalkPaymentView";
import { MegaTalkUsageView } from "./usage/MegaTalkUsageView";

const { screen_name: screenName } = HISTORY_EVENT;
const tabs = [
  {
    key: "payment",
    title: "구매내역",
    renderComponent: () => <MegaTalkPaymentView screenName={screenName} />,
  },
  { key: "usage", title: "이용내역", renderComponent: () => <MegaTalkUsageView screenName={screenName} /> },
];
const TAB_EVENTS = ["click_pebbit_purchase_usage", "click_character_pebbit_usage"];

/** What was paid, and how pebbits came and went. */
export default function MegaTalkHistoryScreen() {
  const { initialTabKey = "payment" } = useRootRoute<"MegaTalkHistoryScreen">().params ?? {};
  const sheet = useCustomScreenTrueSheet();

  function openNotice() {
    Analytics.logEvent("click_pebbit_purchase_notice", HISTORY_EVENT);
    void sheet.show({
      Component: <MegatalkPaymentInfoBottomSheet />,
      trueSheetProps: { accessibilityLabel: "페빗 이용 유의사항" },
    });
  }

  return (
    <ScreenLayout bottomInset={false}>
      <TopNavigation
        back
        title="페빗 내역"
        RightElement={
          <ThemedIcon.Pressable
            width={24}
            hitSlop={hitSlop.small}
            accessibilityRole="button"
            accessibilityLabel="이용 유의사항"
            onPress={openNotice}
          >
            <Info />
          </ThemedIcon.Pressable>
        }
      />
      <Tabs
        showTabSeparator
        tabs={tabs}
        initialIndex={initialTabKey === "payment" ? 0 : 1}
        onIndexChange={(index) => Analytics.logEvent(TAB_EVENTS[index] ?? "", HISTORY_EVENT)}
      />
    </ScreenLayout>
  );
}
