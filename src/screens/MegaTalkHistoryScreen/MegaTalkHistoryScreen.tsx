/*
 * Draws the screen that holds the purchase and usage histories in two tabs, under a top bar whose
 * info button opens a sheet of usage notes. The route may name the tab to start on, and from then
 * on the tab index ties a tab change to the event that gets logged. Both history views receive the
 * same screen name that this screen puts in its own events.
 */
import Info from "lucide-react-native/icons/info";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { BulletList } from "@/components/common/popups/BulletList";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { Tabs } from "@/components/common/tabs/Tabs";
import { MegatalkUsageListContent } from "@/features/wallet/storeTexts";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { MegaTalkPaymentView } from "./MegaTalkPaymentView";
import { MegaTalkUsageView } from "./MegaTalkUsageView";

/**
 * Sent with the notice event and the tab events alike, so a change here alters both.
 */
const HISTORY_EVENT = {
  feature_name: "character",
  screen_name: "MegaTalkHistoryScreen",
  service_detail: "pebbit",
} as const;

const MegatalkPaymentInfoBottomSheet = () => (
  <VStack ph={20} pt={SheetStyle.normal.pt} pb={32} gap={20}>
    <Typo size="lg" weight="semibold" role="heading">
      페빗 이용 유의사항
    </Typo>
    {MegatalkUsageListContent.map((section) => (
      <BulletList key={section.title} {...section} titleWeight="semibold" bulletSize="sm" />
    ))}
  </VStack>
);

const { screen_name: screenName } = HISTORY_EVENT;
/**
 * The order counts: the initial index below and `TAB_EVENTS` both rely on payment being 0 and
 * usage being 1.
 */
const tabs = [
  {
    key: "payment",
    title: "구매내역",
    renderComponent: () => <MegaTalkPaymentView screenName={screenName} />,
  },
  { key: "usage", title: "이용내역", renderComponent: () => <MegaTalkUsageView screenName={screenName} /> },
];
/**
 * Runs parallel to `tabs`, so moving to index 1 logs "click_character_pebbit_usage". A tab added
 * or moved there needs its event at the same position here.
 */
const TAB_EVENTS = ["click_pebbit_purchase_usage", "click_character_pebbit_usage"];

export default function MegaTalkHistoryScreen() {
  // The route may carry no params at all, hence the empty object, and the payment tab then opens.
  // A key other than "payment" opens the usage tab.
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
