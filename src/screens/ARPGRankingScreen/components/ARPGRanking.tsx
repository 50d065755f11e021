/*
 * Shows the turn ranking and the stat ranking in two tabs, and opens a sheet with an entry's
 * details on a press. Both lists share one set of props and one press handler, and differ in their
 * component and in the flag for news.
 */
import { useEffect } from "react";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { Tabs } from "@/components/common/tabs/Tabs";
import type { ARPGRankingEntry } from "@/features/arpg/records/game";
import { Analytics } from "@/services/analytics/Analytics";
import type { AppParamList } from "@/services/navigation/routes";
import { ARPGRankingDetailBottomSheet } from "./ARPGRankingDetailBottomSheet";
import { ARPGStatsRankingList } from "./ARPGStatsRankingList";
import { ARPGTurnCountRankingList } from "./ARPGTurnCountRankingList";

/**
 * The route's params plus the screen name, which is needed for the analytics events.
 */
type Props = AppParamList["ARPGRankingScreen"] & { screenName: string };

/** Rankings by turns and by stats. */
export function ARPGRanking({ gameId, myCharacterCardId, rankingUpdatedTypes = [], screenName }: Props) {
  const { show } = useCustomScreenTrueSheet();
  const event = { feature_name: "", screen_name: screenName, service_detail: "ARPG" };
  // Depends on the name alone, so renders and tab switches log no further views. The event object
  // above would be a new dependency on each render.
  useEffect(() => {
    Analytics.logEvent("view_arpg_ranking_page", {
      feature_name: "",
      screen_name: screenName,
      service_detail: "ARPG",
    });
  }, [screenName]);

  const list = {
    gameId,
    myCharacterCardId,
    // Logs the click with its rank first. The promise of the sheet is dropped on purpose with
    // void, as nothing here waits for it.
    onPressRankingDetail(rankingDetail: ARPGRankingEntry["detail"], rank: number) {
      Analytics.logEvent("click_ranking_item_btn", { ...event, ranking: rank });
      void show({
        Component: <ARPGRankingDetailBottomSheet rankingDetail={rankingDetail} rank={rank} />,
        trueSheetProps: { accessibilityLabel: rankingDetail.characterCardName },
      });
    },
  };
  // Both flags are false when the route names no updated types, thanks to the empty default.
  const hasTurnUpdate = rankingUpdatedTypes.includes("turn");
  // Looks for the type "stat", not for the tab's key "stats".
  const hasStatUpdate = rankingUpdatedTypes.includes("stat");
  return (
    <ScreenLayout>
      <TopNavigation back title="랭킹" />
      <Tabs
        lazy
        showTabSeparator
        tabs={[
          {
            key: "turn",
            title: "턴",
            hasUpdate: hasTurnUpdate,
            renderComponent: () => <ARPGTurnCountRankingList {...list} hasUpdate={hasTurnUpdate} />,
          },
          {
            key: "stats",
            title: "능력치",
            hasUpdate: hasStatUpdate,
            renderComponent: () => <ARPGStatsRankingList {...list} hasUpdate={hasStatUpdate} />,
          },
        ]}
      />
    </ScreenLayout>
  );
}
