/*
 * Shows the ranking screen with one tab for turns and one for stats, and opens a detail sheet for
 * a pressed entry. The route's params flow into both lists, together with a shared press handler
 * that logs the click and then shows the sheet. The params also name the rankings with news, which
 * sets a flag on the tab and on the list inside it. The sheet closes itself through the same hook
 * that the screen uses to open it.
 */
import { useEffect } from "react";
import { ARPGBadge } from "@/components/arpg/ARPGBadge";
import { ARPGKinLine } from "@/components/arpg/originIcons";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { Tabs } from "@/components/common/tabs/Tabs";
import type { ARPGRankingEntry } from "@/features/arpg/records/game";
import { formatStatWithSuffix } from "@/lib/formatNumber";
import { Analytics } from "@/services/analytics/Analytics";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { RankFrame } from "./ARPGRankingItem";
import { ARPGStatsRankingList, ARPGTurnCountRankingList } from "./RankingList";

/**
 * The rank travels beside the detail because in an entry it is a field next to the detail, and the
 * sheet needs it to pick the picture's frame.
 */
type ARPGRankingDetailBottomSheetProps = { rankingDetail: ARPGRankingEntry["detail"]; rank: number };

/**
 * One column of the sheet's figures. The flex of 1 gives the columns equal shares of the row,
 * whatever the length of their values.
 */
const Figure = ({ label, value }: { label: string; value: number | string }) => (
  <VStack flex={1} alignItems="center" gap={8}>
    <Typo leading="none" weight="semibold">
      {value}
    </Typo>
    <Typo size="xs" leading="none" fontColor="lineGray1">
      {label}
    </Typo>
  </VStack>
);
/**
 * Sets only a width, so its height has to come from the row around it.
 */
const Line = () => <VStack width={1} bgColor="border" />;

/**
 * Draws from the entry that the list already holds and loads nothing itself. The stat total goes
 * through the suffix format, while turns and returns are shown as plain numbers.
 */
function ARPGRankingDetailBottomSheet({ rankingDetail, rank }: ARPGRankingDetailBottomSheetProps) {
  const { hide } = useCustomScreenTrueSheet();
  const { brood, classCategory, characterCardName, level, turnCount, totalStat, returnByDeathCount } =
    rankingDetail;
  return (
    <VStack
      alignItems="center"
      gap={16}
      ph={20}
      pt={BOTTOM_SHEET_PADDING_TOP}
      pb={BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM}
    >
      <VStack mt={10}>
        <RankFrame thumbnail={brood.thumbnail} rank={rank} size="sheet" />
      </VStack>
      <HStack alignItems="center" gap={6}>
        <Typo size="lg" leading="none" weight="semibold">
          {characterCardName}
        </Typo>
        <ARPGBadge labelSize="sm" label={`Lv. ${level}`} />
      </HStack>
      <ARPGKinLine brood={brood} classCategory={classCategory} />
      <HStack alignSelf="stretch" pv={16} borderRadius={12} bgColor="accent">
        <Figure label="턴 수" value={turnCount} />
        <Line />
        <Figure label="능력치 총합" value={formatStatWithSuffix(totalStat)} />
        <Line />
        <Figure label="회귀 수" value={returnByDeathCount} />
      </HStack>
      <Button fullWidth label="확인" onPress={() => void hide()} />
    </VStack>
  );
}

/**
 * The screen's name isn't one of the route's params, so it is added here for the analytics events.
 */
type ARPGRankingProps = AppParamList["ARPGRankingScreen"] & { screenName: string };

/** Rankings by turns and by stats. */
function ARPGRanking({ gameId, myCharacterCardId, rankingUpdatedTypes = [], screenName }: ARPGRankingProps) {
  // This hook runs here, above the tabs, so both lists open the same kind of sheet through one
  // handler.
  const { show } = useCustomScreenTrueSheet();
  const event = { feature_name: "", screen_name: screenName, service_detail: "ARPG" };
  // Logs a view on mount and again only if the screen name changes, not on a switch of tabs. The
  // payload is written out instead of using the event object above, which is new on each render
  // and as a dependency would log a view each time.
  useEffect(() => {
    Analytics.logEvent("view_arpg_ranking_page", {
      feature_name: "",
      screen_name: screenName,
      service_detail: "ARPG",
    });
  }, [screenName]);

  // Everything the two lists have in common. The update flag is added for each list below, because
  // it differs by type.
  const list = {
    gameId,
    myCharacterCardId,
    // The click is logged before the sheet opens, with the rank added to the common event fields.
    // The sheet takes the character's name as its accessibility label.
    onPressRankingDetail(rankingDetail: ARPGRankingEntry["detail"], rank: number) {
      Analytics.logEvent("click_ranking_item_btn", { ...event, ranking: rank });
      void show({
        Component: <ARPGRankingDetailBottomSheet rankingDetail={rankingDetail} rank={rank} />,
        trueSheetProps: { accessibilityLabel: rankingDetail.characterCardName },
      });
    },
  };
  // Without the param the list of types defaults to empty, so both flags are false.
  const hasTurnUpdate = rankingUpdatedTypes.includes("turn");
  // The ranking type is "stat", while the key of the tab is "stats". The two are not
  // interchangeable.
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
            // Receives the same flag as the tab. The list uses it to report the ranking as read.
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

/**
 * Reads the route once and passes its params on as plain props, so the component above doesn't
 * depend on the route hook.
 */
export default function ARPGRankingScreen() {
  const { params, name } = useRootRoute<"ARPGRankingScreen">();
  return <ARPGRanking {...params} screenName={name} />;
}
