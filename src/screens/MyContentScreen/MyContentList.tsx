/*
 * Shows the user's works page by page, narrowed by the type and visibility the parent passes in.
 * The paged query supplies rows, failure state and refetch, and that one refetch serves pulling
 * down, the action sheet and the hook behind the original stats. Row presses go to shared
 * handlers, which also log. Some actions of the action sheet ask for fan fiction consent first,
 * through a gate whose sheet is rendered beside the list.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { CustomRefreshFlatList } from "@/components/common/lists/CustomRefreshFlatList";
import { ListFailure, NextPageFailure } from "@/components/common/lists/ListFailure";
import { usePullToRefresh } from "@/components/common/lists/RefreshFrame";
import { FanficConsentSheet, useFanficConsentGate } from "@/components/myContent/FanficConsentSheet";
import { useAdultTransitionAlert } from "@/components/myContent/MyContentAlerts";
import { MyContentListItem } from "@/components/myContent/MyContentListItem";
import { useContentActionSheet } from "@/components/myContent/useContentActionSheet";
import { useTavioOriginal } from "@/components/myContent/useTavioOriginal";
import {
  usePatchCharacterVisibility,
  usePatchStoryVisibility,
} from "@/components/myContent/useVisibilityMutation";
import type { ContentVisibility } from "@/features/content/records";
import {
  getContentItemTavioOriginalStatus,
  getShouldShowTavioOriginalStats,
} from "@/features/myContent/originals";
import { myContentInfiniteQueries } from "@/features/myContent/queries";
import { CONTENT_CATEGORY, type ContentCategory } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { usePagedList } from "@/services/query/usePagedList";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { MyContentListEmptyComponent, MyContentSkeletonList } from "./MyContentPlaceholders";
import { useMyContentPress } from "./useMyContentPress";

/**
 * An undefined type or visibility means that filter isn't set.
 */
type Props = {
  type?: ContentCategory;
  visibility?: ContentVisibility;
  /** Event property. */
  filterName: string;
  /**
   * Called from an effect that depends on it, so it should keep its identity between renders.
   */
  handleShowFloatingButton: (isShown: boolean) => void;
  onPressCharacterCreateButton: () => void;
};

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 72 } });

/** The published works of the signed-in user. */
export function MyContentList({
  type,
  visibility,
  filterName,
  handleShowFloatingButton,
  onPressCharacterCreateButton,
}: Props) {
  // Guards both the query and the pull-to-refresh control, so a signed-out user triggers neither.
  const enabled = useCurrentUserStore(({ currentUser }) => currentUser !== null);
  // Newest works first. The filters are part of the query options, so a change of filter asks for
  // a different list.
  const query = myContentInfiniteQueries.getMyContents({ sort: "createdAt.desc", type, visibility });
  // The second argument picks the rows out of a page, and the hook hands them back as items.
  const { items, isLoading, failure, retry, refetch, fetchNextPage, hasNextPage } = usePagedList(
    { ...query, enabled },
    ({ contents }) => contents,
  );
  const { isRefreshing, refreshPage } = usePullToRefresh(refetch);
  // Gets the filters as well, so that the handlers know under which selection a work was pressed
  // or seen.
  const pressHandlers = useMyContentPress({ filterName, visibility });
  const { isAlertBlockedForCharacter, onPressCloseAdultAlert } = useAdultTransitionAlert();
  const { onPressTavioOriginalStats } = useTavioOriginal({ refetchMyContents: refetch });
  const screenName = useRootRoute().name;
  // Connects two places: request goes to the action sheet, while visible, pending and the handlers
  // drive the consent sheet at the end of the render.
  const consent = useFanficConsentGate();
  const { handlePressContentMoreButton } = useContentActionSheet({
    patchCharacter: usePatchStoryVisibility().mutate,
    patchCharacterVisibility: usePatchCharacterVisibility().mutate,
    refetchMyContents: refetch,
    requestFanficConsent: consent.request,
  });

  // Also false while the first page loads, so the parent's floating button stays hidden until
  // there are rows. The empty view brings a create button of its own.
  const hasItems = items.length > 0;
  useEffect(() => handleShowFloatingButton(hasItems), [handleShowFloatingButton, hasItems]);

  // Logs nothing unless a request is pending, because the event needs the id of the work that
  // waits for consent.
  const logConsentPress = (btn_type: "confirm" | "cancel") =>
    consent.pending &&
    Analytics.logEvent("click_tavio_fanfic_notice_modal_btn", {
      btn_type,
      character_id: consent.pending.storyId,
      feature_name: "my_character",
      screen_name: screenName,
      service_detail: "my_character",
    });

  // Must stay below the hooks above: returning earlier would change the number of hooks between
  // renders.
  if (isLoading) return <MyContentSkeletonList />;
  // Without rows, a failure shows the full error view, and no failure shows the invitation to
  // create. When a later page fails, failure is "next" and a retry appears at the foot, with the
  // loaded rows left in place. Both use the same retry. The next page is requested about 0.7 of
  // the visible list length before the end, and only if there is one.
  return (
    <>
      <CustomRefreshFlatList
        // A new key scrolls to the top when a filter changes.
        key={`${filterName} ${visibility}`}
        data={items}
        keyExtractor={({ _id }) => _id}
        onItemImpression={pressHandlers.logImpression}
        renderItem={({ item, index }) => {
          // Derived from visibility and original state together, then used twice: as the item's
          // status and to decide whether its stats are offered.
          const status = getContentItemTavioOriginalStatus(item.visibility, item.original);
          // The adult alert is checked for stories only and looked up by sourceId, not by the _id
          // that keys the row. The card press is wrapped to add the index, which the item's
          // callback doesn't supply.
          return (
            <MyContentListItem
              content={item}
              index={index}
              tavioOriginalStatus={status}
              shouldShowTavioOriginalStats={getShouldShowTavioOriginalStats(status)}
              adultAlertBlocked={
                item.type === CONTENT_CATEGORY.STORY && isAlertBlockedForCharacter(item.sourceId)
              }
              onPressCard={(content) => pressHandlers.onPressCard(content, index)}
              onPressMoreButton={handlePressContentMoreButton}
              onPressTavioOriginalStats={onPressTavioOriginalStats}
              onPressBlockedInfo={pressHandlers.onPressBlockedInfo}
              onPressCloseAdultAlert={onPressCloseAdultAlert}
              onPressOperationPolicy={pressHandlers.onPressOperationPolicy}
            />
          );
        }}
        refreshControl={{ enabled, refreshing: isRefreshing, onRefresh: refreshPage }}
        onEndReachedThreshold={0.7}
        onEndReached={() => hasNextPage && fetchNextPage()}
        ListEmptyComponent={
          failure ? (
            <ListFailure onRetry={retry} />
          ) : (
            <MyContentListEmptyComponent onPressCreate={onPressCharacterCreateButton} />
          )
        }
        ListFooterComponent={failure === "next" ? <NextPageFailure onRetry={retry} /> : undefined}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
      <FanficConsentSheet
        visible={consent.visible}
        onConfirm={consent.handleConfirm}
        onDismiss={consent.handleDismiss}
        onLogModalBtn={logConsentPress}
      />
    </>
  );
}
