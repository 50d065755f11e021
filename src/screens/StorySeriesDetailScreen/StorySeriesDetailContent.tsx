/*
 * Lays out the page of a loaded series and connects its parts. The page state from the parent
 * supplies the lists, the active tab and the paging, while the hooks called here supply the menus,
 * header image, subscription, sharing and fan fiction. One set of event properties is built per
 * render and handed to most of them, so their events can describe the series alike. The same
 * scroll ref goes to the impression provider and to the scroll view inside it.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import type { ScrollView } from "react-native";
import { ImpressionTrackingProvider } from "@/components/common/impressions/ImpressionTrackingProvider";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import type { SeriesStoryItem, StorySeries } from "@/features/series/records";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useHeaderImage } from "./hero/HeaderImagePickerPopover";
import { SeriesHero } from "./hero/SeriesHero";
import { SeriesDescriptionSection } from "./hero/SeriesSummary";
import { useSeriesSubscription } from "./hero/useSeriesSubscription";
import { SeriesDetailFooter, useStartFanfic } from "./SeriesDetailFooter";
import { DetailTopBar, type SeriesActiveTab, SeriesScrollView, SeriesTabs } from "./SeriesFrame";
import { useOwnerMeatballSheet, useReportSheet, useShareStorySeries } from "./seriesMenus";
import { FanficStoryListSection } from "./stories/FanficStoryListSection";
import { SeriesStoryListSection } from "./stories/SeriesStoryListSection";
import type { StorySeriesDetailState } from "./useStorySeriesDetailContext";
import { WorldviewTabView } from "./worldview/WorldviewTabView";

/**
 * Makes series required on top of the page state. The parent renders this component only once the
 * series is there.
 */
type Props = StorySeriesDetailState & { series: StorySeries; searchId?: string };

/**
 * Spreading an undefined or empty searchId adds nothing, so search_id is then left out of the
 * object altogether. Any visibility other than "public" counts as unpublished.
 */
const getCommonEventProps = (series: StorySeries, isOwner: boolean, searchId?: string) => ({
  character_type: deriveCharacterType(series),
  feature_name: "character",
  is_owner: isOwner,
  is_published: series.visibility === "public",
  series_id: series._id,
  series_name: series.name,
  service_detail: "series",
  ...(searchId && { search_id: searchId }),
});

export function StorySeriesDetailContent({ series, searchId, isOwner, showFanficSurface, ...page }: Props) {
  const navigation = useRootNavigation();
  const scrollRef = useRef<ScrollView>(null);
  const { _id: seriesId, storyIds } = series;
  const commonEventProps = getCommonEventProps(series, isOwner, searchId);
  const context = { series, commonEventProps };

  const headerImage = useHeaderImage({ seriesId, commonEventProps });
  const toggleSubscription = useSeriesSubscription(context);
  // Both this menu and the report sheet are set up on each render, because hooks can't be
  // conditional. The top bar picks one of them by isOwner.
  const ownerMenu = useOwnerMeatballSheet(context);
  const reportSheet = useReportSheet({ seriesId, commonEventProps });
  const { onPressShare } = useShareStorySeries({ detail: series });
  // The pending flag goes to the footer, which blocks its button while the draft is being created.
  const { startFanfic, isPending } = useStartFanfic(seriesId);

  // An effect event reads the current properties without being a dependency. The effect below can
  // therefore have an empty list and log the view on mount only, not again when the series is
  // refetched.
  const logView = useEffectEvent(() => Analytics.logEvent("view_series_character_detail", commonEventProps));
  useEffect(() => logView(), []);

  // Switches the tab, then logs the click without search_id. Destructuring copies the remaining
  // keys, so the shared properties object keeps its search_id for other events.
  function changeTab(tab: SeriesActiveTab) {
    page.setActiveTab(tab);
    const { search_id: _searchId, ...properties }: Record<string, unknown> = commonEventProps;
    Analytics.logEvent("click_series_tab", { ...properties, tab_type: tab });
  }
  // Used by the story list and by the footer. The picker starts with the current stories selected,
  // and for an original series the same ids are also passed as locked.
  function handleAddStory() {
    Analytics.logEvent("click_series_character_select_btn", commonEventProps);
    navigation.navigate("StorySeriesStoryPickerScreen", {
      mode: "multi-add",
      seriesId,
      submitTo: "edit",
      initialSelectedIds: storyIds,
      ...(series.original.isOriginal && { lockedStoryIds: storyIds }),
    });
  }
  // Uses push and not navigate, so that a new story screen goes on the stack even if one is
  // already there. Without a funnel id from the list, an empty string is passed.
  const openStory = ({ _id }: SeriesStoryItem, funnelId = "") =>
    navigation.push("StoryInfoScreen", { characterId: _id, funnelId });
  // Shared by the original and the fan fiction list, so that both open stories and log events in
  // the same way.
  const listProps = { isOwner, commonEventProps, onPressStory: openStory };

  // The footer is outside the scroll view and so stays in place while the page scrolls. All three
  // scenes are passed as elements, but SeriesTabs returns only the one to show, and the others
  // aren't mounted. The count of originals comes from the series itself and falls back to 0, while
  // that of fan fiction comes from its list.
  return (
    <ScreenLayout>
      <DetailTopBar
        onPressShare={() => void onPressShare()}
        onPressMore={isOwner ? ownerMenu.open : reportSheet.open}
      />
      <ImpressionTrackingProvider scrollRef={scrollRef}>
        <SeriesScrollView scrollRef={scrollRef} onEndReached={page.fetchNextPage}>
          <SeriesHero
            detail={series}
            nickname={series.creator?.nickname}
            isOwner={isOwner}
            onPickHeaderImage={() => void headerImage.handlePickHeaderImage()}
            onApplyDefaultHeaderImage={() => void headerImage.handleApplyDefaultHeaderImage()}
            onPressImageButton={headerImage.logOpen}
            onPressSubscribe={() => void toggleSubscription()}
          />
          <SeriesDescriptionSection description={series.description} showFanficSurface={showFanficSurface} />
          <SeriesTabs
            showFanficSurface={showFanficSurface}
            activeTab={page.activeTab}
            onChangeTab={changeTab}
            originalScene={
              <SeriesStoryListSection
                {...listProps}
                list={page.originals}
                totalCount={series.visibleStoryCount ?? 0}
                visibility={series.visibility}
                showFanficSurface={showFanficSurface}
                onPressAddStory={handleAddStory}
              />
            }
            fanficScene={
              <FanficStoryListSection
                {...listProps}
                list={page.fanfics}
                totalCount={page.fanfics.totalCount}
              />
            }
            worldviewScene={<WorldviewTabView series={series} isOwner={isOwner} worldview={page.worldview} />}
          />
        </SeriesScrollView>
      </ImpressionTrackingProvider>
      <SeriesDetailFooter
        series={series}
        isOwner={isOwner}
        showFanficSurface={showFanficSurface}
        commonEventProps={commonEventProps}
        onPressAddStory={handleAddStory}
        onPressFanficCta={() => void startFanfic()}
        isFanficCtaPending={isPending}
      />
      {headerImage.cropView}
      {ownerMenu.sheet}
    </ScreenLayout>
  );
}
